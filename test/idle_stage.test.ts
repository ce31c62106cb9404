/*
 * Runs the client's idle stage against a world of its own and checks that it keeps marching,
 * fighting and earning, whatever comes in between: a long pause, a new line-up, a battle of the
 * server. A listener collects the type of each reward, and earn() measures progress by the length
 * of that list and by PassRound. The tests share one client and one stage and rely on their order.
 * The last one sets PassRound by hand, after which earn() would no longer find the two counts
 * equal.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import type { Common } from '../content/made/messages';
import { HOUR } from '../content/rules/time';
import { engine } from '../src/engine';
import { Config } from '../src/tables/config';
import { pass, signIn, startClient, until } from './client';
import { useWorld } from './world';

const NIGHT = 9 * HOUR;
/** Source of its rewards. */
const IDLE_STAGE = -1;
const world = useWorld();
/** What each fight has brought. On a busy machine it comes late, and several at once. */
const rewards: number[] = [];
const stage = () => kivra.SceneMgr.getCurScene()!;

beforeAll(async () => {
  Object.assign(globalThis, { CloseAgreement: true });
  await startClient(world.world);
  kivra.LoginMgr.account = 'lusu';
  await signIn();
  // on a busy machine the first fight is over before the login is
  kivra.NewStore.addStateLister(({ type }) => rewards.push(type), 'MsgRewardUpdate');
  kivra.Net.request(Proto_MAP.Login.MsgCreateRoleReq, { name: '子敬', job: 1, sex: 1 });
  await until(() => FirstLoadEnd);
});

/** Lets it go on until it has earned so often again. */
async function earn(times: number): Promise<void> {
  // Counted from the moment of the call: with 5 rewards so far, earn(2) waits for 7. More than
  // that will do as well, since several can come at once.
  const enough = rewards.length + times;
  await until(() => rewards.length >= enough);
  // the client's clock stands still meanwhile
  await vi.waitUntil(() => rewards.length === PassRound, 10_000);
  // Looks at everything collected since the login, so a single reward from another source makes
  // this and all later calls fail.
  expect(new Set(rewards)).toEqual(new Set([IDLE_STAGE]));
}

it('marches, fights and earns, again and again', () => earn(2));

it.each(['march', 'fight'])('goes on after a night in which nobody saw the %s', async moment => {
  // _stopMove is true during a fight and false on the march, so one comparison serves both cases.
  await until(() => stage()._stopMove === (moment === 'fight'));
  await pass(2);
  // The whole night passes in a single step, so whatever was under way has to cope with one huge
  // stretch of time.
  engine.step(NIGHT);
  await earn(2);
});

it('follows the line-up: heroes change places, and take free ones', () => {
  const { list = [] } = kivra.NewStore.getData('fightGroupData');
  const [first, second, third] = list;
  // The places stay and the heroes move: the first entry keeps its pos and takes the uid of the
  // second, and the other way round.
  const swapped = [
    { ...first, uid: second.uid },
    { ...second, uid: first.uid },
  ];
  // First the third hero stays where he is, so that just the exchange is tested; then he moves to
  // place 6 as well.
  for (const pos of [third.pos, 6]) {
    const changed = [...swapped, { ...third, pos }];
    kivra.NewStore.dispatchData(Proto_MAP.Card.MsgFightGroupRsp.id, { list: changed });
    const shown = stage()._partners.map(({ pos, cardInfo }) => ({ pos, uid: (cardInfo as Common.Member).uid }));
    expect(shown).toEqual(changed);
  }
});

it('makes room for a battle of the server, and plays one that comes meanwhile afterwards', async () => {
  const { CombatMgr, NewStore, ViewMgr } = kivra;
  const open = new Set<string>();
  vi.spyOn(ViewMgr, 'isUIExit').mockImplementation(name => (open.has(name) ? stage().node : undefined));
  vi.spyOn(ViewMgr, 'showUI').mockImplementation(name => void open.add(name));
  vi.spyOn(ViewMgr, 'closeUI').mockImplementation(name => open.delete(name));
  const battle = (type: number) => NewStore.dispatchData(Proto_MAP.History.MsgBattleRsp.id, { type, result: 2 });
  const fights = PassRound;
  for (const type of [16, 31, 17]) battle(type);
  await pass(60);
  // The first of the three is on, and PassRound has not moved: the idle stage does not fight on
  // behind a battle. After its end 17 follows, not 31.
  expect([stage()._battleInfo?.type, BattleType, [...open], PassRound]).toEqual([16, 16, ['battle_scene_sys'], fights]);
  CombatMgr.openBatEndUI();
  expect([stage()._battleInfo?.type, BattleType]).toEqual([17, 17]);
  CombatMgr.openBatEndUI();
  vi.restoreAllMocks();
  await earn(1);
});

it('calls for the next stage by itself after some fights, as long as there is one and nothing covers the stage', async () => {
  const { Net, NewStore, SkillMgr, ViewMgr } = kivra;
  ViewMgr.showUI('login_story_sys');
  await until(() => ViewMgr.getUIByName('login_story_sys'));
  // Nothing reaches the server from here on; the calls are merely counted. The count is never
  // reset, so the numbers expected below are running totals: 0, 0, 1, 1, 2.
  const request = vi.spyOn(Net, 'request').mockReturnValue();
  const last = Object.keys(Config('mainpass')!).length;
  const callsAfter = (passLv: number) => {
    SkillMgr.cleanBatInfo();
    NewStore.dispatchData(Proto_MAP.MainPass.MsgMainPassLvUpdate.id, { passLv });
    Object.assign(globalThis, { AutoFight: true, PassRound: 3 });
    stage().reccoverMove();
    return request.mock.calls.length;
  };
  expect(callsAfter(last - 1)).toBe(0);
  ViewMgr.closeUI('login_story_sys');
  expect(callsAfter(last)).toBe(0);
  expect(callsAfter(last - 1)).toBe(1);
  // the first report has not come yet
  expect(callsAfter(last - 1)).toBe(1);
  // An error counts as an answer too: it ends the waiting, and the next call goes out.
  NewStore.dispatchData(Proto_MAP.System.MsgError.id, { errorId: 1 });
  expect(callsAfter(last - 1)).toBe(2);
  expect(request.mock.calls[0]).toEqual([Proto_MAP.MainPass.MsgMainPassFightReq]);
});
