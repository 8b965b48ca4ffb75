import type { IDisposable, ITerminalAddon, Terminal } from '@xterm/xterm';

interface GpuRenderer extends ITerminalAddon {
  onContextLoss(listener: () => void): IDisposable;
}

interface PoolOptions {
  /** Emulators that may draw with the GPU at once: browsers take contexts away from pages that hold many. */
  capacite?: number;
  creerAddon: () => GpuRenderer;
  maintenant?: () => number;
  /** So many losses within the window turn GPU drawing off until the next start. */
  pertesMax?: number;
  fenetrePertesMs?: number;
  /** Losses closer than this have one cause. */
  regroupementMs?: number;
  surDesactivation?: (raison: string) => void;
}

type PooledTerminal = Pick<Terminal, 'element' | 'loadAddon'>;

interface Attachment {
  addon: GpuRenderer;
  lossListener: IDisposable;
  context: WebGL2RenderingContext | undefined;
}

interface Registration {
  terminal: PooledTerminal;
  isVisible(): boolean;
  attachment: Attachment | undefined;
  /** Higher for what was displayed later. */
  displayed: number;
}

export interface PoolMembership {
  /** Call it when the terminal may have been shown. Answers whether it now draws with the GPU and didn't before. */
  actualiser(): boolean;
  actif(): boolean;
  retirer(): void;
}

/** Shares the few GPU contexts of a page among its terminals; the others draw with the page's own means. */
export class WebglContextPool {
  readonly #options: Required<PoolOptions>;
  readonly #registrations = new Set<Registration>();
  #displayCounter = 0;
  #isDisabled = false;
  #losses: number[] = [];

  constructor(options: PoolOptions) {
    this.#options = {
      capacite: 8,
      maintenant: () => performance.now(),
      pertesMax: 3,
      fenetrePertesMs: 60_000,
      regroupementMs: 1_000,
      surDesactivation: () => {},
      ...options,
    };
  }

  inscrire(terminal: PooledTerminal, isVisible: () => boolean): PoolMembership {
    const registration: Registration = { terminal, isVisible, attachment: undefined, displayed: 0 };
    this.#registrations.add(registration);
    return {
      actualiser: () => this.#refresh(registration),
      actif: () => registration.attachment !== undefined,
      retirer: () => {
        release(registration);
        this.#registrations.delete(registration);
      },
    };
  }

  etat(): { actifs: number; inscrits: number; desactive: boolean } {
    return {
      actifs: this.#attached().length,
      inscrits: this.#registrations.size,
      desactive: this.#isDisabled,
    };
  }

  #attached(): Registration[] {
    return [...this.#registrations].filter(({ attachment }) => attachment);
  }

  #refresh(registration: Registration): boolean {
    if (!this.#registrations.has(registration) || !registration.isVisible()) return false;
    registration.displayed = ++this.#displayCounter;
    if (registration.attachment || this.#isDisabled || !this.#makeRoom()) return false;
    return this.#attach(registration);
  }

  /** Only hidden terminals give their context up. */
  #makeRoom(): boolean {
    const attached = this.#attached();
    if (attached.length < this.#options.capacite) return true;
    for (const registration of attached) {
      if (registration.isVisible()) registration.displayed = ++this.#displayCounter;
    }
    const hidden = attached.filter((registration) => !registration.isVisible());
    const [longestHidden] = hidden.sort((one, other) => one.displayed - other.displayed);
    if (longestHidden) release(longestHidden);
    return longestHidden !== undefined;
  }

  #attach(registration: Registration): boolean {
    const { terminal } = registration;
    const formerCanvases = new Set(canvasesOf(terminal));
    let addon: GpuRenderer | undefined;
    let lossListener: IDisposable | undefined;
    try {
      addon = this.#options.creerAddon();
      lossListener = addon.onContextLoss(() => this.#handleLoss(registration, addon));
      terminal.loadAddon(addon);
    } catch {
      lossListener?.dispose();
      disposeQuietly(addon);
      this.#disable('WebGL2 indisponible');
      return false;
    }
    const context = canvasesOf(terminal)
      .filter((canvas) => !formerCanvases.has(canvas))
      .map((canvas) => canvas.getContext('webgl2'))
      .find((found) => found !== null);
    registration.attachment = { addon, lossListener, context };
    return true;
  }

  #handleLoss(registration: Registration, addon: GpuRenderer | undefined): void {
    if (registration.attachment?.addon !== addon) return;
    release(registration);
    const { maintenant, fenetrePertesMs, regroupementMs, pertesMax } = this.#options;
    const now = maintenant();
    this.#losses = this.#losses.filter((time) => now - time < fenetrePertesMs);
    const newest = this.#losses.at(-1);
    if (newest !== undefined && now - newest < regroupementMs) return;
    this.#losses.push(now);
    if (this.#losses.length < pertesMax) return;
    const seconds = Math.round(fenetrePertesMs / 1_000);
    this.#disable(`${this.#losses.length} pertes de contexte WebGL en ${seconds} s`);
  }

  #disable(reason: string): void {
    if (this.#isDisabled) return;
    this.#isDisabled = true;
    this.#options.surDesactivation(reason);
  }
}

function canvasesOf({ element }: PooledTerminal): HTMLCanvasElement[] {
  return [...(element?.querySelectorAll('canvas') ?? [])];
}

function release(registration: Registration): void {
  const { attachment } = registration;
  if (!attachment) return;
  registration.attachment = undefined;
  attachment.lossListener.dispose();
  disposeQuietly(attachment.addon);
  // Otherwise the browser counts it until its canvas is collected.
  attachment.context?.getExtension('WEBGL_lose_context')?.loseContext();
}

function disposeQuietly(addon: IDisposable | undefined): void {
  try {
    addon?.dispose();
  } catch {
    // The emulator draws by itself again, whatever the add-on left behind.
  }
}
