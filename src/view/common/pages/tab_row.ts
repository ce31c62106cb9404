import { setting } from '../../../tables/setting';
import { bindBadge, TabLook } from './tab_look';

/** What a row of `configvalue` says of tabs: "type:name" of each. */
export const tabsIn = (row: number) =>
  setting(row, []).map(text => {
    const [type, name] = text.split(':');
    return { type: Number(type), name };
  });

/** What a strip gives each of its tabs. Owners add fields of their own and read them back from the row. */
export interface TabData {
  name: string;
  /** Function button: the key of the red point. */
  btnId?: number;
  clickBack(row: TabRow, isAuto: boolean): void;
  /** Chosen as soon as it is there, once. */
  clickNow?: boolean;
  width?: number;
  /** Seconds in which no tab anywhere answers after a click on this one. */
  btnCd?: number;
}

/** A tab of a strip: a row of a list, or on its own. What a click does differs. */
export abstract class TabRow extends TabLook {
  btnData!: TabData;

  abstract didClickThisBtn(event?: unknown, isAuto?: unknown): void;

  initData(index: number, data: TabData): void {
    this.takePlace(index);
    this.setData(data);
  }

  /** The callback of a tab that is chosen at once comes before the new texts. */
  setData(data: TabData): void {
    this.btnData = data;
    if (data.clickNow) {
      data.clickNow = false;
      this.didClickThisBtn(undefined, true);
    }
    bindBadge(this.redPoint, data.btnId);
    this.setName(data.name);
    this.setWidth(data.width);
  }

  /** Tells the owner, unless tabs are cooling down from the last click; that does not hold up the first choice. */
  protected callBack(isAuto: unknown): boolean {
    const { btnData } = this;
    if (isAuto !== true) {
      if (BtnToCd) return false;
      globalThis.BtnToCd = btnData.btnCd ?? 0;
    }
    btnData.clickBack(this, isAuto === true);
    return true;
  }
}
