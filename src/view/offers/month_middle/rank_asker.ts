import { Component, register } from '../../../engine';

/** Seconds between two requests. */
const PAUSE = 2;

/** Asks for a ranking as often as it may: whoever asks in between is answered once, at the end of the pause. */
export class rank_asker extends Component {
  type = 0;
  private isResting = false;
  private isWanted = false;

  ask(): void {
    this.isWanted = this.isResting;
    if (this.isResting) return;
    this.isResting = true;
    kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type: this.type });
    this.scheduleOnce(() => {
      this.isResting = false;
      if (this.isWanted) this.ask();
    }, PAUSE);
  }
}

register(rank_asker);
