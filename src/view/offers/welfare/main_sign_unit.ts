/*
 * Fills one day of the month from its entry and turns a press on it into a request. `initData`
 * keeps the entry and derives the look from `status` and from `signList`, which both opens the
 * button and is what gets sent. `didClick` reads the kept entry: today is sent at once, while a
 * missed day goes through a question about its price first.
 */
import { CURRENCY, SETTING } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { Button, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { canAfford } from '../../../helpers/things/prices';
import { PALE, REWARD_FRAMES } from '../../../kit/offers/reward_row';
import type { item_cell } from '../../../kit/things/item_cell';
import type { SignDay } from '../../../mgrs/data/active/welfare_pages';
import { setting } from '../../../tables/setting';

/**
 * Values of `status`, which also serve as the index into `REWARD_FRAMES`.
 */
const [MISSED, TODAY, SIGNED] = [0, 1, 2];
const TEXTS = { sign: 1002093, makeUp: 1002095, ask: 1001517, sure: 1002096, cancel: 1002029 };

/** A day of the month with its reward. */
export class main_sign_unit extends BaseComponent {
  spFrame!: Sprite;
  btnDay!: Button;
  lbDay!: Label;
  lbState!: Label;
  cell!: item_cell;
  ndGet!: Node;
  ndSigned!: Node;
  color = '#b92d24';
  color2 = '#1c7a8c';
  private day: SignDay | undefined;

  initData(_index: number, entry: SignDay): void {
    this.day = entry;
    const { day, status, signList, reward = [] } = entry;
    // A missed day can be made up only while its entry brings something to send; with an empty
    // list it is lost and the button stays closed.
    const canMakeUp = status === MISSED && signList.length > 0;
    this.lbDay.string = String(day);
    this.cell.setItem(reward[0]);
    this.spFrame.spriteFrame = frameByName(REWARD_FRAMES[status]);
    this.ndGet.active = status === TODAY;
    this.ndSigned.active = status === SIGNED;
    this.cell.node.opacity = status === SIGNED ? PALE : OPAQUE;
    this.lbState.string = status === TODAY ? i18n(TEXTS.sign) : canMakeUp ? i18n(TEXTS.makeUp) : '';
    this.lbState.node.color = canMakeUp ? this.color2 : this.color;
    this.btnDay.interactable = signList.length > 0;
    // a day that is still to be signed is touched as a whole
    this.cell.node.getComponent(Button)!.enabled = status !== TODAY && !canMakeUp;
  }

  didClick(): void {
    const { status, signList = [] } = this.day ?? {};
    // A signed day may still bring a list. It passes here, but matches neither branch below, so
    // nothing is sent twice.
    if (!signList.length) return;
    if (status === TODAY) sign(signList);
    else if (status === MISSED) askToMakeUp(signList);
  }
}

const sign = (signList: number[]) => kivra.Net.request(Proto_MAP.Activity.MsgSignRwdReq, { signList });

function askToMakeUp(signList: number[]): void {
  // One number serves both the question and the check, so the price named is the price tested.
  const count = Number(setting(SETTING.makeUpPrice, ['0'])[0]);
  kivra.ViewMgr.showAlert({
    describe: i18n(TEXTS.ask, count),
    sureText: i18n(TEXTS.sure),
    cancelText: i18n(TEXTS.cancel),
    // Gold is counted at the moment of consent, not when the question opens, so what was spent or
    // won meanwhile matters. With too little, no request goes out.
    sureCallback: () => {
      if (canAfford([{ id: CURRENCY.gold, count }])) sign(signList);
    },
  });
}

register(main_sign_unit);
