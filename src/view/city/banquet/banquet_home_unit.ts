/*
 * Fills a row of the banquet list and reports a click on it to the view, passing itself so that
 * the view can read `banData` and later put out the light. An entry marked `clickNow` makes the
 * row click itself at the end of `setData`. The remaining time is written anew on each update, so
 * `banData` has to be set before the first one.
 */
import type { Banquet } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { isJoined, SMALL, timeLeft, titleOf } from './banquet_texts';

const PRESTIGE = 1002361;

interface BanquetEntry {
  banData: Banquet.Banquet;
  /** Chosen as soon as it is there, once. */
  clickNow?: boolean;
  /**
   * Gets the row itself, with `banData` already set.
   */
  clickBack(row: banquet_home_unit): void;
}

/** A banquet of the list. */
export class banquet_home_unit extends BaseComponent {
  ndNormalBan!: Node;
  ndHighBan!: Node;
  ndHaveEnter!: Node;
  ndLight!: Node;
  txtBanquetName!: Label;
  txtLeftTime!: Label;
  /** What a visit brings. */
  txtGain!: Label;
  /** Of the name at the player's own banquet, and at all others. */
  myColor = '#fcdd0e';
  normalColor = '#ffffff';
  banData!: Banquet.Banquet;
  private clickBack!: BanquetEntry['clickBack'];

  initData(_index: number, entry: BanquetEntry): void {
    this.setData(entry);
  }

  setData(entry: BanquetEntry): void {
    const { banData, clickNow, clickBack } = entry;
    this.banData = banData;
    this.clickBack = clickBack;
    this.txtBanquetName.string = titleOf(banData);
    this.txtBanquetName.node.color = banData.roleId === RoleId ? this.myColor : this.normalColor;
    this.ndNormalBan.active = banData.type === SMALL;
    this.ndHighBan.active = banData.type !== SMALL;
    this.ndHaveEnter.active = isJoined(banData);
    // The `get` column is the guest's gain; the host's comes from `rewards` in `banquet_offer`. A
    // missing row or empty gain shows as 0.
    this.txtGain.string = i18n(
      PRESTIGE,
      getItemDataAtStr(Config('banquet')?.[banData.type]?.get, false)[0]?.count ?? 0,
    );
    // Must come before the click below, which turns the light on again.
    this.setLight(false);
    this.showTime();
    // Written into the entry itself, so that showing the same entry again doesn't open the banquet
    // a second time. `clickNow` was read before, so the click still happens now.
    entry.clickNow = false;
    if (clickNow) this.didClickThis();
  }

  override update(dt: number): void {
    super.update(dt);
    this.showTime();
  }

  private showTime(): void {
    this.txtLeftTime.string = timeLeft(this.banData.times);
  }

  setLight(on: boolean): void {
    this.ndLight.active = on;
  }

  /**
   * Lights up first, then hands over; `choose` darkens the previous row if that was a different
   * one.
   */
  didClickThis(): void {
    this.setLight(true);
    this.clickBack(this);
  }
}

register(banquet_home_unit);
