import type { Alliance } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { Config } from '../../tables/config';
import { tell } from '../tell';
import { isBtnOpen } from './gates';

/** The player belongs to a legion. */
export const JOINED = 1006124;
const TEXT = { notOpen: 1006131, gone: 1006126, full: 1006130, asked: 1006127, sent: 1006125 };

/** Most members of a legion. */
export const capacityOf = ({ lv }: Pick<Alliance.Legion, 'lv'>): number => Config('alliancelevelup')?.[lv]?.limit ?? 0;

/** A war of legions goes on. */
export function isWarRunning(): boolean {
  const { Inwar, endGame } = kivra.NewStore.getData('WarInfo');
  return !!Inwar && !endGame;
}

/** Asks a legion to take the player in, or tells why that can't be. */
export function askToJoin(allianceId: number): void {
  const role = kivra.DataMgr.getDataInst('Role');
  const legion = role.getAliData(allianceId);
  if (!isBtnOpen(BUTTON.legion)) tell(TEXT.notOpen);
  else if (role.getRoleData()?.aid) tell(JOINED);
  else if (!legion) tell(TEXT.gone);
  else if (legion.num >= capacityOf(legion)) tell(TEXT.full);
  else if (legion.isreq) tell(TEXT.asked);
  else {
    tell(TEXT.sent);
    kivra.Net.request(Proto_MAP.Alliance.MsgJoinAllianceReq, { allianceId });
  }
}
