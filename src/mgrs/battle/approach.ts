import { SETTING } from '../../../content/names';
import type { Point } from '../../engine';
import { AttackPos, Side } from '../../global/battle';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import type { FightUnit } from './fight_unit';
import { otherSide, type TargetEntry } from './report';

const AT_OTHERS = 1;
const AT_OWN = 2;

/** The side of the report that a skill is for; 0 for a skill that does not say. */
export function sideOfSkill(skillId: number, actorSide: number): number {
  const type = Config('skilllevel')?.[skillId]?.actiontype;
  if (type === AT_OTHERS) return otherSide(actorSide);
  return type === AT_OWN ? actorSide : 0;
}

/** Before whom an attacker stops: the target that it likes best, or else whoever stands at its last choice. */
export function approachPos(actorPos: number, side: number, targets: readonly TargetEntry[]): number {
  const choices = AttackPos[actorPos];
  const isTarget = (pos: number) => targets.some(each => each.pos === pos && (!side || each.side === side));
  return choices.find(isTarget) ?? choices[choices.length - 1];
}

/** Where an attacker goes to strike. Whoever is near enough, as those who shoot are, stays. */
export function placeBefore(target: FightUnit, actor: FightUnit, skillId: number): Point | undefined {
  const [dx, dy] = Config('skilllevel')?.[skillId]?.deviation ?? [0, 0];
  const distance = setting(SETTING.strikingDistance, 0) + dx;
  const { x, y } = target.spot;
  const { node, spot, _exchangeSide } = actor;
  if (Math.abs(x - spot.x) <= distance) return undefined;
  const before = _exchangeSide === Side.enemy ? x + distance : x - distance;
  return { x: before + node.x - spot.x, y: y + dy + node.y - spot.y };
}
