import { type BattleKinds, functionName } from '../../mgrs/battle/kinds';

const ENDLESS_TRIAL = 1150;

/** Of a function that has no screens yet. */
export const battles: BattleKinds = {
  28: { title: () => ({ kind: functionName(ENDLESS_TRIAL) }) },
};
