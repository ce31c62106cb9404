import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { adviser_choose_unit } from '../advisers/adviser_choose_unit';
import type { card_up_unit } from './card_up_unit';
import type { card_up2_unit } from './card_up2_unit';
import type { Candidate, ShowType } from './pick_texts';

/** What the player may choose. */
export interface PickEntry extends Candidate {
  uid: number;
  showType?: ShowType;
  click?(entry: PickEntry): void;
}

/** A row of the list; its choice closes it. */
export interface PickRow {
  entry: PickEntry;
  choose(): void;
}

interface PickData {
  itemList?: PickEntry[];
  /** 0 heroes, 1 gear. */
  titleType?: number;
  /** Rows: 0 heroes and gear, 1 trigrams. */
  type?: number;
  /** The best first, unless it is given. */
  sort?(one: PickEntry, other: PickEntry): number;
}

const TITLES = ['选择武将', '选择装备'];

const qualityOf = ({ id }: PickEntry) => Config('item')?.[id]?.quality ?? 0;
export const bestFirst = (one: PickEntry, other: PickEntry) => qualityOf(other) - qualityOf(one) || one.id - other.id;

/** Lets the player choose a hero or a piece of gear. What the choice does is up to the opener. */
export class card_up_pop extends view_base {
  lbTitle: Label | undefined;
  svItems!: ScrollView<card_up_unit | card_up2_unit | adviser_choose_unit>;

  override initData({ itemList = [], titleType = 0, type = 0, sort = bestFirst }: PickData): void {
    if (this.lbTitle) this.lbTitle.string = TITLES[titleType];
    this.svItems.getSubItemIndex = () => type;
    const rows = itemList.sort(sort).map(entry => ({ entry, choose: () => this.choose(entry) }));
    this.svItems.showItem(rows);
  }

  private choose(entry: PickEntry): void {
    entry.click?.(entry);
    this.close();
  }
}

register(card_up_pop);
