import type { Replies } from '../../../../content/made/messages';
import { CURRENCY } from '../../../../content/names';
import { type Label, type Node, register } from '../../../engine';
import { READY } from '../../../global/rewards';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';

/** Gold for watching advertisements, some times a day. */
export class adgift_sys extends view_base {
  cell!: item_cell;
  txtCount!: Label;
  btnVideo!: Node;
  txtVideo!: Label;
  ndGot!: Node;
  private status = 0;
  /** One was watched, and its reward is still to be asked for. */
  private isPending = false;

  override initWidget(): void {
    this.ndGot.active = false;
    this.btnVideo.active = false;
    this.cell.setItem({ id: CURRENCY.gold, count: 0 });
    this.addStateLister(info => this.showInfo(info), 'MsgLookVideoInfoRsp');
    kivra.Net.request(Proto_MAP.Activity.MsgLookVideoInfoReq);
  }

  private showInfo({ total = 0, count = 0, reward = 0, status = 0 }: Partial<Replies['MsgLookVideoInfoRsp']>): void {
    this.status = status;
    this.claim();
    const isUsedUp = count >= total;
    this.ndGot.active = isUsedUp;
    this.btnVideo.active = !isUsedUp && status !== READY;
    this.cell.setItem({ id: CURRENCY.gold, count: reward });
    this.txtCount.string = `${total - count}/${total}`;
    this.txtCount.node.color = isUsedUp ? SHORT : ENOUGH;
    this.txtVideo.string = status === READY ? '领取奖励' : '观看视频';
  }

  private claim(): void {
    if (!this.isPending && this.status !== READY) return;
    this.isPending = false;
    kivra.Net.request(Proto_MAP.Activity.MsgLookVideoRewardReq);
  }

  didClickVideo(): void {
    if (this.status === READY) this.claim();
    else kivra.SdkMgr.playAdVideo(() => this.watched());
  }

  private watched(): void {
    this.isPending = true;
    kivra.Net.request(Proto_MAP.Activity.MsgUpdateLookVideoReq);
  }
}

register(adgift_sys);
