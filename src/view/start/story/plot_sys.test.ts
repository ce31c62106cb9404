import { beforeAll, beforeEach, expect, it, vi } from 'vitest';
import { pass, startClient, until } from '../../../../test/client';
import { fakeTables } from '../../../../test/fake_tables';
import { useWorld } from '../../../../test/world';
import { engine } from '../../../engine';
import type { plot_sys } from './plot_sys';
import { talkers } from './talkers';

const stage = useWorld();
const finished = vi.fn();

const TABLES: Record<string, object> = {
  lines: {
    1: { type: 2, npcName: '曹操', lines: '<b>小心</b>火烛', bossicon: 'caocao' },
    2: { type: 1, lines: '${str0}知道。' },
    3: { type: 2, npcName: '刘备', lines: '走。', bossicon: 'liubei' },
  },
  configvalue: { 10012: { content: '2' } },
};

beforeAll(async () => {
  await startClient(stage.world);
  // the talkers' pictures would still load when the world ends
  vi.spyOn(talkers.prototype, 'autoSetSprite').mockReturnValue();
  // those of the login screen would still take their place
  await new Promise(loaded => kivra.ResMgr.initLoginConfig(loaded));
  fakeTables(TABLES);
  const name = { name: 'name', value: '<b>云' };
  kivra.NewStore.dispatchData(Proto_MAP.Role.MsgRoleAttrUpdate.id, { data: [name] });
});

beforeEach(() => {
  AutoChallenge = false;
  finished.mockClear();
});

const open = async (lines: number[]) => {
  let talk: plot_sys | undefined;
  kivra.ViewMgr.showUI(
    'plot_sys',
    view => {
      talk = view;
      view.setPlotEndFinish(finished);
    },
    0,
    lines,
  );
  await until(() => talk);
  return talk as plot_sys;
};
const isOpen = () => !!kivra.ViewMgr.isUIExit('plot_sys');

it('types out line by line, hurries and goes on with taps, and reports its end', async () => {
  const talk = await open([1, 2]);
  const texts = () => [talk.downPlotName.string, talk.downPlotTxt.string];
  const seen = new Set<string>();
  for (let frame = 0; frame < 8; frame++) {
    engine.step(1 / 60);
    seen.add(talk.downPlotTxt.string);
  }
  expect([...seen]).toEqual(['', '<b>小</b>', '<b>小心</b>', '<b>小心</b>火', '<b>小心</b>火烛']);
  await pass(5);
  expect(texts()).toEqual(['曹操', '<b>小心</b>火烛']);

  talk.didSpeedUpBtn();
  expect(texts()).toEqual(['<b>云', '']);
  talk.didSpeedUpBtn();
  expect(texts()).toEqual(['<b>云', '&lt;b&gt;云知道。']);
  expect([finished.mock.calls.length, isOpen()]).toEqual([0, true]);
  talk.didSpeedUpBtn();
  expect([finished.mock.calls.length, isOpen()]).toEqual([1, false]);
});

it('puts each speaker opposite the last one, and the player to the left', async () => {
  const talk = await open([1, 2, 3, 1]);
  const sides = [1, 2, 3, 4].map(line => {
    if (line > 1) talk.didClickNext();
    return `${talk.downPlotName.string} ${talk.talkers.ndName.x < 0 ? 'left' : 'right'}`;
  });
  expect(sides).toEqual(['曹操 right', '<b>云 left', '刘备 right', '曹操 left']);
  talk.didSkipBtn();
});

it('goes on by itself while the campaign does', async () => {
  AutoChallenge = true;
  const talk = await open([3, 1]);
  await until(() => talk.downPlotTxt.string === '走。');
  await pass(1.8);
  expect(talk.downPlotName.string).toBe('刘备');
  await pass(0.4);
  expect(talk.downPlotName.string).toBe('曹操');
  await pass(4);
  expect(finished).toHaveBeenCalledTimes(1);
});

it('ends early when it is skipped or a line is missing', async () => {
  const talk = await open([1, 2, 3]);
  talk.didClickNext();
  talk.didSkipBtn();
  talk.didSkipBtn();
  expect([finished.mock.calls.length, isOpen()]).toEqual([1, false]);

  const short = await open([1, 99, 2]);
  short.didClickNext();
  expect([finished.mock.calls.length, isOpen()]).toEqual([2, false]);
});

it.each([[[]], [[99]]])('lets go on at once who opens it with nothing to say: %j', async lines => {
  await open(lines);
  expect([finished.mock.calls.length, isOpen()]).toEqual([1, false]);
  await pass(0.3);
  expect(kivra.ViewMgr.topUI()?.name).not.toBe('plot_sys');
});
