import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Button, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { isTimeStampEffective } from '../../../helpers/time';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import { PALE, REWARD_FRAMES } from '../../../kit/offers/reward_row';

const TEXTS = { title: 1002270, ready: 1002273 };
const CHESTS = ['chest-large', 'chest-large-ready', 'chest-large-open'];
const MATERIALS = ['bronze', 'silver', 'gold'];

/** A box that comes at its hour. */
export class supplybox_unit extends BaseComponent {
  btnBox!: Button;
  spFrame!: Sprite;
  lbTitle!: Label;
  ndNiche!: Node;
  spChest!: Sprite;
  ndReady!: Node;
  lbReady!: Label;
  time!: countdown;
  private pos = 0;

  initData(index: number, { pos, status, time }: Activity.SupplyBox): void {
    this.pos = pos;
    this.btnBox.interactable = status === READY;
    this.lbTitle.string = i18n(TEXTS.title + index);
    this.spFrame.spriteFrame = frameByName(REWARD_FRAMES[status]);
    this.spChest.spriteFrame = frameByName(`${CHESTS[status]}-${MATERIALS[index % MATERIALS.length]}`);
    this.ndReady.active = status === READY;
    this.ndNiche.opacity = status === TAKEN ? PALE : OPAQUE;
    const isWaiting = !status && isTimeStampEffective(time);
    this.lbReady.string = isWaiting || status === TAKEN ? '' : i18n(TEXTS.ready);
    this.time.node.active = isWaiting;
    if (isWaiting) this.time.countTo(time, () => this.arrive());
  }

  private arrive(): void {
    this.time.node.active = false;
    this.lbReady.string = i18n(TEXTS.ready);
    kivra.Net.request(Proto_MAP.Activity.MsgSpiritBoxInfoReq);
  }

  didClick(): void {
    if (!isEndAct(ACTIVITY.supplyBoxes)) kivra.Net.request(Proto_MAP.Activity.MsgSpiritBoxGetRwdReq, { pos: this.pos });
  }
}

register(supplybox_unit);
