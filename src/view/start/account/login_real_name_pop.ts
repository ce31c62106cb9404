/*
 * Fills a popup from one object of options and runs the caller's callback when its button is
 * clicked. A missing or empty title or caption keeps the one from the prefab, while a missing text
 * empties the notice.
 */
import { type Label, type Node, type RichText, register } from '../../../engine';
import { view_base } from '../../view_base';

interface NoticeData {
  title?: string;
  str?: string;
  surename?: string;
  /**
   * This button and the closing one show unless they are expressly set to false.
   */
  showsure?: boolean;
  showclose?: boolean;
  surecall?: () => void;
}

/** A notice about real names and the limits for minors. */
export class login_real_name_pop extends view_base {
  txtTitle!: Label;
  rtNotice!: RichText;
  txtSure!: Label;
  ndSure!: Node;
  ndCloseBtn!: Node;
  private sure: (() => void) | undefined;

  override initData({ title, str, surename, showsure = true, showclose = true, surecall }: NoticeData = {}): void {
    this.txtTitle.string = title || this.txtTitle.string;
    this.rtNotice.string = str ?? '';
    this.txtSure.string = surename || this.txtSure.string;
    this.ndSure.active = showsure;
    this.ndCloseBtn.active = showclose;
    this.sure = surecall;
  }

  didClickSure(): void {
    // Closing comes first, so an error in the callback cannot keep the popup open.
    this.close();
    this.sure?.();
  }
}

register(login_real_name_pop);
