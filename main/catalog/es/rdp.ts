/*
 * Provides the Spanish text for remote desktop sessions: connecting, certificate and legacy
 * security warnings, toolbar, quality, live statistics, pasting and control by the assistant. Two
 * local helpers format numbers the Spanish way, and the statistics and paste messages call them.
 * Callers therefore pass raw numbers, and rounding and separators are settled here.
 */
import type { RdpTexts } from '../fr/rdp.ts';

/**
 * Keeps at most one decimal and uses a decimal comma: 12.34 becomes "12,3" and 12 stays "12". The
 * locale is fixed, so the result matches the Spanish text whatever the system language. An entry
 * with a parameter of this same name would hide the helper.
 */
const milliseconds = (value: number) => value.toLocaleString('es-ES', { maximumFractionDigits: 1 });
/**
 * Formats whole quantities with Spanish grouping, so 12345 becomes "12.345". Four-digit numbers
 * stay ungrouped in this locale.
 */
const count = (value: number) => value.toLocaleString('es-ES');

export const rdp: RdpTexts = {
  rdpConnectingMessage: 'Conectando al escritorio remoto…',
  rdpConnecting: 'Conectando por RDP…',
  // The total of 5 is part of the text, not an argument, so it must be kept equal to the number of
  // attempts really made: the second shows "(intento 2/5)".
  rdpReconnectingProgress: (attempt) => `Reconectando… (intento ${attempt}/5)`,
  rdpReconnect: 'Reconectar',
  rdpDisconnected: 'Desconectado del servidor RDP',
  rdpConnectionInterrupted: 'Se ha interrumpido la conexión con el escritorio remoto.',
  rdpVideoStreamLost: 'Se ha perdido la transmisión de vídeo',
  rdpConnectionFailedToProfile: (profile) => `No se ha podido conectar a ${profile} por RDP`,
  rdpSessionEndedTitle: 'Sesión RDP terminada',
  rdpSessionEndedMsg: 'La sesión RDP se ha cerrado.',
  rdpSessionReopen: 'Volver a abrir la sesión',
  rdpSessionReopening: 'Volviendo a abrir la sesión…',
  rdpSessionReopenFailedTitle: 'No se ha podido volver a abrir la sesión',

  rdpCertChangedTitle: 'El certificado del servidor ha cambiado',
  // Tells the user why the connection stopped before any password was sent: RDP hands the password
  // to the server, so a changed identity has to be settled first. The wording relies on the
  // refusal having already happened when it is shown.
  rdpCertChangedBody: (host) =>
    `La identidad que presenta ${host} ya no es la de la última conexión. La conexión se ha rechazado: RDP entrega la contraseña al servidor, así que un servidor no reconocido no debe recibirla.`,
  rdpCertSubject: 'Presentado por',
  rdpCertIssuer: 'Emitido por',
  rdpCertOldSubject: 'Presentado antes por',
  rdpCertOldFingerprint: 'Huella conocida',
  rdpCertNewFingerprint: 'Huella presentada',
  rdpCertSameIdentity:
    'Los nombres del certificado no han cambiado. Es lo normal tras una renovación, pero los nombres también se pueden copiar.',
  rdpCertDifferentIdentity:
    'Nada relaciona este certificado con el de la última conexión: puede tratarse de otro servidor.',
  rdpCertChangedAdvice:
    'Si el servidor se acaba de reinstalar o su certificado se ha renovado, puedes continuar. En caso de duda, cancela y comprueba la huella con el administrador.',

  rdpLegacyTitle: 'Este servidor rechaza los protocolos modernos',
  // Names both NLA and TLS because the older security layer is only relevant once neither has been
  // accepted. The risk itself is explained separately in rdpLegacyDetail.
  rdpLegacyBody: (host) =>
    `${host} no ha aceptado ni NLA ni TLS. Puede que solo admita la capa de seguridad de RDP anterior a TLS.`,
  rdpLegacyDetail:
    'Esta capa no demuestra la identidad del servidor y su cifrado es débil: alguien situado en la red podría leer la sesión, incluida la contraseña.',
  rdpLegacyAdvice:
    'Continúa solo con un servidor que conozcas y en una red de confianza. Tolvix recordará esta decisión para el perfil.',
  rdpLegacyConnectAnyway: 'Conectar de todos modos',
  rdpLegacyAllowedLabel: 'Permitir la seguridad RDP antigua',
  rdpLegacyAllowedHint:
    'Para servidores antiguos sin NLA ni TLS. No se comprueba la identidad del servidor y el cifrado es débil.',

  rdpCtrlAltDelButton: 'Ctrl+Alt+Supr',
  rdpCtrlAltDel: 'Enviar Ctrl+Alt+Supr',
  rdpWinKey: 'Tecla Windows',
  rdpWinKeyMac: 'Tecla Windows (en Mac: Cmd+Alt = Win)',
  rdpWinRButton: 'Win+R',
  rdpWinLButton: 'Win+L',
  rdpWinL: 'Bloquear el ordenador remoto',
  rdpWinTabButton: 'Win+Tab',
  rdpWinTab: 'Vista de tareas',
  rdpWinDButton: 'Win+D',
  rdpWinEButton: 'Win+E',
  rdpTaskManager: 'Administrador de tareas',
  rdpFullscreen: 'Pantalla completa',
  rdpExitFullscreen: 'Salir de pantalla completa',
  rdpFullscreenFallback: 'Pantalla completa',
  rdpExitFullscreenFallback: 'Salir de pantalla completa',
  rdpPinToolbar: 'Fijar la barra de herramientas',
  rdpDetachToolbar: 'Soltar la barra de herramientas',

  rdpQuality: 'Calidad',
  rdpQualityHigh: 'Alta',
  rdpQualityBalanced: 'Equilibrada',
  rdpQualityLow: 'Baja',
  rdpResolution: 'Resolución',
  rdpResolutionAuto: 'Automática (ajustar a la ventana)',
  rdpEnableAdaptiveQuality: 'Activar la calidad automática',
  rdpDisableAdaptiveQuality: 'Desactivar la calidad automática',
  rdpQualityReducedTitle: 'Calidad reducida',
  rdpQualityReducedMsg: 'La imagen llega con retraso, la calidad se ha reducido automáticamente',
  rdpQualityRestoredTitle: 'Calidad aumentada',
  rdpQualityRestoredMsg: 'La imagen es fluida, la calidad se ha aumentado automáticamente',

  rdpNetStatsTooltip: 'Datos recibidos e imágenes por segundo',
  rdpStatsTitle: 'Último segundo',
  // The two nouns agree separately: 12345 updates in 1 burst give "12.345 actualizaciones en 1
  // ráfaga". "Actualización" loses its accent in the plural, so both words are written out,
  // whereas "ráfaga" just gains an "s". The comparison uses the raw numbers, not the formatted
  // text.
  rdpStatsServer: (updates, bursts) =>
    `Servidor: ${count(updates)} ${updates > 1 ? 'actualizaciones' : 'actualización'} en ${count(bursts)} ráfaga${bursts > 1 ? 's' : ''}`,
  // The last two figures qualify the first one: how many of the encoded images covered the full
  // screen and how many were taken in mid-burst.
  rdpStatsEncoded: (frames, fullScreen, midBurst) =>
    `Imágenes codificadas: ${frames} (pantalla completa: ${fullScreen}, en plena ráfaga: ${midBurst})`,
  rdpStatsDrawn: (frames) => `Imágenes mostradas: ${frames}`,
  // Measures from the first update to the capture and so includes the burst, while
  // rdpStatsAfterLast starts at the last update. Comparing the two shows how much of the wait the
  // burst took.
  rdpStatsWait: (average, maximum) =>
    `Primera actualización → captura: ${milliseconds(average)} ms, máx. ${milliseconds(maximum)} ms, ráfaga incluida`,
  rdpStatsAfterLast: (average, maximum) =>
    `Última actualización → captura: ${milliseconds(average)} ms, máx. ${milliseconds(maximum)} ms`,
  rdpStatsEncode: (average, maximum) =>
    `Codificación: ${milliseconds(average)} ms, máx. ${milliseconds(maximum)} ms`,
  // Takes a value already averaged per image, with no maximum, unlike the encoding line above.
  rdpStatsDecode: (perFrame) => `Descodificación: ${milliseconds(perFrame)} ms por imagen`,
  // Rounds to whole milliseconds, so 41.6 reads "42 ms", and does not use the one-decimal helper.
  // The sentence presents the value as the bound for 95 % of images, so the caller must pass that
  // percentile and not an average.
  rdpStatsDelay: (delay) =>
    `Retraso de la imagen: ${delay.toLocaleString('es-ES', { maximumFractionDigits: 0 })} ms como máximo en el 95 % de las imágenes`,
  rdpStatsRefused: (frames) => `Imágenes descartadas por estar llena la cola: ${frames}`,

  rdpPasteTooLongTitle: 'Texto demasiado largo para teclearlo',
  // The sentence shows the limit first and the length second, the reverse of the parameters. Both
  // are numbers, so the compiler would not notice a swap. With a length of 25000 and a limit of
  // 10000 it says "como máximo 10.000" and then "25.000".
  rdpPasteTooLongMsg: (length, limit) =>
    `El portapapeles de la sesión no responde, y Tolvix teclea como máximo ${count(limit)} caracteres en su lugar. Este texto tiene ${count(length)}.`,
  rdpPasteTooLargeTitle: 'Texto demasiado largo para pegarlo',
  // Concerns pasting, whereas rdpPasteTooLongMsg concerns typing the text in because the session
  // clipboard does not answer. The two limits are passed separately and need not be equal.
  rdpPasteTooLargeMsg: (length, limit) =>
    `Este texto tiene ${count(length)} caracteres; el límite es de ${count(limit)}.`,

  rdpAssistantDriving: 'El asistente está controlando esta sesión',
  rdpAssistantStop: 'Detener',
  rdpAssistantStopped: 'Control del asistente detenido',
  rdpAssistantResume: 'Autorizar de nuevo',
  rdpAssistantResumeError: 'No se ha podido volver a autorizar al asistente',

  rdpPortDefault: 'Puerto predeterminado',
  rdpDefaultPortDesc: 'Se propone al crear un perfil RDP',
  rdpGfx: 'Modo gráfico GFX (experimental)',
  rdpGfxDesc:
    'El modo de imagen de los clientes RDP recientes: Windows envía las imágenes al ritmo en que Tolvix las muestra. Si no llega ninguna, Tolvix vuelve al modo clásico. Se aplica a las conexiones nuevas.',
};
