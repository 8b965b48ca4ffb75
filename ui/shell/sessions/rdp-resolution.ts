export interface DesktopSize {
  width: number;
  height: number;
}

/** The size that the profile names, else the user's own screen in its real pixels, up to 4K. */
export function computeRdpResolution(resolution: string | undefined): DesktopSize {
  const [, widthText, heightText] = /^(\d+)x(\d+)$/.exec(resolution?.trim() ?? '') ?? [];
  const width = Number(widthText);
  const height = Number(heightText);
  if (width >= 640 && width <= 7_680 && height >= 480 && height <= 4_320) return { width, height };

  const ratio = Math.min(2, globalThis.devicePixelRatio || 1);
  const { width: screenWidth, height: screenHeight } = globalThis.screen ?? {};
  return {
    width: Math.min(3_840, Math.floor(Math.max(1_280, screenWidth || 1_920) * ratio)),
    height: Math.min(2_160, Math.floor(Math.max(720, screenHeight || 1_080) * ratio)),
  };
}
