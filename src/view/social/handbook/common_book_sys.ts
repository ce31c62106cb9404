import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { tab_bar } from '../../../kit/tab_bar';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { base_bag_unit } from '../things/base_bag_unit';
import { bookOf } from './book_heroes';
import type { common_book_unit } from './common_book_unit';

/** Gear by tabs: its table, its cell, and the row of `configvalue` with the qualities that can be chosen. */
const GEAR = [
  { table: 'equipment', cell: 0, qualities: SETTING.equipmentQualities },
  { table: 'specialty', cell: 1, qualities: SETTING.ornamentQualities },
  { table: 'weapon', cell: 2, qualities: SETTING.weaponQualities },
  { table: 'mount', cell: 2, qualities: SETTING.mountQualities },
  { table: 'jewely', cell: 1, qualities: SETTING.silkBagQualities },
] as const;

/** `i18n`: "all", the jobs, the first quality. */
const [ALL, JOBS, WHITE_GEAR] = [1002075, [1001624, 1001625, 1001626, 1001627], 1003041];
const OWNED = 1002077;

/** A catalogue of every hero and every piece of gear there is, as it was when it opened. */
export class common_book_sys extends view_base {
  tabs!: tab_bar;
  parts!: common_button_unit;
  svHeroes!: ScrollView<common_book_unit>;
  svGear!: ScrollView<base_bag_unit>;
  lbCaption!: Label;
  lbCount!: Label;
  private met: readonly number[] = [];
  private kind: (typeof GEAR)[number] | undefined;

  override initWidget(): void {
    this.met = [...(kivra.NewStore.getData('cardBookInfo').list ?? [])];
    this.svGear.getSubItemIndex = () => this.kind?.cell ?? 0;
    this.tabs.choose(0);
  }

  /** The parts choose their first one by themselves, a moment later. */
  showKind(tab: number): void {
    this.kind = GEAR[tab - 1];
    const { kind } = this;
    if (kind) {
      const qualities = setting(kind.qualities, []).map(Number);
      const names = qualities.map(quality => i18n(quality ? WHITE_GEAR + quality - 1 : ALL));
      this.parts.setData({ list: names, click: part => this.showGear(kind, qualities[part - 1]) });
    } else {
      const names = [ALL, ...JOBS].map(text => i18n(text));
      this.parts.setData({ list: names, click: part => this.showHeroes(part - 1) });
    }
  }

  private showHeroes(job: number): void {
    const { groups, owned, all } = bookOf(job, this.met);
    this.showList(this.svHeroes);
    this.svHeroes.showItem(groups);
    this.lbCaption.string = i18n(OWNED);
    this.lbCount.string = `${owned}/${all}`;
  }

  /** Quality 0 stands for all. */
  private showGear({ table }: (typeof GEAR)[number], quality: number): void {
    const rows = Object.entries<{ quality?: number }>(Config(table) ?? {});
    const shown = rows.filter(([, row]) => !quality || row.quality === quality);
    shown.sort(([, one], [, other]) => (other.quality ?? 0) - (one.quality ?? 0));
    this.showList(this.svGear);
    this.svGear.showItem(shown.map(([id]) => ({ id: Number(id), inBook: true })));
    this.lbCaption.string = this.lbCount.string = '';
  }

  private showList(list: ScrollView<common_book_unit> | ScrollView<base_bag_unit>): void {
    for (const each of [this.svHeroes, this.svGear]) each.node.active = each === list;
    list.scrollToOffset(0, 0);
  }
}

register(common_book_sys);
