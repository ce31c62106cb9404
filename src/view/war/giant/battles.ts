/*
 * Describes the giant's battle for the battle manager: title, land, damage list and the view to go
 * back to.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { dataOf } from '../../../helpers/data';
import { type BattleKinds, kindAndBrackets } from '../../../mgrs/battle/kinds';
import { Config } from '../../../tables/config';

/** The giant that all fight has this type. */
const SHARED = 1;

/**
 * Gives nothing until the giant is known with its hitters; its whole life is one bar's life times
 * the number of bars.
 */
function damages() {
  const giant = dataOf(kivra.NewStore.getData('dzBossInfo').bossInfo, 'type', SHARED);
  const { oncehp = 0, num = 0 } = Config('dzboss')?.[giant?.id ?? 0] ?? {};
  return giant?.roleList && { hitters: giant.roleList, hp: oncehp * num };
}

export const battles: BattleKinds = {
  [BATTLE.giant]: { title: kindAndBrackets(1001302), land: 'bamboo', damages, back: VIEW.giantInList },
};
