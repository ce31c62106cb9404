import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../engine';
import { formatNumToBig } from '../../helpers/texts/numbers';
import { getDateByTimeString } from '../../helpers/time';
import { drawEach } from '../copies';
import type { ItemPrice } from '../things/price_tag';
import { gift_count } from './gift_count';

interface RowMail {
  title: string;
  time: number;
  from?: string;
  gifts?: readonly ItemPrice[];
  /** Read, and its gifts are claimed. */
  isDone?: boolean;
}

/** Before the button; the letter tells of all. */
const GIFTS_SHOWN = 3;
const PALE = 170;

/** A letter in a list. */
export class mail_row extends Component {
  spFrame!: Sprite;
  spLetter!: Sprite;
  /** Pale once it is done with. */
  ndTexts!: Node;
  lbTitle!: Label;
  lbTime!: Label;
  lbFrom!: Label;
  /** Copied for each gift. */
  ndGift!: Node;
  ndClaim!: Node;
  ndRead!: Node;

  setMail({ title, time, from = '', gifts = [], isDone = false }: RowMail): void {
    this.spFrame.spriteFrame = frameByName(isDone ? 'row-off' : 'row');
    this.spLetter.spriteFrame = frameByName(isDone ? 'mail-open' : gifts.length ? 'mail-gift' : 'mail-letter');
    this.ndTexts.opacity = isDone ? PALE : OPAQUE;
    this.lbTitle.string = title;
    this.lbTime.string = getDateByTimeString(time);
    this.lbFrom.string = gifts.length ? '' : from;
    const shown = gifts.slice(0, GIFTS_SHOWN);
    drawEach(this.ndGift, gift_count, shown, (gift, { id, count }) => gift.setGift(id, formatNumToBig(count)));
    this.ndClaim.active = !isDone && gifts.length > 0;
    this.ndRead.active = !isDone && !gifts.length;
  }
}

register(mail_row);
