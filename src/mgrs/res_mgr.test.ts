/*
 * Checks both ways to a start-up file, where each fake source answers with the address it was
 * asked for, so the result shows which way was taken.
 */
import { zipSync } from 'fflate';
import { expect, it, vi } from 'vitest';
import { CountMgr } from '../core/countman';
import { registerLoader } from '../engine';
import { res_mgr } from './res_mgr';

it.each([
  ['as it lies on the server', undefined, 'open https://host/res/proto/ProtoMap.json'],
  ['out of the archive that the host page downloads', true, 'out of https://host/5/comp.tif'],
])('hands over a start-up file %s', async (_, hasHelper, expected) => {
  vi.stubGlobal('LOCAL_DEBUG', true);
  vi.stubGlobal('RES_SERVER', 'https://host/res/');
  vi.stubGlobal('WEB_SERVER', 'https://host/5/web/');
  // The member holds JSON, because the text is parsed before it is handed over.
  const zip = (text: string) => zipSync({ 'ProtoMap.json': new TextEncoder().encode(JSON.stringify(text)) });
  const download = async (address: string) => zip(`out of ${address}`);
  vi.stubGlobal('ZipHelper', hasHelper && { download });
  registerLoader('json', async url => `open ${url.split('?')[0]}`);
  const file = new Promise(done => {
    new res_mgr(new CountMgr()).initOpenData(done, 'https://host/res/proto/ProtoMap.json', 'comp.tif');
  });
  expect(await file).toBe(expected);
});
