import type { ButtonrwdRow } from '../../../../content/tables/main/guide.rows';
import type { NetSprite } from '../../../core/pictures/netsprite';
import { cloneNode, forever, type Label, type Node, rotateBy } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

const SECONDS = 5;
const NEW_FUNCTIONS = 1;

/** Celebrates something that has opened, asks for its gift, and lets its icon fly off when it closes. */
export abstract class opening_pop extends view_base {
  ndGlow!: Node;
  /** What flies to the button afterwards. */
  ndFly!: Node;
  spIcon!: NetSprite;
  txtName!: Label;
  /** Says what it is good for. */
  txtText!: Label;

  /** How large the icon is at the end of its flight. */
  protected abstract readonly endScale: number;
  /** All that is still to be celebrated; the first is this one's. */
  private waiting: number[] = [];
  private row: ButtonrwdRow | undefined;

  /** What asks for the gift. */
  protected abstract giftOf(row: ButtonrwdRow): number;

  override initData(waiting: number[]): void {
    this.waiting = waiting;
  }

  override initWidget(): void {
    this.ndGlow.runAction(forever(rotateBy(SECONDS, 360)));
    this.setDownTime(SECONDS);
    const row = Config('buttonrwd')?.[this.waiting.shift() ?? 0];
    if (!row) return;
    this.row = row;
    this.txtName.string = row.name ?? '';
    this.spIcon.iconid = row.icon ?? '';
    this.ndFly.active = !!row.icon;
    this.txtText.string = row.text ?? '';
    if (row.reward) kivra.Net.request(Proto_MAP.OpenFunction.MsgGetRewardReq, { id: this.giftOf(row) });
    if (row.tag) kivra.SdkMgr.reportFuncOpen(Number(row.tag));
  }

  override timeEnd(): void {
    this.close();
  }

  override onDestroy(): void {
    super.onDestroy();
    const { row } = this;
    const main = kivra.ViewMgr.getUIJsByName('main_sys');
    const driver = main?.getMgrNodeJS(NEW_FUNCTIONS);
    if (row && driver) driver.showNextFunc(row.id, cloneNode(row.icon ? this.ndFly : this.txtName.node), this.endScale);
  }
}
