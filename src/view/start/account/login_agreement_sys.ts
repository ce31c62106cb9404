/*
 * Shows titled texts from a set of named entries, split into one unit for each line. The data must
 * be set before `initWidget`, which reads its `type`: 1 asks for an answer and may offer further
 * texts, 2 shows the text about ages, and anything else waits for `setContent`. Changing the text
 * replaces the title and lines in place. An answer closes the view first and then runs the
 * caller's callback.
 */
import {
  type Align,
  cloneNode,
  type Label,
  type Node,
  type Prefab,
  RichText,
  register,
  type Scroll,
} from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { nativeBridge } from '../../../lib/host';
import type { AgreementEntry, AgreementReply } from '../../../mgrs/sdk/agreement';
import { view_base } from '../../view_base';
import { login_agreement_unit } from './login_agreement_unit';

type Text = Pick<AgreementEntry, 'title' | 'content'>;

/** Which buttons show. */
interface Buttons {
  /**
   * Also decides whether a tap beside the popup closes it.
   */
  isClose: boolean;
  /** To accept or refuse. */
  isBotBtn: boolean;
  /** To read further texts. */
  isContentBtn: boolean;
}

const TEXTS = { sure: 37060, cancel: 37061 };
const AGREEMENT = 'explain';
const AGES = 'age';
/**
 * `show` is a text, and '0' is truthy as a text, so it needs a test of its own.
 */
const HIDDEN = '0';
/**
 * The order counts: a text with '\r\n' also contains '\n', and splitting at that would leave a
 * '\r' at the end of the lines.
 */
const LINE_ENDS = ['\r\n', '\n', '\r'];
/** Room that the text leaves below itself, for what shows there. */
const MARGIN = 50;
const ANSWERS = 108;
const FURTHER_TEXTS = 84;

/** The agreement that a player must accept, or any other text of its kind. */
export class login_agreement_sys extends view_base {
  txtTitle!: Label;
  txtSure!: Label;
  txtCancel!: Label;
  ndCloseBtn!: Node;
  /** Accept and refuse. */
  ndBotBtn!: Node;
  ndContentBtn!: Node;
  /** Leads to a further text; copied for each of them. */
  btnContent!: Node;
  btnBack!: Node;
  vwText!: Scroll;
  ndLines!: Node;
  textWidget!: Align;
  unit!: Prefab<login_agreement_unit>;

  private data: AgreementReply | undefined;

  override initData(data?: AgreementReply): void {
    this.setData(data);
  }

  /**
   * Just keeps the data; a text that already shows stays until another entry is opened.
   */
  setData(data?: AgreementReply): void {
    this.data = data;
  }

  override initWidget(): void {
    this.txtSure.string = getErrTxt(TEXTS.sure) || this.txtSure.string;
    this.txtCancel.string = getErrTxt(TEXTS.cancel) || this.txtCancel.string;
    const { type } = this.data ?? {};
    if (type === 1) {
      const hasFurther = this.makeContentButtons();
      this.showButtons({ isClose: false, isBotBtn: true, isContentBtn: hasFurther });
      this.showEntry(AGREEMENT);
    } else {
      this.showButtons({ isClose: true, isBotBtn: false, isContentBtn: false });
      if (type === 2) this.showEntry(AGES);
    }
  }

  /** Shows a single text. */
  setContent(content: Text & Buttons): void {
    // The buttons come first since they settle how much room the text has.
    this.showButtons(content);
    this.showText(content);
  }

  private makeContentButtons(): boolean {
    // An entry gets a link if it has a caption and is not hidden. The agreement itself can stay
    // out of the row by having an empty caption.
    const entries = Object.entries(this.data?.notice ?? {}).filter(
      ([, entry]) => entry?.button && entry.show && entry.show !== HIDDEN,
    );
    entries.forEach(([key, entry], i) => {
      // The first entry takes the button from the prefab; each later one gets a copy, which must
      // then be added to the row.
      const node = i ? cloneNode(this.btnContent) : this.btnContent;
      (node.getComponentsInChildren(RichText)[0] as RichText).string = `<u>${entry?.button}</u>`;
      if (i) this.ndContentBtn.addChild(node);
      node.on('click', () => this.onClickExplain(key), this);
    });
    // Without links the caller hides the row, and the text gets its room.
    return entries.length > 0;
  }

  private showButtons({ isClose, isBotBtn, isContentBtn }: Buttons): void {
    this.ndCloseBtn.active = isClose;
    this.ndBotBtn.active = isBotBtn;
    this.ndContentBtn.active = isContentBtn;
    this.btnBack.active = false;
    // With both answers and links the text ends at 50 + 108 + 84 = 242, with answers alone at 158,
    // and with neither at 50.
    this.textWidget.bottom = MARGIN + (isBotBtn ? ANSWERS : 0) + (isContentBtn ? FURTHER_TEXTS : 0);
    // Puts the new lower edge into effect.
    this.textWidget.arrange();
  }

  private showEntry(key: string): void {
    // A key without an entry leaves the present text standing.
    const entry = this.data?.notice?.[key];
    if (entry) this.showText(entry);
  }

  private showText({ title, content }: Text): void {
    this.txtTitle.string = title;
    // The lines of the previous text must go first, or the new ones would be added below them.
    this.ndLines.destroyAllChildren();
    const end = LINE_ENDS.find(each => content.includes(each)) ?? '\n';
    // Splitting an empty text would give one empty line, so that case makes no lines at all.
    const lines = content ? content.split(end) : [];
    lines.forEach((line, index) => {
      const node = this.unit.instantiate();
      node.getComponent(login_agreement_unit)?.initData(index, line);
      this.ndLines.addChild(node);
    });
    // A new text starts at its top, wherever the last one had been scrolled to.
    this.vwText.scrollToTop();
  }

  /**
   * The way back takes the place of the links while a further text shows; `onClickBack` swaps them
   * again.
   */
  onClickExplain(key: string): void {
    this.ndContentBtn.active = false;
    this.btnBack.active = true;
    this.showEntry(key);
  }

  onClickBack(): void {
    this.ndContentBtn.active = true;
    this.btnBack.active = false;
    this.showEntry(AGREEMENT);
  }

  onClickSure(): void {
    this.close();
    this.data?.sureCall?.();
  }

  onClickCancel(): void {
    this.close();
    this.data?.cancelCall?.();
    // Inside a native host a refusal also calls its `end` method, after the caller has been told.
    if (nativeBridge()) kivra.SdkMgr.callNativeMethod('end');
  }

  /** Who has to answer cannot tap it away. */
  override touchMask(): void {
    // The close button serves as the flag: it is hidden while an answer is due.
    if (this.ndCloseBtn.active) this.close();
  }
}

register(login_agreement_sys);
