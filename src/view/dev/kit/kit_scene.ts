import type { RedPoint } from '../../../core/component/redpoint';
import type { ScrollView } from '../../../core/list/scroll_view';
import { prefabNames } from '../../../core/prefabs';
import type { VexaNumber } from '../../../core/texts/vexa_number';
import { type Label, type Node, register } from '../../../engine';
import type { progress_bar } from '../../../kit/progress_bar';
import type { tab_bar } from '../../../kit/tab_bar';
import type { item_cell } from '../../../kit/things/item_cell';
import type { price_tag } from '../../../kit/things/price_tag';
import { fillGlobalTables } from '../../../tables/fill';
import { setLangArray } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import { census } from './census';
import type { kit_view_unit } from './kit_view_unit';
import { openView, tellAll } from './open_view';
import { ownRole } from './sample';

/** In the address, what to show: a sheet's number or a view's name. */
const QUERY = 'kit';

/** A key that nobody evaluates. */
const BADGE = 1;
const UNITS = 'kit_units_unit';
const NO_VIEWS = ['game', 'kit_scene', 'kit_view_unit', UNITS];

/** One of each quality, then heroes, an item with a level and an empty place. */
const ITEMS = [
  { id: 31103, count: 512 },
  { id: 1052, count: 88 },
  { id: 2008, count: 1 },
  { id: 1039, count: 36 },
  { id: 2017, count: 128_000 },
  { id: 31601, lv: 12 },
  { id: 1176, count: 3 },
  { id: 10101 },
  { id: 10115 },
  undefined,
];

/** Shows every piece of the kit in its states, and opens any view with sample data. For whoever builds screens. */
export class kit_scene extends view_base {
  ndSheets!: Node[];
  lbPage!: Label;
  lbChosen!: Label;
  lbAmounts!: Label[];
  lbNames!: Label[];
  lbFacts!: Label[];
  cells!: item_cell[];
  prices!: price_tag[];
  bars!: progress_bar[];
  tabs!: tab_bar;
  badges!: RedPoint[];
  numbers!: VexaNumber[];
  count!: VexaNumber;
  svViews!: ScrollView<kit_view_unit>;
  ndUnits!: Node;
  /** It shows what the address asks for, or has begun to. */
  isReady = false;
  private page = 0;

  override initWidget(): void {
    this.turn(0);
    kivra.Net.registerAllProtoMap(() =>
      kivra.ResMgr.initConfigData(() => this.isValid && this.useTables(), 'coma.tif'),
    );
  }

  /** The tables are there. */
  private useTables(): void {
    fillGlobalTables();
    setLangArray();
    tellAll(ownRole);
    this.fill();
    const wanted = new URLSearchParams(location.search).get(QUERY);
    if (Number(wanted)) this.turn(Number(wanted) - 1);
    else if (wanted) openView(wanted);
    this.isReady = true;
  }

  private fill(): void {
    this.cells.forEach((cell, i) => {
      cell.setItem(ITEMS[i % ITEMS.length]);
    });
    this.prices.forEach((price, i) => {
      price.setPrice({ id: 4, count: 10 ** (i + 3) });
    });
    this.bars.forEach((bar, i) => {
      bar.setProgress(i / 3, `${Math.round((i / 3) * 100)}%`);
    });
    this.badges.forEach((badge, i) => {
      badge.rpKey = BADGE;
      badge.setRPData(BADGE, 1 + i * 11);
    });
    this.svViews.showItem(
      prefabNames()
        .filter(name => !NO_VIEWS.includes(name))
        .sort(),
    );
    for (const label of this.lbAmounts) label.string = '86.4万';
    for (const label of this.lbNames) label.string = '金宝箱';
    for (const label of this.lbFacts) label.string = '每日限购 3/5';
    this.tabs.choose(0);
    this.addUI(UNITS, null, 0, this.ndUnits);
  }

  didChooseTab(index: number): void {
    this.lbChosen.string = `第${index + 1}页`;
  }

  didClickCell({ item }: item_cell): void {
    this.lbChosen.string = `物品 ${item?.id}`;
  }

  didCount(): void {
    this.count.number = Number(this.count.number) + 1;
  }

  didClickBack(): void {
    this.turn(this.page - 1);
  }

  didClickOn(): void {
    this.turn(this.page + 1);
  }

  private turn(page: number): void {
    const { length } = this.ndSheets;
    this.page = (page + length) % length;
    this.ndSheets.forEach((sheet, i) => {
      sheet.active = i === this.page;
    });
    this.lbPage.string = `${this.page + 1}/${length}`;
  }

  /** What is alive, for whoever looks for leaks. */
  readonly census = census;
}

register(kit_scene);
