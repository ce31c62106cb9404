import { forget, recall, remember } from '../lib/storage';

/** Several roles of one device each keep a value of their own. */
const itemName = (key: string) => `${key}${RoleId}`;

/** Empty values (0, false, '') read as null too. */
export function getStorageInfo<T = unknown>(key: string): T | null {
  return recall<{ value: T }>(itemName(key))?.value || null;
}

export function setStorageInfo(key: string, value: unknown): void {
  remember(itemName(key), { value });
}

export function delStorageInfo(key: string): void {
  forget(itemName(key));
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
