/*
 * Checks that stored values are kept apart by role, that the helpers survive a storage that
 * throws, and that picture settings default to 1. Stubbed globals are restored after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import * as storage from './storage';

afterEach(() => vi.unstubAllGlobals());

it('keeps values for each role', () => {
  const items = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => items.get(name) ?? null,
    setItem: (name: string, text: string) => items.set(name, text),
    removeItem: (name: string) => items.delete(name),
  });
  vi.stubGlobal('RoleId', 123);
  storage.setStorageInfo('showBuyBuff', [1]);
  expect(items).toEqual(new Map([['showBuyBuff123', '{"value":[1]}']]));
  expect(storage.getStorageInfo('showBuyBuff')).toEqual([1]);

  vi.stubGlobal('RoleId', 124);
  expect(storage.getStorageInfo('showBuyBuff')).toBeNull();
  // The 0 is written, yet reads as null, because `getStorageInfo` turns falsy values into null.
  storage.setStorageInfo('showBuyBuff', 0);
  expect(storage.getStorageInfo('showBuyBuff')).toBeNull();
  storage.delStorageInfo('showBuyBuff');
  // The entry of role 123 stays, since the role number is part of the name.
  expect([...items.keys()]).toEqual(['showBuyBuff123']);
});

it('does without a storage that is forbidden', () => {
  const forbid = () => {
    throw new Error('SecurityError');
  };
  vi.stubGlobal('localStorage', { getItem: forbid, setItem: forbid, removeItem: forbid });
  vi.stubGlobal('RoleId', 123);
  storage.setStorageInfo('showBuyBuff', 1);
  storage.delStorageInfo('showBuyBuff');
  expect(storage.getStorageInfo('showBuyBuff')).toBeNull();
});

// A missing or 0 setting becomes 1 and is written back to the global; -1 is truthy, so it stays,
// but it fails `> 0` and yields false.
it.each([
  [-1, false, -1],
  [0, 1, 1],
  [undefined, 1, 1],
  [4, 4, 4],
])('takes picture %s from the settings as %s', (setting, shown, kept) => {
  vi.stubGlobal('PlatImgType', setting);
  expect(storage.getLogoSpNum()).toBe(shown);
  expect(PlatImgType).toBe(kept);
});
