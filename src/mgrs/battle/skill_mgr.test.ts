import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../test/fake_kivra';
import { fakeTables } from '../../../test/fake_tables';
import '../../app/features';
import '../../global';
import { engine, Node, type Point, scene } from '../../engine';
import type { BattleView } from './battle_view';
import { combat_mgr } from './combat_mgr';
import type { FightUnit } from './fight_unit';
import { fightIdle } from './idle_fight';
import type { BattleAction, BuffEntry, RoundRecord, SidePos } from './report';
import { skill_mgr } from './skill_mgr';

const STRIKE = 1;
const HEAL = 2;
const ULTIMATE = 3;
const GUARD = 34;
const tables: Record<string, object> = {
  skilllevel: {
    [STRIKE]: { actiontype: 1, deviation: [5, 7] },
    [HEAL]: { actiontype: 2 },
    [ULTIMATE]: { actiontype: 1, skilltype: 2 },
  },
  buff: { 1001: { name: '火攻' } },
  mainpass: { 8: { endlines: [1] } },
  configvalue: { 10120: { content: '5:30005|34:30005|4:30004' }, 10140: { content: '100' } },
  i18n: { 1002991: { value: '触发「${str0}」' } },
};

/** What happened, each with the seconds since the battle began. */
let log: string[];
let begin: number;
const note = (text: string) => log.push(`${(engine.time - begin).toFixed(1)} ${text}`);

/** Takes its ways and blows as long as a real one, and writes down what it is told. */
class Fighter implements FightUnit {
  readonly node = new Node();
  readonly _exchangeSide: number;
  isDie = false;
  batSpeed = 1;
  _attackFinishFunc: (() => void) | undefined;
  hp = 10;

  constructor(
    readonly side: number,
    readonly pos: number,
  ) {
    this._exchangeSide = side;
    this.node.setPosition(side === 1 ? 0 : 300, -100 * pos);
    scene.addChild(this.node);
  }

  get name(): string {
    return `${this.side}${this.pos}`;
  }
  private after(seconds: number, step: () => void): void {
    engine.scheduler.once({}, step, seconds / this.batSpeed);
  }
  moveTo({ x, y }: Point, _freeAtEnd?: boolean, arrived?: () => void): void {
    note(`${this.name} goes to ${x},${y}`);
    if (arrived) this.after(0.2, arrived);
  }
  attackEnemy({ tarSidePos = [] }: BattleAction, side: number, target: Fighter, finished: () => void): void {
    note(`${this.name} attacks side ${side} before ${target.name}`);
    this._attackFinishFunc = finished;
    this.after(0.2, () => {
      if (!this._attackFinishFunc) return;
      for (const each of tarSidePos) (skill._getObjMove(each) as Fighter).changeHp(each.value);
      this.after(0.6, () => this._attackFinishFunc?.());
    });
  }
  _addBuffInfo(buffs: readonly BuffEntry[], hpLeft: number): void {
    note(`${this.name} buffs ${buffs.map(({ id }) => id)} ${hpLeft}`);
  }
  changeHp(hpLeft: number, word = '', noFlash = false): void {
    this.hp = hpLeft;
    this.isDie = hpLeft <= 0;
    note(`${this.name} has ${hpLeft}${word && ` ${word}`}${noFlash ? ' quietly' : ''}`);
  }
  relive = () => note(`${this.name} lives`);
  _reduceBuffTimes = () => note(`${this.name} uses`);
  weight = undefined;
  get spot(): Point {
    return this.node;
  }
  cheer = () => {};
  _refreshEnergy = vi.fn();
  _cleanEnergy = () => note(`${this.name} spends`);
  cleanAndInit = vi.fn();
}

let skill: skill_mgr;
let combat: combat_mgr;
let own: Fighter[];
let enemies: Fighter[];
let talkEnds: (() => void) | undefined;
const request = vi.fn();
const view: BattleView = {
  field: { tremble() {}, darken() {}, approach() {} },
  addWaveData: wave => note(`wave ${wave}`),
  setRoundCount: round => note(`round ${round}`),
  addLogData: (_round, _action, text) => text && note(text),
  _refreshBlood() {},
  fightEnded: () => note(`ended, lost: ${ShowLose}`),
};

const attack = (from: SidePos, to: SidePos, value: number, id = STRIKE): BattleAction => ({
  id,
  originType: 2,
  oriSidePos: [from],
  tarSidePos: [{ ...to, value }],
});
const place = (side: number, pos: number): SidePos => ({ side, pos });
/** In steps so small that timers in a row do not run late. */
const pass = (seconds: number) => {
  for (let left = seconds * 1000; left > 0; left--) engine.step(0.001);
};
const texts = () => log.map(line => line.slice(line.indexOf(' ') + 1));

beforeEach(() => {
  log = [];
  begin = engine.time;
  talkEnds = undefined;
  request.mockReset();
  Object.assign(globalThis, { PassRound: 0, ReqPassInfo: false, ProReward: null, AutoFight: true });
  fakeTables(tables);
  vi.stubGlobal('Proto_MAP', new Proxy({}, { get: () => new Proxy({}, { get: (_, id) => ({ id }) }) }));
  const stage = {
    reccoverMove: (noAutoCheck = false) => note(`march on${noAutoCheck ? ', no challenge' : ''}`),
    _hideAutoPro: () => note('no automatic challenge'),
  };
  fakeKivra({
    Net: { online: true, request: ({ id }: { id: string }, body?: object) => request(id, body) && note(id) },
    NewStore: { getData: () => ({ passLv: 6 }), resetProtoDispatch: (id: string) => note(`release ${id}`) },
    SceneMgr: { getCurScene: () => stage },
    EntityMgr: {
      createUnitEntity() {},
      createSkill: (id: number, isEnemy: boolean) => note(`banner ${id}${isEnemy ? ' right' : ''}`),
    },
    ViewMgr: {
      closeUI: (name: string) => note(`close ${name}`),
      showUI(name: string, opened?: (talk: object) => void) {
        note(name);
        opened?.({
          setPlotEndFinish(call: () => void) {
            talkEnds = call;
          },
        });
      },
    },
  });
  skill = new skill_mgr();
  combat = new combat_mgr();
  Object.assign(kivra, { SkillMgr: skill, CombatMgr: combat });
  request.mockReturnValue(true);
  own = [new Fighter(1, 1), new Fighter(1, 2)];
  enemies = [new Fighter(2, 1)];
});

afterEach(() => {
  skill.cleanBatInfo();
  vi.restoreAllMocks();
  for (const { node } of [...own, ...enemies]) node.destroy();
});

it('plays an idle fight to its reward', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const units = (side: Fighter[], hp: number) =>
    side.map(({ side, pos }) => ({ side, pos, hp, maxHp: hp, attack: 3, skillId: STRIKE }));
  skill._setFightObject(own, enemies);
  skill.playRoundData(fightIdle(units(own, 9), units(enemies, 6)));
  pass(4);
  expect(log).toEqual([
    '0.0 11 goes to 195,-93',
    '0.2 11 attacks side 2 before 21',
    '0.4 21 has 3',
    '1.0 21 goes to 105,-93',
    '1.2 21 attacks side 1 before 11',
    '1.4 11 has 6',
    '2.0 12 goes to 195,-93',
    '2.2 12 attacks side 2 before 21',
    '2.4 21 has 0',
    '3.8 march on',
    '3.8 MsgHangRewardReq',
  ]);
  expect(PassRound).toBe(1);
  expect(enemies[0].node.active).toBe(false);
  expect(enemies[0].cleanAndInit).toHaveBeenCalledOnce();
  expect(own[0]._refreshEnergy).toHaveBeenCalledTimes(3);
});

it('takes half the time at speed 2, but for the pause before the end', () => {
  skill.setBattleSpeed(2);
  skill._setFightObject(own, enemies);
  const wait: BattleAction = { id: 0, originType: 3 };
  skill.playRoundData([{ count: 1, flowList: [wait, wait] }, { count: 2 }]);
  pass(3);
  expect(log[0]).toBe('1.8 march on');
  expect(own[0].batSpeed).toBe(2);
});

it('lets nobody finish a blow once a battle of the server stops the fight', () => {
  skill._setFightObject(own, enemies);
  skill.playRoundData([{ count: 1, flowList: [attack(place(1, 1), place(2, 1), 0)] }]);
  pass(0.3);
  skill.stopSceneFight();
  skill._setFightObject(own, enemies);
  pass(5);
  expect(texts().slice(2)).toEqual(['march on, no challenge']);
  expect(PassRound).toBe(0);
});

it('waits for the enemies of each further wave', () => {
  const wave: RoundRecord = { count: 1, flowList: [attack(place(1, 1), place(2, 1), 0)] };
  skill._setFightObject(own, enemies, view, 2, 2);
  skill.playRoundData([wave, wave]);
  pass(5);
  expect(texts().slice(3)).toEqual(['21 has 0', 'round 0', 'wave 2']);
  const next = new Fighter(2, 1);
  enemies.push(next);
  skill._setRoundData([next]);
  // the last blow takes its time
  pass(3);
  expect(next.hp).toBe(0);
  expect(texts().slice(-3)).toEqual(['ended, lost: false', 'MsgProtectCacheReq', 'result_win_sys']);
});

it('acts out skills for allies, ultimates and effects in place', () => {
  const inPlace = (id: number, originType: number, ...targets: [number, number, BuffEntry[]?][]): BattleAction => ({
    id,
    originType,
    oriSidePos: [place(1, 1)],
    tarSidePos: targets.map(([pos, value, buffList]) => ({ side: 1, pos, value, buffList })),
  });
  const missing = vi.spyOn(console, 'error').mockImplementation(() => {});
  skill._setFightObject(own, enemies, view, 1, 3);
  const flowList = [
    attack(place(1, 1), place(1, 2), 9, HEAL),
    attack(place(2, 1), place(1, 6), 9, ULTIMATE),
    attack(place(2, 1), place(1, 2), 8, ULTIMATE),
    inPlace(1001, 4, [1, 7, [{ id: 1001 }]], [5, 7]),
    inPlace(53, 1, [2, 6]),
    inPlace(GUARD, 1, [1, 7], [1, 7]),
    inPlace(5, 1, [1, 5]),
    inPlace(4, 1, [1, 8]),
  ];
  skill.playRoundData([{ count: 1, flowList }]);
  pass(2.5);
  expect(texts()).toEqual([
    ...['round 0', '11 attacks side 1 before 12', '12 has 9'],
    // nobody stands where the second attack wants to go
    ...['21 spends', 'banner 3 right', '21 goes to 100,-200', '21 attacks side 1 before 12', '12 has 8'],
    ...['banner 1001', 'banner 1001', '触发「火攻」', '11 buffs 1001 7', '11 has 7 quietly'],
    ...['12 lives', '12 has 6 quietly', '11 uses', '11 has 5 30005', '11 has 8 30004 quietly'],
  ]);
  expect(missing).toHaveBeenCalledOnce();
});

it.each([
  [4, 1, ['result_lose_sys', 'MsgEndDailyPassReq']],
  [9, 2, ['MsgEndDailyPassReq']],
  [11, 1, ['result_lose_sys', 'release MsgRewardUpdate']],
  [14, 2, ['MsgWeaponEndFightReq', 'MsgWeaponFightInfoReq']],
  [19, 2, ['release MsgRewardUpdate', 'result_win_sys']],
  [22, 2, ['result_win_sys']],
  [22, 1, ['result_lose_sys']],
])('ends a battle of type %i with result %i', (type, result, expected) => {
  skill._setFightObject(own, enemies, view, result, type);
  skill.showFightEnd();
  const steps = texts().filter(text => text !== 'no automatic challenge');
  expect(steps).toEqual([`ended, lost: ${result === 1}`, ...expected]);
  expect(AutoFight).toBe(result === 2);
});

it('claims the stage that was fought, after its talk, however often the link is lost', () => {
  let level = 7;
  Object.assign(kivra.NewStore, { getData: () => ({ passLv: level }) });
  skill._setFightObject(own, enemies, view, 2, 1);
  kivra.Net.online = false;
  skill.playRoundData([]);
  pass(1);
  expect(log).toEqual([]);
  kivra.Net.online = true;
  combat._netRec();
  level = 8;
  pass(1.1);
  expect(texts()).toEqual(['plot_sys']);
  talkEnds?.();
  skill.claimAgain();
  combat._netRec();
  pass(1.1);
  expect(request.mock.calls).toEqual(Array(3).fill(['MsgWinMainPassReq', { passLv: 8 }]));
  expect(texts().filter(text => text === 'plot_sys')).toHaveLength(1);

  combat._netRec();
  pass(0.5);
  // the reward has come, and its dialog shows the result
  skill._nowResult = undefined;
  const before = log.length;
  pass(2);
  expect(log).toHaveLength(before);
});

it.each([
  [{ type: 1 }, ['MsgWinMainPassReq']],
  [{ type: 11, exchange: true }, ['no automatic challenge', 'release MsgRewardUpdate']],
  [{ type: 4, isHistory: true }, []],
])('brings what an unseen battle %o brings, once', (battle, expected) => {
  const report = { isHistory: false, exchange: false, result: 2, ...battle };
  skill.endUnseen(report);
  expect(texts()).toEqual(expected);
  skill._setFightObject(own, enemies, view, 2, 22);
  skill.showFightEnd();
  const before = log.length;
  skill.endUnseen({ ...report, type: 22 });
  expect(log).toHaveLength(before);
});

it('ends a replay from the history with its result alone', () => {
  skill._setFightObject(own, enemies, view, 2, 1, true);
  skill.showFightEnd();
  skill._setFightObject(own, enemies, view, 1, 25, true);
  skill.showFightEnd();
  skill.showFightEnd();
  expect(texts()).toEqual(['result_win_sys', 'close fight_bat_sys']);
});
