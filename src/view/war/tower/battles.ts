/*
 * Gives both tower battles the same title, and has the one for the seat send
 * `MsgEndFirstBattleReq` through `ended`.
 */
import { BATTLE } from '../../../../content/names';
import { i18n } from '../../../helpers/i18n';
import type { BattleKinds } from '../../../mgrs/battle/kinds';

const STRONGEST = 1002876;

const title = () => ({ place: i18n(STRONGEST) });

export const battles: BattleKinds = {
  [BATTLE.towerFloor]: { title },
  [BATTLE.towerSeat]: { title, ended: () => kivra.Net.request(Proto_MAP.Activity.MsgEndFirstBattleReq) },
};
