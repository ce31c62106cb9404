import type { RedPacket } from '../../../../content/made/messages';
import { countText } from '../../../../content/rules/terms';
import {
  call,
  forever,
  frameByName,
  type Label,
  type Node,
  register,
  type Sprite,
  scaleTo,
  sequence,
} from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';

const TEXTS = { whose: 1002633, gold: 1002575 };
const STAYS = 6;
const BEAT = { seconds: 0.5, large: 1.3, small: 0.7 };

/** What was in a red packet, for a moment. */
export class common_redpack_pop extends view_base {
  ndPacket!: Node;
  spPacket!: Sprite;
  lbName!: Label;
  lbCount!: Label;
  lbTime!: Label;
  private left = STAYS;

  /** The store adds whose packet it was. */
  override initData({ name = '', count }: Partial<RedPacket.MsgRobRoleRPRsp> & { name?: string }): void {
    this.lbName.string = i18n(TEXTS.whose, name);
    this.lbCount.string = i18n(TEXTS.gold) + countText(count ?? 0);
  }

  override initWidget(): void {
    const { seconds, large, small } = BEAT;
    const look = (frame: string) =>
      call(() => {
        this.spPacket.spriteFrame = frameByName(frame);
      });
    const beat = [scaleTo(seconds, large), look('packet-large'), scaleTo(seconds, small), look('packet-large-lit')];
    this.ndPacket.runAction(forever(sequence(...beat)));
    this.showTime();
  }

  override update(dt: number): void {
    super.update(dt);
    this.left -= dt;
    if (this.left > 0) this.showTime();
    else this.close();
  }

  private showTime(): void {
    this.lbTime.string = `(${Math.ceil(this.left)}s)`;
  }
}

register(common_redpack_pop);
