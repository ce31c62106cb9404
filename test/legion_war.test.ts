/*
 * Plays a legion war from the map to its result, with two players in two different legions. Both
 * join before the client starts; the rival then enters the field by a bare request, so that the
 * tester finds somebody to challenge. The clock is set by command to the minute the war opens and
 * to the minute it ends, and the page has to follow both times.
 */
import { beforeAll, expect, it } from 'vitest';
import { VIEW } from '../content/names';
import { proto } from '../server/game/protocol';
import { openDesignatedUI } from '../src/helpers/ways/navigation';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const [TESTER, RIVAL] = ['caocao', 'sunquan'];
const stage = useWorld({ testers: [TESTER, RIVAL], seed: 1 });

/**
 * `page` is declared further down, which is fine as long as this is not called before the module
 * has been read to its end.
 */
const shows = (view: string) => page.waitForFunction(name => kivra.ViewMgr.isUIShow(name), view);

beforeAll(async () => {
  for (const [place, name] of [TESTER, RIVAL].entries()) {
    const role = await stage.startRole(name);
    await role.command('setpass 60');
    // The place in the list picks the legion: 2 for the tester, 3 for the rival.
    await role.ask(proto.Alliance.MsgJoinAllianceReq, { allianceId: 2 + place });
    role.leave();
  }
  Object.assign(globalThis, { CloseAgreement: true });
});
const { page, problems, command } = useClient(stage, TESTER);

it('leads from the map to a field, from there to a battle and back, and tells how the war has ended', async () => {
  await signIn(page);
  openDesignatedUI(VIEW.legion, { typeBtn: 5 });
  await see(page, '开启时间：20:00-20:30');
  await tap(page, '前营 1级');
  await see(page, '战场未开放或参战人数不足');

  await command('settime 20:00');
  await see(page, '军团战正在进行');
  const rival = await stage.startRole(RIVAL);
  await rival.ask(proto.AllianceWar.MsgEnterSceneReq, { sceneId: 1 });
  await tap(page, '前营 1级');
  await see(page, '胜同等对手得10分');
  await see(page, RIVAL);
  await tap(page, '挑战');
  await shows('battle_scene_sys');
  // Waits and closes in one: closeUI is tried on both names again and again until it reports
  // success for one of them, whether the battle was won or lost.
  await page.waitForFunction(() => ['result_win_sys', 'result_lose_sys'].some(name => kivra.ViewMgr.closeUI(name)));
  await shows('legion_battlelist_sys');
  expect(await page.evaluate(() => [ImRelive, EnterSceneId])).toEqual([false, 1]);
  await command('settime 20:30');
  await see(page, '军团战果');
  await page.evaluate(() => kivra.ViewMgr.closeUI('legion_result_sys'));
  await see(page, '开启时间：20:00-20:30');
  expect(problems).toEqual([]);
});
