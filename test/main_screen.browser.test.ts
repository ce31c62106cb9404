/*
 * Plays the main screen in a browser: first the settings and a gift code, then a function that
 * stays closed until a test command takes the role far enough. Both tests share one page, and the
 * second goes on where the first has stopped.
 */
import { expect, it, vi } from 'vitest';
import { see, startPlaying, tap, write } from '../tools/player';
import { useBrowser } from './browser';
import { useWorld } from './world';

const CODE_BOX = { x: 250, y: 710 };
const BESIDE = { x: 360, y: 1100 };
const TESTER = 'simayi';
const stage = useWorld({ testers: [TESTER] });
vi.setConfig({ testTimeout: 200_000 });
const web = useBrowser(stage, `/?uid=${TESTER}`);

const command = (gmcmd: string) =>
  web.page.evaluate(text => kivra.Net.request(Proto_MAP.System.MsgGmReq, { gmcmd: text }), gmcmd);

it('keeps the settings, and takes a gift code once', async () => {
  await startPlaying(web.page);
  await tap(web.page, '设置');
  await tap(web.page, '声音：开');
  await see(web.page, '声音：关');
  await write(web.page, CODE_BOX, 'sanguo');
  await tap(web.page, '兑换');
  await see(web.page, '兑换成功');
  await tap(web.page, '兑换');
  await see(web.page, '该礼包码您已领取过');
  await web.page.mouse.click(BESIDE.x, BESIDE.y);
});

it('tells why a function is closed, and celebrates it when it opens', async () => {
  // on a busy machine words in passing may be gone before they are looked for
  const ask = async () => {
    await tap(web.page, '副本');
    await see(web.page, '通关第10关开启', 3000);
  };
  // Each try taps again and gives the words three seconds, so a hint that was missed is called up
  // anew, for a minute at most.
  await vi.waitFor(ask, 60_000);
  await command('setpass 21');
  await see(web.page, '点击空白处关闭');
  await see(web.page, '特惠');
  expect(web.problems).toEqual([]);
});
