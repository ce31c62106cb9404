import { ACTIVITY, BUTTON } from '../../../../content/names';
import { Config } from '../../../tables/config';

/** A contest of spenders. All else are texts. */
export interface Contest {
  actId: number;
  /** Of its list of ranks. */
  rankId: number;
  titleI18n: number;
  botTitleI18n: number;
  botDesI18n: number;
  ruleI18n: number;
  /** What it takes to get more than the rank's reward. */
  condI18: number;
}

const MONTH: Contest = {
  actId: ACTIVITY.monthSpenders,
  rankId: 108,
  titleI18n: 1002588,
  botTitleI18n: 1002587,
  botDesI18n: 1002585,
  ruleI18n: 1002582,
  condI18: 1002584,
};
const FESTIVAL: Contest = {
  actId: ACTIVITY.festivalSpenders,
  rankId: 109,
  titleI18n: 1002603,
  botTitleI18n: 1002605,
  botDesI18n: 1002604,
  ruleI18n: 1002606,
  condI18: 1002607,
};
const pavilion = (actId: number, rankId: number): Contest => ({
  actId,
  rankId,
  titleI18n: 1002832,
  botTitleI18n: 1002830,
  botDesI18n: 1002833,
  ruleI18n: 1002838,
  condI18: 1002831,
});

const CONTESTS: Record<number, Contest> = {
  [BUTTON.monthSpenders]: MONTH,
  [BUTTON.mountPavilion]: pavilion(ACTIVITY.mountPavilion, 111),
  [BUTTON.ornamentPavilion]: pavilion(ACTIVITY.ornamentPavilion, 114),
  [BUTTON.equipmentPavilion]: pavilion(ACTIVITY.equipmentPavilion, 116),
  // each festival has a button of its own
  [ACTIVITY.festivalSpenders]: FESTIVAL,
};

/** The contest to which a button leads. */
export const contestOf = (btnId: number): Contest | undefined =>
  CONTESTS[btnId] ?? CONTESTS[Config('buttonsort')?.[btnId]?.activityId?.[0] ?? 0];

const UNKNOWN = '??????';

/** How much somebody has spent, which only the neighbours in the ranking are told. */
export const spentBy = ({ rankValue = [] }: { rankValue?: readonly number[] }, rank: number, own: number): string =>
  own && Math.abs(rank - own) <= 1 ? String(rankValue[0] ?? 0) : UNKNOWN;
