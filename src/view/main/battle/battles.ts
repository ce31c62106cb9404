import { Battle } from '../../../global/battle';
import { i18n } from '../../../helpers/i18n';
import { lastStage } from '../../../helpers/ways/stages';
import type { BattleKinds } from '../../../mgrs/battle/kinds';
import { Config } from '../../../tables/config';

const STAGE = 1001023;
const STRONGEST = 1002876;

function nextStage() {
  const stage = lastStage() + 1;
  return { place: `${Config('mainpass')?.[stage]?.name ?? ''}(${i18n(STAGE, stage)})` };
}

const strongest = () => ({ place: i18n(STRONGEST) });

export const battles: BattleKinds = {
  [Battle.campaign]: { title: nextStage, rewardedLater: true },
  27: { title: () => ({ place: ProName }) },
  29: { title: strongest },
  30: { title: strongest, ended: () => kivra.Net.request(Proto_MAP.Activity.MsgEndFirstBattleReq) },
};
