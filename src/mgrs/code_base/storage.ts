/** Each role on a device keeps its own. */
const itemName = (key: string) => `${key}${RoleId}`;

/** Storage may be forbidden, as in private windows, or absent: nothing is kept there then. */
function attempt<T>(use: (storage: Storage) => T): T | null {
  try {
    return use(localStorage);
  } catch {
    return null;
  }
}

/** Empty values (0, false, '') read as null too. */
export function getStorageInfo<T = unknown>(key: string): T | null {
  return attempt(storage => JSON.parse(storage.getItem(itemName(key)) ?? 'null')?.value || null);
}

export function setStorageInfo(key: string, value: unknown): void {
  attempt(storage => storage.setItem(itemName(key), JSON.stringify({ value })));
}

export function delStorageInfo(key: string): void {
  attempt(storage => storage.removeItem(itemName(key)));
}

// ---- pictures of the start-up screens, as the settings choose them

function picture(setting: 'PlatImgType' | 'PlatBgImgType' | 'LoadingBgType'): number | false {
  globalThis[setting] ||= 1;
  return globalThis[setting] > 0 && globalThis[setting];
}

export function getLogoSpNum(): number | false {
  return picture('PlatImgType');
}

export function getBgSpNum(): number | false {
  return picture('PlatBgImgType');
}

export function getLoadingSpNum(): number | false {
  return picture('LoadingBgType');
}
