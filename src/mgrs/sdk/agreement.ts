import { getServTime } from '../../helpers/time';
import { nativeBridge } from '../../lib/host';
import { recall, remember } from '../../lib/storage';
import { offerLogin, vornLogin } from './platform_login';

/** One text that the login server offers: the agreement, the age rating or another one. */
export interface AgreementEntry {
  title: string;
  content: string;
  /** Word on its button. */
  button: string;
  /** "0" leaves it out of the agreement's own buttons. */
  show: string;
  /** "0" leaves it out of the login screen; the age rating's entry has the age here. */
  open: string;
  icon: string;
}

/** What the login server says about its agreement; also what the agreement's view opens with. */
export interface AgreementReply {
  result?: unknown;
  /** It must be accepted before the login. */
  cmopen?: unknown;
  notice?: Record<string, AgreementEntry | undefined>;
  /** 1 the agreement to accept, 2 the age rating. */
  type?: number;
  sureCall?: () => void;
  cancelCall?: () => void;
}

const ACCEPTED = 'agreement';
const TO_ACCEPT = 1;
const OFF = '0';
/** The age button keeps its plain picture. */
const PLAIN = '1';
const VIEW = 'login_agreement_sys';
/** No login has this number. */
const NEVER = -1;

/** Nobody is asked for an account before they have accepted what there is to accept. */
export class AgreementGate {
  /** The login server has nothing that must be accepted, or cannot be asked. */
  private isOpen = false;
  /** The login in which the agreement was last shown: a full reset closes its view. */
  private shownIn: number | undefined;

  /** Called until there is an account. Starts the platform's login as soon as nothing stands in its way. */
  poll(): void {
    if (this.isOpen || isAccepted()) vornLogin();
    else if (this.shownIn !== undefined && this.shownIn !== kivra.Game.loginGeneration) this.show();
    if (!IsShowAgreement) this.ask();
  }

  private ask(): void {
    globalThis.IsShowAgreement = true;
    const channel = nativeBridge() ? kivra.SdkMgr.callNativeMethod('getSdkChannel') : '';
    kivra.Http.getJson<AgreementReply>({
      url: HOST,
      param: { module: 'Notice', func: 'getbejoqnNotice', gid: Gid || 0, id: channel, v: getServTime() },
      succ: reply => this.answered(reply),
      fail: () => {
        this.isOpen = true;
      },
    });
  }

  private answered(reply: AgreementReply): void {
    if (!globalThis.AgreementJson) dressLoginScreen(reply);
    globalThis.AgreementJson = reply;
    this.isOpen = !reply.result || !reply.cmopen;
    if (!this.isOpen && !isAccepted()) this.show();
  }

  private show(): void {
    this.shownIn = kivra.Game.loginGeneration;
    const sureCall = () => {
      globalThis.IsAgreement = true;
      remember(ACCEPTED, true);
      vornLogin();
    };
    const agreement = { ...globalThis.AgreementJson, type: TO_ACCEPT, sureCall, cancelCall: offerLogin };
    kivra.ViewMgr.showUI(VIEW, null, 0, agreement);
    kivra.ViewMgr.ifFailed(VIEW, () => {
      this.shownIn = NEVER;
    });
  }
}

function isAccepted(): boolean {
  globalThis.IsAgreement ||= recall(ACCEPTED) === true;
  return IsAgreement || !!globalThis.CloseAgreement;
}

/** The age rating and the texts that can be read before playing get their buttons. */
function dressLoginScreen({ result, cmopen, notice: { age, ...texts } = {} }: AgreementReply): void {
  const screen = kivra.Game._loginJs;
  if (screen.ndBtnAgreement) {
    const isRated = !!result && !!cmopen && !!age && age.open !== OFF;
    screen.ndBtnAgreement.active = isRated;
    if (isRated && age.open !== PLAIN) screen.setAgeTips(age.open);
  }
  for (const entry of Object.values(texts)) {
    if (!entry || entry.open === OFF || !(entry.button?.length > 1)) continue;
    screen.addStrBtn({ icon: entry.icon, name: entry.button, click: () => showText(entry) });
  }
}

function showText({ title, content }: AgreementEntry): void {
  const text = { title, content, isClose: true, isBotBtn: false, isContentBtn: false };
  kivra.ViewMgr.showWith(VIEW, view => view.setContent(text));
}
