import { Side } from '../../global/battle';
import { i18n } from '../../helpers/i18n';
import { Config } from '../../tables/config';
import { approachPos, placeBefore, sideOfSkill } from './approach';
import type { BattleView } from './battle_view';
import { DUST, GATHERING } from './effect_ids';
import type { FightUnit } from './fight_unit';
import { flyWord } from './fly_words';
import type { Replay } from './replay';
import { type BattleAction, Origin, type TargetEntry } from './report';
import { isGreat, isUltimate } from './skills';

const WAIT_SECONDS = 1;

/** What an ultimate skill takes before it begins, and how long the land lies in the dark for a great one. */
const ULTIMATE = { breath: 0.35, dark: 1 };
/** How near the last blow is seen. */
const CLOSE = { scale: 1.28, seconds: 0.25, rest: 0.45 };

/** Up to here the id of an effect is a type of buffs, above it a buff. */
const LAST_TYPE = 1000;
const REVIVAL = 53;
const SHIELD = 5;
/** The buff that keeps whole blows away, a number of times. */
const GUARD = 34;
const SHIELD_WORD = '30005';
const BUFF_WORKS = 1002991;

/** Each action of a report ends by calling for the next one. */
export function playAction(replay: Replay, action: BattleAction): void {
  if (action.originType === Origin.moveAndAttack) moveAndAttack(replay, action);
  else if (action.originType === Origin.wait) waitTurn(replay);
  else {
    if (action.originType === Origin.buffTrigger) nameBuff(replay, action);
    actInPlace(replay, action);
  }
}

function moveAndAttack(replay: Replay, action: BattleAction): void {
  const { view, effects } = replay;
  const { id, oriSidePos = [], tarSidePos = [] } = action;
  const goOn = () => replay.next(true);
  replay.second++;

  const actor = replay.unitAt(oriSidePos[0]);
  const side = sideOfSkill(id, oriSidePos[0]?.side);
  const target = actor && replay.unitAt({ side, pos: approachPos(actor.pos, side, tarSidePos) });
  if (!target) {
    goOn();
    return;
  }

  view?.addLogData(replay.count, action);
  const setOut = () => {
    if (replay.isLastBlow)
      view?.field.approach(target.spot, CLOSE.scale, CLOSE.seconds / effects.pace, CLOSE.rest / effects.pace);
    goBefore(replay, actor, target, id, () => {
      if (!replay.isStopped) actor.attackEnemy(action, side, target, goOn);
    });
  };
  if (!view || !isUltimate(id)) {
    setOut();
    return;
  }
  announce(replay, view, actor, id);
  replay.after(ULTIMATE.breath / effects.pace, setOut);
}

/** An ultimate skill is named, while its owner gathers strength. */
function announce({ effects, front }: Replay, { field }: BattleView, actor: FightUnit, skill: number): void {
  const { _exchangeSide: side, spot } = actor;
  actor._cleanEnergy();
  effects.showName(skill, side === Side.enemy, isGreat(skill) ? front : spot, false);
  effects.play(GATHERING, spot, { side });
  if (isGreat(skill)) field.darken(ULTIMATE.dark / effects.pace);
}

function goBefore({ effects }: Replay, actor: FightUnit, target: FightUnit, skill: number, arrived: () => void): void {
  const { _exchangeSide: side, spot, node } = actor;
  if (target._exchangeSide === side) {
    arrived();
    return;
  }
  const place = placeBefore(target, actor, skill);
  if (place) effects.play(DUST, spot, { side, isMirrored: side === Side.enemy });
  actor.moveTo(place ?? node, false, arrived);
}

function waitTurn(replay: Replay): void {
  replay.second++;
  replay.after(WAIT_SECONDS / replay.effects.pace, () => replay.next(true));
}

function nameBuff({ view, effects, unitsOf }: Replay, action: BattleAction): void {
  const { id, oriSidePos = [] } = action;
  for (const { node, isDie, _exchangeSide } of unitsOf(oriSidePos[0]?.side)) {
    if (!isDie) effects.showName(id, _exchangeSide === Side.enemy, node, true);
  }
  view?.addLogData(undefined, action, i18n(BUFF_WORKS, Config('buff')?.[id]?.name ?? ''));
}

function actInPlace(replay: Replay, { id, tarSidePos = [] }: BattleAction): void {
  tarSidePos.forEach((target, place) => {
    affect(replay, id, target, tarSidePos[place - 1]?.pos);
  });
  replay.next(false);
}

/** `before` is the position of the target before this one: a guard that takes several blows at once is used once. */
function affect(replay: Replay, id: number, target: TargetEntry, before?: number): void {
  const unit = replay.unitAt(target);
  if (!unit) {
    console.error('没找到武将', target, replay.own, replay.enemies);
    return;
  }
  const { value, buffList, pos } = target;
  if (id > LAST_TYPE && buffList?.length) unit._addBuffInfo(buffList, value);
  if (id === REVIVAL) unit.relive();

  const word = flyWord(id);
  if (word !== SHIELD_WORD) unit.changeHp(value, word, true);
  else if (id === SHIELD) unit.changeHp(value, word);
  else if (id === GUARD) {
    replay.effects.showWord(word, unit.node);
    if (pos !== before) unit._reduceBuffTimes();
  }
}
