/*
 * Runs the camp's window: who sits in which tent, which tent opens next, and what all guests
 * together add. A change of the building recomputes the level, the number of tents and the texts,
 * and then redraws the tents; a change of heroes or guests just redraws the tents. The attributes
 * are always drawn from the same list of heroes as the tents, so the two agree.
 */
import { levelText } from '../../../../content/rules/terms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { ENOUGH } from '../../../kit/text';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { city_base } from '../buildings/city_base';
import { followBuildings } from '../buildings/follow_buildings';
import type { city_camp_unit, TentEntry } from './city_camp_unit';
import type { city_campattr_unit } from './city_campattr_unit';
import { CAMP, tentsAt } from './tents';

const TEXT = { share: 1001149, rules: 1001147, rulesTitle: 1001115 };

/** Heroes who are not needed elsewhere train in the camp, and strengthen everybody. */
export class city_camp_sys extends city_base {
  vwTank!: ScrollView<city_camp_unit>;
  txtTopName!: Label;
  txtBotDes!: Label;
  vwBotAttrs!: ScrollView<city_campattr_unit>;
  /** As long as nobody is in the camp. */
  txtEmpty!: Label;
  ndBotBtn!: Node;
  /**
   * Fixed here, so the view needs no building id when it is opened.
   */
  override _buildId = CAMP;
  /**
   * Tents to draw, with the locked one at the end if there is one. The redraw relies on this and
   * on `nextTent` from the last `_initView`.
   */
  private tents = 0;
  /** Level that opens one more tent. */
  private nextTent: number | undefined;

  override initWidget(): void {
    followBuildings(this, () => this._initView());
    this.followState(
      () => this._showTopTanks(),
      'MsgChangeMagicPosRsp',
      'MsgMagicInfoRsp',
      'MsgUpdateCardBagRsp',
      'MsgBagDataRsp',
    );
    this._initView();
  }

  _initView(): void {
    this._readBuilding();
    const level = this._buildLv;
    const { name = '' } = rowWith('maincityarr', { buildid: CAMP }) ?? {};
    // Whole-number keys come in ascending order, so the search below meets the nearest level
    // first.
    const levels = Object.keys(Config('magic') ?? {}).map(Number);
    // With limits of 2, 2 and 3 at levels 3, 4 and 5, a camp at level 3 gets 5 here. Once no later
    // level adds a tent it is undefined.
    this.nextTent = levels.find(lv => lv > level && tentsAt(lv) > tentsAt(level));
    this.txtTopName.string = `${name}·${levelText(level)}`;
    // Hundredths turn into percent: a rate of 1500 is shown as 15.
    this.txtBotDes.string = i18n(TEXT.share, level, this.rate / 100);
    this.tents = tentsAt(level) + (this.nextTent ? 1 : 0);
    // The price and button stay as long as the table has a row for the next level, even if that
    // level brings no tent.
    this.ndBotBtn.active = levels.includes(level + 1);
    this._showTopTanks();
  }

  /** Part of the heroes' strength that everybody gets, in 1/10000. */
  private get rate(): number {
    return Config('magic')?.[this._buildLv]?.rate ?? 0;
  }

  private heroAt(place: number): Hero | null {
    // An unoccupied place has no entry, or one without a uid; both give null.
    const { uid } = dataOf(kivra.NewStore.getData('MagicData').list, 'pos', place) ?? {};
    return uid ? kivra.DataMgr.getDataInst('Card').getBagCardByUid(uid) : null;
  }

  _showTopTanks(): void {
    // Places count from 1, as in the server's list. A hero is looked for first, so an occupied
    // place is drawn as such; of the empty ones the last is locked while `nextTent` is set, and
    // the rest can be filled.
    const tents = Array.from({ length: this.tents }, (_, index): TentEntry => {
      const pos = index + 1;
      const cardData = this.heroAt(pos);
      if (cardData) return { pos, cardData };
      return this.nextTent && pos === this.tents ? { pos, lockLv: this.nextTent } : { pos, isAdd: true };
    });
    this.vwTank.showItem(tents);
    // Tents without a hero turn into empty arrays, which `flatMap` drops.
    this._showAddAttrs(tents.flatMap(({ cardData }) => cardData ?? []));
  }

  _showAddAttrs(heroes: readonly Hero[]): void {
    this.txtEmpty.node.active = !heroes.length;
    const sums: Record<number, number> = {};
    for (const hero of heroes) {
      const attributes = Object.entries(kivra.DataMgr.getDataInst('Card').getCardAttr(hero));
      // Added up over all heroes before the rate is applied, so rounding happens once per
      // attribute: 101 and 102 at 1500 give 30.45, shown as 31, where rounding each would give 32.
      for (const [id, value] of attributes) sums[Number(id)] = (sums[Number(id)] ?? 0) + value;
    }
    // Attributes that nobody adds to get no line.
    const gains = Object.entries(sums).filter(([, value]) => value > 0);
    this.vwBotAttrs.showItem(
      gains.map(([id, value]) => ({ attrName: Number(id), value, rate: this.rate, valueColor: ENOUGH })),
    );
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }
}

register(city_camp_sys);
