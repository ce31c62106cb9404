import { BATTLE } from '../../../../content/names';
import { i18n } from '../../../helpers/i18n';
import { lastStage } from '../../../helpers/ways/stages';
import type { BattleKinds } from '../../../mgrs/battle/kinds';
import { Config } from '../../../tables/config';

const STAGE = 1001023;

function nextStage() {
  const stage = lastStage() + 1;
  return { place: `${Config('mainpass')?.[stage]?.name ?? ''}(${i18n(STAGE, stage)})` };
}

export const battles: BattleKinds = {
  [BATTLE.campaign]: { title: nextStage, rewardedLater: true },
};
