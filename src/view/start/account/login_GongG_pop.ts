/*
 * Shows the title of the first suitable notice at once and asks the login manager for its text,
 * which appears when the reply comes. With no suitable notice the popup keeps the title of its
 * prefab and stays without text.
 */
import type { NoticeEntry, NoticeReply } from '../../../../content/schema/login';
import { type Label, type RichText, register } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { view_base } from '../../view_base';

const HINT = 37017;
/** Kind of notices that are advice for playing and belong elsewhere. */
const ADVICE = 4;

/** The newest notice, before the login. */
export class login_GongG_pop extends view_base {
  txtTitle!: Label;
  txtTips!: Label;
  rtNotice!: RichText;

  override initData(list: readonly NoticeEntry[] = []): void {
    const notice = list.find(each => each.type !== ADVICE);
    if (!notice) return;
    this.txtTitle.string = notice.title;
    kivra.LoginMgr.requestNotice(notice.id, (reply: NoticeReply) => {
      // The reply may be one notice or a list, of which the first counts.
      const text = (Array.isArray(reply) ? reply[0] : reply)?.notice;
      // The popup may have been closed while the request was under way, and its label must not be
      // touched then.
      if (!text || !this.isValid) return;
      this.rtNotice.string = text;
      this.rtNotice.node.active = true;
    });
  }

  override initWidget(): void {
    // Without a text under this id the hint from the prefab stays.
    this.txtTips.string = getErrTxt(HINT) || this.txtTips.string;
  }
}

register(login_GongG_pop);
