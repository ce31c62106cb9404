import type { ScrollView } from '../../../core/list/scroll_view';
import { type Button, Component, type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { common_email_unit } from './common_email_unit';
import { hasNoRoom, inOrder, isClaimable, isDone } from './letters';

const BAG_FULL = 1001629;

/** All mails; one of them is open. */
export class mail_box extends Component {
  svMails!: ScrollView<common_email_unit>;
  ndEmpty!: Node;
  /** For several mails at once. */
  btnClaimAll!: Button;
  btnClear!: Button;
  /** The mail that the player has opened, 0 for none; until then it is the first that is not done with. */
  private open: number | undefined;

  override onLoad(): void {
    this.btnClaimAll.node.on('click', this.claimAll, this);
    this.btnClear.node.on('click', this.clear, this);
  }

  show(): void {
    const letters = inOrder(kivra.NewStore.getData('mailInfo').list ?? []);
    const next = letters[0] && !isDone(letters[0]) ? letters[0].mailId : 0;
    const open = this.open ?? next;
    const entries = letters.map(mail => {
      const isOpen = mail.mailId === open;
      return { mail, isOpen, turn: () => this.turnTo(isOpen ? 0 : mail.mailId), leave: () => this.turnOn() };
    });
    this.svMails.showItem(entries);
    this.ndEmpty.active = !letters.length;
    this.btnClaimAll.node.active = letters.filter(isClaimable).length > 1;
    this.btnClear.node.active = letters.some(isDone);
  }

  private turnTo(mailId: number): void {
    this.open = mailId;
    this.show();
  }

  /** Once the server has answered, the next one opens. */
  private turnOn(): void {
    this.open = undefined;
  }

  private claimAll(): void {
    const letters = (kivra.NewStore.getData('mailInfo').list ?? []).filter(isClaimable);
    if (hasNoRoom(letters)) tell(BAG_FULL);
    else kivra.Net.request(Proto_MAP.Mail.MsgGetAttachmentReq, {});
  }

  private clear(): void {
    kivra.Net.request(Proto_MAP.Mail.MsgClearMailReq);
  }
}

register(mail_box);
