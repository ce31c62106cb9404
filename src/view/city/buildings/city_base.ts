/*
 * Keeps the price, the button and the countdown of one building in step with its level.
 * _readBuilding loads level, price and time for _buildId and paints them; update then counts the
 * time down, and a change of the role repaints the price. A click passes several tests and an
 * alert before the request goes out.
 */
import { CURRENCY, SETTING } from '../../../../content/names';
import type { MaincityRow } from '../../../../content/tables/city/city.rows';
import type { Label, Node } from '../../../engine';
import { getBuildDataById, isBuildUpLv } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getColorCfg, getLvName } from '../../../helpers/texts/colors';
import { costText } from '../../../helpers/texts/numbers';
import { getCountDownByTimeStamp, getStringBySecond, getTimeDownStrAtSecond } from '../../../helpers/time';
import { SHORT } from '../../../kit/text';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { rowWith } from '../../../tables/row_with';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';

/**
 * The buildid of the hall, whose level limits that of other buildings.
 */
const HALL = 1;
const TEXT = { tooPoor: 1001078, hallTooLow: 1001455, levelTooLow: 1002167, sure: 1001428 };

/** The base of views that raise their building: its price, the button and the time left. */
export abstract class city_base extends view_base {
  /** Gives way to the time left. */
  ndGoods!: Node;
  /**
   * May be missing in a view; _updateGoods then skips it.
   */
  txtItemName: Label | undefined;
  txtGoodsNum!: Label;
  txtUpTime!: Label;
  txtBtnName!: Label;
  /** Takes the place of all that once the building cannot be raised any more. */
  ndTop!: Node;
  /** Colours of the price, rows of `color`. */
  normalCol = 0;
  enoughNotCol = 0;

  _buildId = 0;
  _buildLv = 1;
  /** Seconds. */
  _cityCd = 0;
  _cosumeCount = 0;
  _isEnough = false;
  /** Seconds left of an upgrade. */
  _actEndTime: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this.addStateLister(() => this._updateGoods(), 'MsgRoleAttrUpdate');
  }

  /** How far the building has come, and what it would be with one level more. */
  protected _readBuilding(): { now: MaincityRow | undefined; next: MaincityRow | undefined } {
    // Reads by _buildId, which must be set before. A building the player does not have counts as
    // level 1 with no upgrade running.
    const building = getBuildDataById(this._buildId);
    this._buildLv = building ? building.lv : 1;
    this._actEndTime = building ? getCountDownByTimeStamp(building.lvExpire) : 0;
    const now = this.rowAt(this._buildLv);
    this._cityCd = now?.lvcd ?? 0;
    this._cosumeCount = now?.consume ?? 0;
    // Has to follow the lines above, since it compares the support with the price just read.
    this._updateGoods();
    this.showTime();
    const next = this.rowAt(this._buildLv + 1);
    this.ndTop.active = !next;
    return { now, next };
  }

  private rowAt(level: number, building = this._buildId): MaincityRow | undefined {
    return rowWith('maincity', { buildid: building, lv: level });
  }

  _updateGoods(): void {
    const { txtGoodsNum, txtItemName, _cosumeCount, normalCol, enoughNotCol } = this;
    const { support = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    this._isEnough = support >= _cosumeCount;
    txtGoodsNum.string = costText(_cosumeCount, support);
    // A normalCol of 0 means that the view has no colours of its own: the one from the setting, or
    // SHORT, is used.
    if (normalCol) getColorCfg(txtGoodsNum, this._isEnough ? normalCol : enoughNotCol);
    else txtGoodsNum.node.color = this._isEnough ? `#${setting(SETTING.enoughColor, '')}` : SHORT;
    if (txtItemName) txtItemName.string = `${Config('item')?.[CURRENCY.support]?.name ?? ''}:`;
  }

  // ---- the upgrade

  didClickUpLv(): void {
    if (!this._isEnough) {
      tell(TEXT.tooPoor);
      return;
    }
    // Anything but a strict false ends the click here, before the tests of level.
    if (isBuildUpLv() !== false) return;
    if (this._isMainLvLimit()) {
      tell(TEXT.hallTooLow, this.hallNeeded);
      return;
    }
    const level = this._roleLvLimit();
    if (level) {
      tell(TEXT.levelTooLow, getLvName(level));
      return;
    }
    const time = getTimeDownStrAtSecond(this._cityCd, true, true);
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.sure, this._cosumeCount, time),
      sureCallback: () => this._sureBack(),
    });
  }

  _isMainLvLimit(): boolean {
    const hall = getBuildDataById(HALL);
    // The row of the present level holds the condition for leaving it. If it is 5 and the hall has
    // level 4, the upgrade is held back; a missing hall counts as level 1.
    return (hall ? hall.lv : 1) < (this.rowAt(this._buildLv)?.condition ?? 0);
  }

  /** Levels of the hall are known by their titles. */
  private get hallNeeded(): string {
    // Two lookups: the building's row gives the level of the hall, and the hall's row for that
    // level gives the title.
    return this.rowAt(this.rowAt(this._buildLv)?.condition ?? 0, HALL)?.titlename ?? '';
  }

  _roleLvLimit(): number | false {
    const { lv = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    const { rolelv = 0 } = this.rowAt(this._buildLv) ?? {};
    // Gives the level needed, or false if it is reached: with 30 needed, level 20 gives 30 and
    // level 30 gives false. The caller can use the result as test and as text.
    return lv < rolelv && rolelv;
  }

  _sureBack(): void {
    kivra.Net.request(Proto_MAP.MainCity.MsgBuildLvUpReq, { buildId: this._buildId });
  }

  // ---- the time left

  override update(dt: number): void {
    super.update(dt);
    // No upgrade is running, so there is nothing to count or repaint.
    if (this._actEndTime === undefined) return;
    this._actEndTime -= dt;
    this.showTime();
  }

  private showTime(): void {
    // The price shows when no time is left, so price and countdown exclude each other.
    const left = this._actEndTime ?? 0;
    const isBusy = left > 0;
    this.ndGoods.active = !isBusy;
    this.txtUpTime.string = getStringBySecond(left) || '';
    this.txtBtnName.string = isBusy ? lang.UPNOW : lang.BTNNAMEUP;
    // Ends the counting: with 0.5 seconds left and a step of 0.6 the value is -0.1, the price
    // returns, and update rests until _readBuilding sets a new time.
    if (!isBusy) this._actEndTime = undefined;
  }
}
