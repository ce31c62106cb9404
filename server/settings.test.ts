/*
 * Checks how the variables of a process become settings, and when a hint about the proxy is due.
 */
import { expect, test } from 'vitest';
import { missingIn, settingsIn } from './settings';

test('names and addresses may have blanks between them', () => {
  // The comma at the end leaves an empty third entry, which `listed` drops.
  expect(settingsIn({ TESTERS: ' 关羽, 张飞,', PROXY: '10.0.0.1, ::1' })).toMatchObject({
    testers: ['关羽', '张飞'],
    proxies: ['10.0.0.1', '::1'],
  });
  expect(settingsIn({})).toMatchObject({ port: 8080, testers: [], proxies: [], passwords: undefined });
});

test('whoever has everybody give a password is told to name the proxy', () => {
  expect(missingIn(settingsIn({ PASSWORDS: 'on' }))).toContain('PROXY=');
  for (const env of [{}, { PASSWORDS: 'on', PROXY: '10.0.0.1' }]) expect(missingIn(settingsIn(env))).toBeUndefined();
});
