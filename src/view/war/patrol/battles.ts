/*
 * Sets title, land and what follows for the three kinds of battle on patrol.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { against, type BattleKinds, kindAndBrackets, releaseRewards } from '../../../mgrs/battle/kinds';

/**
 * Shared by robbery and expulsion; robbery adds the release of rewards at its end.
 */
const interception = { title: kindAndBrackets(1001495), land: 'bamboo' };

export const battles: BattleKinds = {
  [BATTLE.robbery]: { ...interception, ended: releaseRewards },
  [BATTLE.expulsion]: interception,
  [BATTLE.overlord]: { title: against(1001490), land: 'camp-dusk', back: VIEW.overlords },
};
