import { expect, it, vi } from 'vitest';
import { load } from '../engine';
import { RegisterJsonLoader } from './json_loader';

it.each([
  ['/res/art/role/zhaoyun/act01.json?v=1', 'by address'],
  ['/other/small.json', 'by name'],
  ['/res/art/role/machao/act01.json', 'fetched'],
])('takes %s from where it is', async (url, content) => {
  vi.stubGlobal('RES_SERVER', '/res/');
  vi.stubGlobal('ImportConfigs', { 'art/role/zhaoyun/act01.json': 'by address', 'small.json': 'by name' });
  vi.stubGlobal('fetch', async () => new Response('"fetched"'));
  RegisterJsonLoader();
  expect(await load(url)).toBe(content);
});
