import { CURRENCY } from '../../../../content/names';
import type { PaperRow } from '../../../../content/tables/city/city.rows';
import { Component, forever, frameByName, type Label, register, type Sprite, scaleTo, sequence } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { countdown } from '../../../kit/controls/countdown';
import type { price_tag } from '../../../kit/things/price_tag';
import type { Workshop } from './workshops';

/** Seconds in which taps are still meant for what stood here before: gold is spent without a question. */
const REST = 1;
const SWELL = { scale: 1.1, seconds: 0.8 };

/** Something is being made: how long still, and what it costs not to wait. */
export class craft_time extends Component {
  spWork!: Sprite;
  txtWorkNow!: Label;
  txtLeftTime!: countdown;
  txtChanceName!: Label;
  txtChance!: Label;
  txtWorkQuickDia!: price_tag;

  isReady = false;

  override onLoad(): void {
    const { scale, seconds } = SWELL;
    this.spWork.node.runAction(forever(sequence(scaleTo(seconds, scale), scaleTo(seconds, 1))));
  }

  show({ text, work }: Workshop, expired: number, { quickcost = 0 }: PaperRow, chance: string): void {
    this.isReady = false;
    this.scheduleOnce(() => {
      this.isReady = true;
    }, REST);
    this.spWork.spriteFrame = frameByName(work);
    this.txtWorkNow.string = i18n(text.working);
    this.txtChanceName.string = i18n(text.chance, '');
    this.txtChance.string = chance;
    this.txtWorkQuickDia.setPrice({ id: CURRENCY.gold, count: quickcost });
    // whatever reaches the server has it tell what is done
    this.txtLeftTime.countTo(expired, () => kivra.Net.request(Proto_MAP.System.MsgTickReq, {}));
  }
}

register(craft_time);
