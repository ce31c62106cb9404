import type { Common, Bag as Messages } from '../../../content/made/messages';
import { HERO } from '../../../content/names';
import { Attribute, type Growth, powerOf, UNTRAINED } from '../../../content/rules/attributes';
import { levelChance } from '../../../content/rules/tracks';
import { part, type Role } from '../../world/roles';
import { greet } from '../arrival';
import { tellAttributes } from '../goods/gains';
import { nextUid } from '../goods/stacks';
import { Opt } from '../opt';
import type { Player } from '../player';
import { proto } from '../protocol';
import { existing } from '../refusal';
import { strengthAt, strengthOf } from './strength';

/** The player's own hero has the card that follows by as much as the job. */
const OWN_CARDS = { man: 10_000, woman: 10_004 };
/** 甘宁 and 孙尚香 join every new role. */
const FIRST_COMPANIONS = [HERO.ganNing, HERO.sunShangxiang];
/** Where a hero is, as the client is told. */
const [AT_HOME, IN_TEAM, IN_CAMP] = [0, 1, 2];

export interface Hero extends Growth {
  uid: number;
  /** card row. */
  id: number;
  /** Chance that the next level succeeds, in 1/10000. */
  levelUpRate: number;
  /** Place in the team from 1, 0 for who stays at home. */
  pos: number;
  /** Place in the camp from 1. */
  camp?: number;
}

interface Team {
  heroes: Hero[];
  /** Who stands where in battle. */
  lineup: Common.Slot[];
  /** Cards of all heroes there ever were. */
  met: number[];
}

export const team = part<Team>('team', role => {
  const met = [ownCard(role), ...FIRST_COMPANIONS];
  const heroes = met.map((id, index) => newHero(role, id, index + 1));
  return { heroes, lineup: heroes.map(({ pos, uid }) => ({ pos, uid })), met };
});

export const ownCard = ({ sex, job }: Pick<Role, 'sex' | 'job'>) => (sex === 1 ? OWN_CARDS.man : OWN_CARDS.woman) + job;

const beginner = () => ({ ...UNTRAINED, levelUpRate: levelChance(UNTRAINED.lv) });

function newHero(role: Role, id: number, pos: number): Hero {
  return { uid: nextUid(role), id, pos, ...beginner() };
}

/** New heroes, who wait outside the team; the player is told. */
export function enlist(player: Player, heroes: readonly Common.Reward[]): void {
  if (!heroes.length) return;
  const { role } = player;
  const recruits = heroes.flatMap(({ id, count }) => Array.from({ length: count }, () => newHero(role, id, 0)));
  const house = team(role);
  house.heroes.push(...recruits);
  player.send(proto.Bag.MsgUpdateCardBagRsp, { opt: Opt.Add, list: recruits.map(heroRecord) });
  const strangers = [...new Set(heroes.map(({ id }) => id))].filter(id => !house.met.includes(id));
  house.met.push(...strangers);
  if (strangers.length) player.send(proto.Card.MsgUpdateBookletRsp, { list: strangers });
}

/** Whoever stands in the team or the camp stays. */
export const isFree = ({ pos, camp }: Hero) => !pos && !camp;

export const isTrained = ({ lv, rank, star, study, awaken }: Hero) => lv > 1 || rank + star + study + awaken > 0;

/** Heroes leave for good; the player is told. */
export function dismiss(player: Player, heroes: readonly Hero[]): void {
  if (!heroes.length) return;
  const house = team(player.role);
  const gone = new Set(heroes);
  house.heroes = house.heroes.filter(hero => !gone.has(hero));
  player.send(proto.Bag.MsgUpdateCardBagRsp, { opt: Opt.Remove, list: heroes.map(heroRecord) });
}

export function heroRecord({ pos, camp, ...hero }: Hero): Messages.BagHero {
  const etype = pos ? IN_TEAM : camp ? IN_CAMP : AT_HOME;
  return { ...hero, count: 1, enter: etype !== AT_HOME, etype, cardPos: pos };
}

/** The player's own character. Its level is the role's. */
export function ownHero(role: Role): Hero {
  return team(role).heroes.find(hero => hero.pos === 1)!;
}

/** Refuses the request at hand when the role has no such hero. */
export function heroOf(role: Role, uid = 0): Hero {
  return existing(team(role).heroes.find(each => each.uid === uid));
}

export function setLevel(hero: Hero, lv: number): void {
  Object.assign(hero, { lv, levelUpRate: levelChance(lv) });
}

/** A hero begins anew, without anything that was raised. */
export function renewHero(hero: Hero): void {
  Object.assign(hero, beginner());
}

/** The team as the client shows it, with the attributes it fights with. */
export function members(role: Role): Common.Member[] {
  return chosen(role).map(hero => {
    const [now, next] = strengthAt(role, hero, hero.lv, hero.lv + 1);
    return { ...member(hero, now), nextLevel: BY_LEVEL.map(id => Math.floor(next[id]) - Math.floor(now[id])) };
  });
}

/** What a level raises, in the order in which it is told. */
const BY_LEVEL = [Attribute.Attack, Attribute.HitPoints, Attribute.Defence, Attribute.MagicDefence];

const chosen = (role: Role) =>
  team(role)
    .heroes.filter(({ pos }) => pos > 0)
    .sort((one, other) => one.pos - other.pos);

export function member(hero: Hero, attributes: Record<number, number>): Common.Member {
  const value = (id: Attribute) => Math.floor(attributes[id] ?? 0);
  const { lv, pos, camp, ...rest } = hero;
  return {
    ...rest,
    pos,
    cardPos: pos,
    level: lv,
    maxHP: value(Attribute.HitPoints),
    attack: value(Attribute.Attack),
    phyDef: value(Attribute.Defence),
    magDef: value(Attribute.MagicDefence),
    energy: value(Attribute.Energy),
    backEnergy: value(Attribute.BackEnergy),
    body: value(Attribute.Body),
    hitRate: value(Attribute.Hit),
    dodge: value(Attribute.Dodge),
    crit: value(Attribute.Crit),
    tough: value(Attribute.Toughness),
    damageEnhancePerc: value(Attribute.DamageUp),
    damageReductionPerc: value(Attribute.DamageDown),
    skillEnhance: value(Attribute.SkillUp),
    skillResist: value(Attribute.SkillResist),
    critDamageUp: value(Attribute.CritDamage),
    critDamageDown: 0,
  };
}

/** One number for the strength of the whole team. */
export function power(role: Role): number {
  return Math.floor(chosen(role).reduce((sum, hero) => sum + powerOf(strengthOf(role, hero)), 0));
}

/** Heroes were raised: the player hears how strong they are now, and what the team gains by those in the camp. */
export function tellHeroes(player: Player, heroes: readonly Hero[]): void {
  player.send(proto.Bag.MsgUpdateCardBagRsp, { opt: Opt.Replace, list: heroes.map(heroRecord) });
  if (heroes.some(({ camp }) => camp)) tellTeam(player);
  else
    tellMembers(
      player,
      heroes.map(({ pos }) => pos),
    );
}

/** Those at some positions of the team have become stronger or weaker, by their gear perhaps. */
export function tellMembers(player: Player, positions: readonly number[]): void {
  const changed = members(player.role).filter(({ pos }) => positions.includes(pos));
  for (const list of changed) player.send(proto.Card.MsgUpdateOneCardDataRsp, { list });
  if (changed.length) tellStrength(player);
}

/** The same for the whole team, or others stand in it. */
export function tellTeam(player: Player): void {
  player.send(proto.Card.MsgUpdateCardDataRsp, { list: members(player.role) });
  tellStrength(player);
}

function tellStrength(player: Player): void {
  const { role } = player;
  tellAttributes(player, { lv: ownHero(role).lv, power: power(role) });
}

greet(player => {
  player.send(proto.Card.MsgUpdateCardDataRsp, { list: members(player.role) });
  player.send(proto.Card.MsgUpdateBookletRsp, { list: team(player.role).met });
});

/** The tutorials draw the player from this older record. */
greet(player => {
  const { lv } = ownHero(player.role);
  player.send(proto.Partner.MsgPartnerDataRsp, { partner: [{ job: player.role.job, lv, exp: 0 }] });
});
