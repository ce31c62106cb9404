import { HERO } from '../../content/names';
import { type Growth, powerOf, UNTRAINED } from '../../content/rules/attributes';
import { MEASURE, MEASURE_POWER, TEAM_SIZE } from '../../content/rules/economy';
import type { Fighter } from '../../server/game/battle/fighter';
import { heroAt } from '../../server/game/battle/lineups';

/** Common teams: the player's own hero of each job with orange heroes, and red ones. */
const TEAMS = [
  [HERO.zhangFei, HERO.ownSpear, HERO.maChao, HERO.sunCe, HERO.huangZhong, HERO.simaYi],
  [HERO.ownGuard, HERO.zhangFei, HERO.maChao, HERO.sunCe, HERO.huangZhong, HERO.simaYi],
  [HERO.zhangFei, HERO.maChao, HERO.sunCe, HERO.ownArcher, HERO.huangZhong, HERO.simaYi],
  [HERO.zhangFei, HERO.maChao, HERO.sunCe, HERO.huangZhong, HERO.simaYi, HERO.ownSage],
  [HERO.liuBei, HERO.ownSpear, HERO.guanYu, HERO.sunCe, HERO.caoCao, HERO.zhouYu],
];

/** Teams of a single job, and one that heals and shields more than it strikes: they shall come through, too. */
const ODD_TEAMS = [
  [HERO.ownSpear, HERO.guanYu, HERO.maChao, HERO.sunCe, HERO.lvMeng, HERO.yanLiang],
  [HERO.ownGuard, HERO.liuBei, HERO.xiahouDun, HERO.yuanShao, HERO.dianWei, HERO.caoRen],
  [HERO.ownArcher, HERO.huangZhong, HERO.gongsunZan, HERO.taishiCi, HERO.xiahouYuan, HERO.sunShangxiang],
  [HERO.ownSage, HERO.caoCao, HERO.zhouYu, HERO.simaYi, HERO.diaoChan, HERO.luXun],
  [HERO.zhangFei, HERO.liuBei, HERO.ownSpear, HERO.simaYi, HERO.diaoChan, HERO.luXun],
];

/** Half of a hero's strength is its own, half comes from what all have. */
const teamOf = (cards: readonly number[], measures: number): Fighter[] =>
  cards.map((card, place) => hero(place + 1, card, UNTRAINED, (own, all) => ((own + all) / 2) * measures));

export const commonTeams = (measures: number): Fighter[][] => TEAMS.map(cards => teamOf(cards, measures));

/** As strong as the others, though some of their heroes are of a lower colour. */
export const oddTeams = (measures: number): Fighter[][] =>
  ODD_TEAMS.map(cards => teamOf(cards, measures / measuresOf(teamOf(cards, 1))));

export const teamPower = (army: readonly Fighter[]) =>
  army.reduce((sum, { attributes }) => sum + powerOf(attributes), 0);

export const measuresOf = (army: readonly Fighter[]) => teamPower(army) / TEAM_SIZE / MEASURE_POWER;

/** `raise` makes the final value of what a hero has by itself; it also hears what a measure has of it. */
export function hero(
  pos: number,
  card: number,
  growth: Growth,
  raise: (own: number, measure: number) => number,
): Fighter {
  const fighter = heroAt(pos, card, growth);
  for (const [id, measure] of MEASURE) fighter.attributes[id] = raise(fighter.attributes[id], measure);
  return fighter;
}
