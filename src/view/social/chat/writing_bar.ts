import { Component, type Edit, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { refuse, tell } from '../../../helpers/tell';
import { clearRtProto } from '../../../helpers/texts/markup';

const HINT = 1001975;
const NO_WORDS = 2200013;
/** Seconds after which nobody waits for a verdict any more. */
const PATIENCE = 12;

/** Where the player writes a line. */
export class writing_bar extends Component {
  edText!: Edit;
  /** What the return key does, as the button beside the text. */
  send!: () => void;
  /** Its words are being checked. */
  private pending: object | undefined;

  private readonly giveUp = () => {
    this.pending = undefined;
  };

  override onLoad(): void {
    this.edText.placeholder = i18n(HINT);
    this.edText.node.on('editing-return', () => this.send(), this);
  }

  /** What is to be sent; nothing while the line before is being checked. Tells the player when nothing is written. */
  read(): string {
    if (this.pending) return '';
    const text = clearRtProto(this.edText.string);
    if (text.trim()) return text;
    tell(NO_WORDS);
    return '';
  }

  clear(): void {
    this.edText.string = '';
  }

  /** Sends a text if its words may be said where `type` tells, and tells the player if not. */
  check(text: string, type: number, send: () => void): void {
    const check = {};
    this.pending = check;
    this.scheduleOnce(this.giveUp, PATIENCE);
    kivra.SdkMgr.checkComments(text, type, ({ result, msg = '' }) => {
      // nobody waits for it any more
      if (this.pending !== check || !this.isValid) return;
      this.pending = undefined;
      if (!result) {
        refuse(msg);
        return;
      }
      this.clear();
      send();
    });
  }
}

register(writing_bar);
