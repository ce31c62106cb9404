import { getServTime } from '../../../helpers/time';

const NEVER = Number.POSITIVE_INFINITY;

/** Asks for the rewards for time online when the next one is ready, so that its badge lights up. */
export class OnlineRewards {
  /** The second of the server in which it is. */
  private due = NEVER;

  /** The player has been online for so many seconds today. */
  expect(time: number): void {
    const rows = kivra.DataMgr.getDataInst('Active').getonlineData();
    const waiting = rows.filter(({ status }) => !status).map(({ needNum }) => needNum);
    this.due = getServTime() - time + Math.min(NEVER, ...waiting);
  }

  check(): void {
    if (getServTime() <= this.due) return;
    this.due = NEVER;
    kivra.Net.request(Proto_MAP.Activity.MsgOnLineInfoReq);
  }
}
