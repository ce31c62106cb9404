/** What a native app shell offers to the page inside it. */
type NativeBridge = Record<string, ((parameter?: string) => unknown) | undefined>;

/** The shell's bridge; absent on the plain web and in mini-games. */
export function nativeBridge(): NativeBridge | undefined {
  return (globalThis as { JsInterface?: NativeBridge }).JsInterface;
}

/** What a mini-game platform tells about the phone. */
export interface PhoneInfo {
  model?: string;
  windowHeight?: number;
  statusBarHeight?: number;
  safeArea?: { top?: number; height?: number };
}

/** What a mini-game platform offers its games; none offers all of it. */
export interface MiniGameHost {
  /** Some platforms answer with JSON. */
  getPhoneInfo?: () => PhoneInfo | string;
  /** Where the platform's own button lies. */
  getMenuButton?: () => { top?: number } | undefined;
}

const MINI_GAME_HOSTS = ['wx', 'qq', 'tt', 'qg', 'uc', 'qh'] as const;

/** The object a mini-game platform, or just one of these, gives its games; absent elsewhere. */
export function miniGameHost(
  names: readonly (typeof MINI_GAME_HOSTS)[number][] = MINI_GAME_HOSTS,
): MiniGameHost | undefined {
  const globals = globalThis as unknown as Record<string, MiniGameHost | undefined>;
  return names.map(name => globals[name]).find(Boolean);
}

export function isIos(): boolean {
  return /iPhone|iPad|iPod/.test(globalThis.navigator?.userAgent ?? '');
}

/** What a mini-game platform puts in place of addresses and versions. */
export function miniGameDownloads(): Record<string, string | undefined> | undefined {
  return (globalThis as { wxDownloader?: Record<string, string | undefined> }).wxDownloader;
}
