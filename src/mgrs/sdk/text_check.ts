import { getServTime } from '../../helpers/time';
import { lang } from '../../tables/lang_cn';
import { hostPage } from './host_page';

/** Whether a text may be used, and if not, what to tell the player. */
export interface Verdict {
  result?: unknown;
  msg?: string;
}

type Done = (verdict: Verdict) => void;

/** The declaration of a legion is no text of a role's own. */
const DECLARATION = 6;
/** Before the texts of the game have come. */
const UNANSWERED = '网络错误, 请重试';
const DIGITS = /^\d*$/;
const MARKS = /[\s!-/:-@[-`{-~，。“”‘’¥？（）；：、！]/g;

/** Lets pass what cannot offend: faces, numbers and marks. The rest is looked at without its marks. */
export function checkComments(text: string, type: number, done: Done): void {
  const words = text.replace(MARKS, '');
  if (globalThis.CloseCheckComments || text.startsWith('#') || DIGITS.test(words)) done({ result: true });
  else checkBlockWord(words, type, done);
}

export function checkBlockWord(text: string, type: number, done: Done): void {
  const page = hostPage();
  if (page.checkBlockWord) {
    page.checkBlockWord(text, type, done);
    return;
  }
  const { Http, Game } = kivra;
  const address = Http.addParamWithData(HOST, {
    module: 'Notice',
    func: 'checkBlockWord',
    platform: PLANTFORM,
    roleid: type === DECLARATION ? undefined : RoleId,
    word: text,
    v: getServTime(),
  });
  const answer = Game.thisLogin(done);
  // who waits for the verdict must not wait for ever
  const failed = () => answer({ result: false, msg: lang.TxtNetErrorTips || UNANSWERED });
  Http.sendGetRequest(address, answer, undefined, 0, failed);
}
