/*
 * Checks that nothing of a battle stays behind, however it ends. Each case opens a place, begins a
 * battle, ends it in its own way, and then compares the state of scene, views and globals with
 * that of no battle at all. A last test does the same for a battle that the server refuses. The
 * cases share one signed-in client, so each closes its views for the next.
 */
import { expect, it } from 'vitest';
import { strengthen } from '../server/game/heroes/strength';
import { askForBattle, isBattleOpen } from '../src/view/main/battle/launch';
import { signIn } from '../tools/player';
import { MIGHT } from './might';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '夏侯渊';
const stage = useWorld({ testers: [TESTER], seed: 1 });
const { page, problems, command } = useClient(stage, TESTER, ['setpass 200', 'settime 10:00', 'battle 16 me 10101*60']);
/** The battle that the role has fought before. */
const SEEN = 116;

strengthen(() => MIGHT);

const isOpen = (view: string) => !!kivra.ViewMgr.isUIExit(view);
const close = (...views: string[]) => views.forEach(view => void kivra.ViewMgr.closeUI(view));
const fight = (type: number) => command(`battle ${type} me 10101*60`);

/** Maps lie over the city. */
async function enter(map: string, go: () => void): Promise<void> {
  kivra.ViewMgr.showUI('city_scene_sys');
  await page.waitForFunction(() => kivra.ViewMgr.getUIByName('city_scene_sys'));
  Object.assign(globalThis, { EnterHome: true, EnterBat: true });
  // This sends the request for the map, so the city and both flags have to be in place before it.
  go();
  await page.waitForFunction(name => kivra.ViewMgr.getUIByName(name), map);
}
const enterWorld = () => enter('world_map_sys', () => kivra.Net.request(Proto_MAP.Cruise.MsgEnterHomeReq));
const enterWar = () => enter('fight_main_sys', () => kivra.Net.request(Proto_MAP.CountryFight.MsgEnterReq));

const matched = () => askForBattle({}, Proto_MAP.WangZhe.MsgPointBattleReq);
function askLetter(hisId: number): void {
  // Raised by hand for a replay; remains expects it lowered again afterwards.
  globalThis.BackBattle = true;
  kivra.Net.request(Proto_MAP.History.MsgCheckHistoryReq, { hisId });
}

const RESULTS = ['result_win_sys', 'result_lose_sys'];
const skip = () => kivra.SkillMgr.showFightEnd();
/** Nor is the result waited for. */
const skipAll = () => {
  skip();
  close(...RESULTS);
};
const leave = () => close('battle_load_sys', 'battle_scene_sys', 'fight_bat_sys');

/** What is left of a battle after it. */
function remains(): unknown[] {
  // The order is that of NOTHING, as both are compared place by place.
  const scene = kivra.SceneMgr.getCurScene()!;
  const views = ['battle_scene_sys', 'fight_bat_sys', ...RESULTS].filter(isOpen);
  return [
    views,
    scene.isTaken,
    scene.ndAddPar.opacity,
    kivra.SkillMgr.isEndOpen,
    ProReward,
    BackBattle,
    isBattleOpen(),
  ];
}
/**
 * No views, a free scene at full opacity, no reward kept and the flags down.
 */
const NOTHING = [[], false, 255, false, null, false, false];

it('signs in', () => signIn(page));

it.each([
  ['the world map, seen to its end', enterWorld, () => fight(19), () => {}, ['world_map_sys']],
  ['the world map, skipped', enterWorld, () => fight(19), skip, ['world_map_sys']],
  ['the world map, left', enterWorld, () => fight(21), leave, ['world_map_sys', 'global_overlord_sys']],
  [
    'a letter, read over the map of the war',
    enterWar,
    () => askLetter(SEEN),
    skip,
    ['fight_main_sys', 'common_email_sys'],
  ],
  ['the river, which was left at once', async () => {}, matched, skip, ['city_duel_sys']],
  ['the arena, whose result nobody waits for', async () => {}, () => fight(16), skipAll, ['city_arena_sys']],
])('leads back from a battle to %s', async (_, go, begin, end, back) => {
  await go();
  await begin();
  // There has to be a battle scene before it can be ended.
  await page.waitForFunction(() => kivra.SkillMgr._battleScene);
  end();
  await page.waitForFunction(() => !kivra.SceneMgr.getCurScene()!.isTaken);
  // Gives a late result or view time to show up before the check.
  await page.waitForTimeout(500);
  // Views that did not come back are listed by name, so a failure tells which.
  expect([...remains(), back.filter(view => !kivra.ViewMgr.isUIShow(view))]).toEqual([...NOTHING, []]);
  kivra.ViewMgr.closeAllUI();
  close('city_scene_sys');
});

it('forgets a battle that the server refuses', async () => {
  askForBattle({ gains: [{ id: 1, count: 1 }] }, Proto_MAP.Race.MsgRaceBattleReq, { rank: 99_999 });
  // The battle counts as open from the moment it is asked for, before any answer.
  expect(isBattleOpen()).toBe(true);
  // The id becomes 1044 instead of 116, and the flag raised for this replay has to fall as well.
  askLetter(9 * SEEN);
  await page.waitForTimeout(500);
  expect(remains()).toEqual(NOTHING);
  expect(problems).toEqual([]);
});
