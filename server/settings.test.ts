import { expect, test } from 'vitest';
import { settingsIn } from './settings';

test('names and addresses may have blanks between them', () => {
  expect(settingsIn({ TESTERS: ' 关羽, 张飞,', PROXY: '10.0.0.1, ::1' })).toMatchObject({
    testers: ['关羽', '张飞'],
    proxies: ['10.0.0.1', '::1'],
  });
  expect(settingsIn({})).toMatchObject({ port: 8080, testers: [], proxies: [], passwords: undefined });
});
