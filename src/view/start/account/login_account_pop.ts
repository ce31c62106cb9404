/*
 * Takes an account and hands it to the login manager in one of two ways. Without `OpenRealName` a
 * non-empty account is stored there and the view closes. With it, account and password are checked
 * here, then sent, and the reply decides: an adult goes on, a minor just while there is time left
 * to play. What goes wrong on that second way is told in the real name popup, and the view stays
 * open for another try.
 */
import { ADULT, type RealNameReply } from '../../../../content/schema/login';
import { type Edit, type Label, type Node, register } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { getRealNameTime, getRealNameTipsData } from '../../../helpers/play_time';
import { SHORT } from '../../../kit/text';
import { view_base } from '../../view_base';

const TEXTS = { button: 37001, tips: 37037, adviceTitle: 37010, advice: 37003, noAccount: 37009 };
/**
 * Text ids, one for each way in which the input can be turned down before a request is made.
 */
const FAULTS = { nothing: 37004, noAccount: 37005, badAccount: 37006, noPassword: 37007, badPassword: 37008 };
/** Places among the texts that the host page supplies. */
const LIMITS = { threeHours: 20, otherHours: 21, comeBack: 24 };
const THREE_HOURS = 3;
/** So many that nobody meets somebody else's. */
const MADE_UP_ACCOUNTS = 1_000_000_000;
/**
 * The empty string matches as well, so the length has to be tested apart.
 */
const LETTERS = /^[A-Za-z0-9]*$/;

/** Asks for an account where no platform brings one; with `OpenRealName` also for its password. */
export class login_account_pop extends view_base {
  editAccount!: Edit;
  editPassword!: Edit;
  /** What only a sign-in with a password needs. */
  ndRegister!: Node;
  ndFrame!: Node;
  ndCloseBtn!: Node;
  txtButton!: Label;
  txtTips!: Label;
  txtTipsTitle!: Label;
  txtTips2!: Label;
  /** Characters that an account and a password must have. */
  numMinLen = 6;

  override initWidget(): void {
    // nothing goes on without an account
    this.ndCloseBtn.active = false;
    // The texts may arrive after the view has been closed, hence the test of `isValid`.
    kivra.ResMgr.initLoginConfig(() => this.isValid && this.showTexts());
  }

  override start(): void {
    const { editAccount, editPassword, ndRegister } = this;
    const last = globalThis.OpenRealName ? editPassword : editAccount;
    // Return in the last field that shows does the same as the login button.
    last.node.on('editing-return', this.didClickLoginBtn, this);
    if (globalThis.OpenRealName) return;
    ndRegister.active = false;
    // The frame gives up the height of the block that was just hidden, which the prefab sets to
    // 176.
    this.ndFrame.height -= ndRegister.height;
    // A saved account comes first; otherwise a whole number from 0 to 999,999,999 is filled in,
    // which the player may overwrite.
    editAccount.string = String(kivra.LoginMgr.savedAccount || Math.floor(Math.random() * MADE_UP_ACCOUNTS));
  }

  private showTexts(): void {
    const texts: [Label, number][] = [
      [this.txtButton, TEXTS.button],
      [this.txtTips, TEXTS.tips],
      [this.txtTipsTitle, TEXTS.adviceTitle],
      [this.txtTips2, TEXTS.advice],
    ];
    // A text that the table lacks leaves the label as the prefab wrote it.
    for (const [label, id] of texts) label.string = getErrTxt(id) || label.string;
  }

  didClickLoginBtn(): void {
    const account = this.editAccount.string;
    if (globalThis.OpenRealName) {
      this.signIn(account, this.editPassword.string);
    } else if (account) {
      // No length or pattern is asked for here: `12345` would fail `faultIn` but is taken on this
      // way.
      kivra.LoginMgr.account = account;
      this.close();
    } else {
      // floating tips would be hidden behind this view
      this.txtTips.string = getErrTxt(TEXTS.noAccount) ?? '';
      this.txtTips.node.color = SHORT;
    }
  }

  clickRegister(): void {
    this.close();
    kivra.ViewMgr.showUI('login_register_pop');
  }

  private signIn(account: string, password: string): void {
    const fault = this.faultIn(account, password);
    // Input with a fault costs no request; the player just reads what is wrong.
    if (fault) this.tell(getErrTxt(fault));
    else kivra.LoginMgr.requestRealNameRegister({ account, password, callfunc: reply => this.checkReply(reply) });
  }

  /**
   * The first fault found is the one told, so the order counts: `abc12` without a password gives
   * 37006 for the short account, not 37007 for the missing password. Undefined means that both may
   * be sent.
   */
  private faultIn(account: string, password: string): number | undefined {
    const isProper = (text: string) => text.length >= this.numMinLen && LETTERS.test(text);
    if (!account && !password) return FAULTS.nothing;
    if (!account) return FAULTS.noAccount;
    if (!isProper(account)) return FAULTS.badAccount;
    if (!password) return FAULTS.noPassword;
    if (!isProper(password)) return FAULTS.badPassword;
    return undefined;
  }

  /** Whether the login may go on. */
  private checkReply({ result, msg, data }: RealNameReply): boolean {
    if (!result) this.tell(msg);
    // A missing age counts as 0 and so as a minor. `mayMinorPlay` also puts up a message, so it
    // must run last, and just for minors whose sign-in succeeded.
    const welcome = !!result && ((data?.old ?? 0) >= ADULT || this.mayMinorPlay());
    if (welcome) this.close();
    return welcome;
  }

  /**
   * Answers whether a minor may go on and tells the reason: with time left, how long it lasts;
   * with none, which limit is reached and when to come back.
   */
  private mayMinorPlay(): boolean {
    if (!kivra.TimeMgr._checkGameTimeLimit()) return false;
    if (GameLimit && GameLimit.GameTime > 0) {
      this.tell(getRealNameTime());
      return true;
    }
    const text = (place: number) => globalThis.RealNameTips?.[place] ?? '';
    // Without a `GameLimit` this picks the text at place 21, and the minor is turned away.
    const played = GameLimit?.TimeLength === THREE_HOURS ? LIMITS.threeHours : LIMITS.otherHours;
    this.tell(text(played) + text(LIMITS.comeBack));
    return false;
  }

  private tell(str: string | undefined): void {
    // `str` stands last so that it wins over a `str` among the common settings.
    kivra.ViewMgr.showRealNamePop({ ...getRealNameTipsData(), str });
  }
}

register(login_account_pop);
