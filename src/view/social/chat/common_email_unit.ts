/*
 * Shows one mail either as a closed row or as the open letter, never both at once. `initData`
 * takes the mail with its two callbacks, switches the nodes, fills the visible one and lets `fit`
 * set the height. Taps go back through the entry: `turn` opens or rolls up, and `leave` is called
 * just before a request goes to the server.
 */
import type { Mail } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getDateByTimeString } from '../../../helpers/time';
import type { mail_row } from '../../../kit/people/mail_row';
import type { item_row } from '../../../kit/things/item_row';
import { hasGifts, hasNoRoom, isClaimable, isDone, senderOf, textOf, titleOf } from './letters';

interface LetterEntry {
  mail: Mail.Mail;
  isOpen: boolean;
  /** Opens it in its place, or rolls it up again. */
  turn(): void;
  /** The player is done with it. */
  leave(): void;
}

const BAG_FULL = 1001629;
/** Of an open letter without its text. */
const FRAME = 304;

/** A mail: a row, or the letter itself. */
export class common_email_unit extends BaseComponent {
  row!: mail_row;
  ndRow!: Node;
  ndLetter!: Node;
  lbTitle!: Label;
  lbTime!: Label;
  rtText!: RichText;
  lbFrom!: Label;
  gifts!: item_row;
  /** One button for both: a tap in haste must not read the next letter, which opens in the same place. */
  ndLeave!: Node;
  lbLeave!: Label;
  private entry!: LetterEntry;

  override onLoad(): void {
    // The height of a letter follows its text, so each change in the size of the text measures the
    // unit again.
    this.rtText.node.on('size-changed', this.fit, this);
  }

  initData(_index: number, entry: LetterEntry): void {
    const { mail, isOpen } = entry;
    this.entry = entry;
    this.ndRow.active = !isOpen;
    this.ndLetter.active = isOpen;
    if (isOpen) this.showLetter(mail);
    else {
      const { time, attach: gifts } = mail;
      this.row.setMail({ title: titleOf(mail), time, from: senderOf(mail), gifts, isDone: isDone(mail) });
    }
    // The listener alone is not enough: a switch between row and letter need not change the size
    // of the text.
    this.fit();
  }

  private showLetter(mail: Mail.Mail): void {
    this.lbTitle.string = titleOf(mail);
    this.lbTime.string = getDateByTimeString(mail.time);
    this.rtText.string = textOf(mail);
    this.lbFrom.string = hasGifts(mail) ? '' : senderOf(mail);
    this.gifts.setItems(mail.attach ?? []);
    // With gifts the button shows only while `state` is 1, so a letter whose gifts are claimed (2)
    // has none. Without gifts it shows until `status` is 1.
    this.ndLeave.active = hasGifts(mail) ? isClaimable(mail) : !isDone(mail);
    this.lbLeave.string = hasGifts(mail) ? '领取' : '已阅';
  }

  private fit(): void {
    const { ndRow, ndLetter, rtText, node } = this;
    // A text 200 high makes a letter of 504. The unit then takes the height of whichever node is
    // active.
    ndLetter.height = FRAME + rtText.node.height;
    node.height = (ndRow.active ? ndRow : ndLetter).height;
  }

  didClickTurn(): void {
    this.entry.turn();
  }

  didClickLeave(): void {
    if (hasGifts(this.entry.mail)) this.didClickSendBtn();
    else this.didClickKnowBtn();
  }

  didClickKnowBtn(): void {
    // `leave` is called apart from its entry, so it must not rely on `this`.
    const { mail, leave } = this.entry;
    leave();
    kivra.Net.request(Proto_MAP.Mail.MsgMailDataReq, { mailId: mail.mailId });
  }

  didClickSendBtn(): void {
    const { mail, leave } = this.entry;
    // Stands before `leave`, so a refused claim sends nothing and the mail still counts as the
    // open one.
    if (hasNoRoom([mail])) {
      tell(BAG_FULL);
      return;
    }
    leave();
    kivra.Net.request(Proto_MAP.Mail.MsgGetAttachmentReq, { mailId: mail.mailId });
  }
}

register(common_email_unit);
