import { SETTING } from '../../../../content/names';
import { type Edit, register } from '../../../engine';
import { MoneyId } from '../../../global/currency';
import { RoleNameLength } from '../../../global/limits';
import { i18n } from '../../../helpers/i18n';
import { refuse } from '../../../helpers/tell';
import { nameCheck } from '../../../helpers/texts/text';
import { itemEnough, showIsBoolHighItem } from '../../../helpers/things/prices';
import type { cost_line } from '../../../kit/things/cost_line';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

const TEXT = { hint: 1001896, tooPoor: 1001074, rename: 1003054 };

/** Gives the role another name, for a price. Whatever else is named extends it. */
export class common_changename_pop extends view_base {
  editName!: Edit;
  cost!: cost_line;
  _costId = 0;
  _costCount = 0;

  override initData(): void {
    this._setData();
  }

  override start(): void {
    this.editName.maxLength = RoleNameLength.MAX;
  }

  /** `price`: its row of `configvalue`. */
  _setData(price: number = SETTING.renamePrice): void {
    const [currency, count] = setting(price, ['', '0']);
    this._costId = MoneyId[currency] ?? 0;
    this._costCount = Number(count);
    this.editName.placeholder = i18n(TEXT.hint);
    this.cost.setCosts(this.price);
  }

  private get price(): { id: number; count: number }[] {
    return this._costId && this._costCount ? [{ id: this._costId, count: this._costCount }] : [];
  }

  clickSure(): void {
    const { result, msg } = nameCheck(this.editName.string);
    const isRich = this.price.every(cost => itemEnough(cost));
    if (!result) refuse(msg);
    else if (!isRich) refuse(TEXT.tooPoor);
    else this._requestChange();
  }

  _requestChange(): void {
    const name = this.editName.string;
    const rename = () => {
      kivra.Net.request(Proto_MAP.Role.MsgChangeNameReq, { name });
      this.close();
    };
    showIsBoolHighItem(this.price, rename, TEXT.rename);
  }
}

register(common_changename_pop);
