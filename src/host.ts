/** What a native app shell offers to the page inside it. */
export type NativeBridge = Record<string, ((parameter?: string) => unknown) | undefined>;

/** The shell's bridge; absent on the plain web and in mini-games. */
export function nativeBridge(): NativeBridge | undefined {
  return (globalThis as { JsInterface?: NativeBridge }).JsInterface;
}

const MINI_GAME_HOSTS = ['wx', 'qq', 'tt', 'qg', 'uc', 'qh'];

/** The object a mini-game platform gives its games; absent elsewhere. */
export function miniGameHost(): object | undefined {
  const globals = globalThis as unknown as Record<string, object | undefined>;
  return MINI_GAME_HOSTS.map(name => globals[name]).find(Boolean);
}

/** What a mini-game platform puts in place of addresses and versions. */
export function miniGameDownloads(): Record<string, string | undefined> | undefined {
  return (globalThis as { wxDownloader?: Record<string, string | undefined> }).wxDownloader;
}
