/*
 * Shows the things the player owns tab by tab and passes presses on to what can be done with them.
 * `showTab` is the centre: it fetches and sorts the things of a kind, forgets the last choice,
 * sets up the panels and ends in `showThings`, which fills the list. Changes of the bag run it
 * again for the current tab, so an answered request refreshes the view without further code. The
 * list has two modes, looking and choosing what goes, and `smelting.isOpen` alone tells which one
 * holds.
 */
import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { getItemPath } from '../../../core/pictures/picture_paths';
import { Align, type Label, type Node, type Prefab, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setting } from '../../../tables/setting';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import type { BagEntry, base_bag_unit } from '../things/base_bag_unit';
import { bagOrder } from './bag_order';
import { BAG_TABS } from './bag_tabs';
import { NewThings } from './new_things';
import type { smelt_bar } from './smelt_bar';
import { meltOrnament, resetOrnament, resetSilkBag, sellItem, sellSilkBag, useThing } from './thing_actions';
import type { thing_detail } from './thing_detail';

/** Tabs by their numbers. */
const [ITEMS, EQUIPMENT, HEROES, ORNAMENTS, SILK_BAGS, TROOPS] = [1, 2, 3, 4, 5, 11];
/**
 * The word for tabs that bring no `verb` of their own.
 */
const SMELT = '熔炼';
const USED = 1002662;
/** No hero and no troop is of the last quality that others have. */
const WITHOUT_LAST_QUALITY = [HEROES, TROOPS];
/** Room below the list, for what stands there. */
const BELOW = { nothing: 34, detail: 314, bar: 164, choice: 290 };

/** After a lost link the whole bag comes anew. */
const CHANGES = [
  ...(['MsgBagDataRsp', 'MsgMapBagItemDataUpdate', 'MsgJewelyBagUpdate', 'MsgUpdateCardBagRsp'] as const),
  ...(['MsgUpdateEquipBagRsp', 'MsgUpdateClothBagRsp', 'MsgUpdateJewelyBagRsp', 'MsgUpdateWeaponBagRsp'] as const),
  ...(['MsgUpdateMountBagRsp', 'MsgUpdateSoulBagRsp', 'MsgUpdateArrangeBagRsp'] as const),
  ...(['MsgUpdateCounsellorBagRsp', 'MsgUpdateCorpsBagRsp'] as const),
];

const bag = () => kivra.DataMgr.getDataInst('Bag');

/** Everything that the player has and nobody uses. */
export class common_bag_sys extends view_base {
  ndTabs!: Node;
  pfTabs!: Prefab<common_button_unit>;
  svThings!: ScrollView<base_bag_unit>;
  ndEmpty!: Node;
  detail!: thing_detail;
  smelting!: smelt_bar;
  lbCount!: Label;
  lbVerb!: Label;
  ndSmelt!: Node;
  ndCardSmelt!: Node;

  /**
   * Counted from 1, so its row in BAG_TABS is at `tab - 1`.
   */
  private tab = ITEMS;
  /**
   * Everything of the current tab in sorted order, also while the player chooses; `showThings`
   * narrows it down.
   */
  private things: BagEntry[] = [];
  private chosen: base_bag_unit | undefined;
  /** What the chosen cell showed then: a list gives its cells to others while it scrolls. */
  private thing: BagEntry | undefined;
  private readonly news = new NewThings();

  /**
   * Only the first tab matters here, as a new view starts with it.
   */
  static ahead(): string[] {
    return bag()
      .getItemList(BAG_TABS[ITEMS - 1].kind)
      .map(({ id }) => getItemPath(id));
  }

  override initWidget(): void {
    // Reads `tab` when the news arrives, so the player stays on the same tab, but a half-made
    // choice of what goes is lost.
    this.followState(() => this.showTab(this.tab), ...CHANGES);
    // books and plans bring nothing that would be shown
    this.addStateLister(({ list = [] }) => {
      // A missing list counts as an empty one.
      if (!list.length) tell(USED);
    }, 'MsgUseMapBagItemRsp');
    // One list serves all tabs, so it asks for the kind of cell each time instead of being told
    // once.
    this.svThings.getSubItemIndex = () => this.kind.row;
    const tabs = this.pfTabs.instantiate();
    this.ndTabs.addChild(tabs);
    // The setting holds numbers of texts. Its order must match BAG_TABS, because a click reports
    // nothing but the number of the tab.
    const list = setting(SETTING.bagTabs, []).map(text => i18n(Number(text)));
    tabs.getComponent(this.pfTabs.script)?.setData({ list, click: tab => this.showTab(tab) });
  }

  private get kind() {
    return BAG_TABS[this.tab - 1];
  }

  // ---- the list

  showTab(tab: number): void {
    // News for the same tab leaves the list where the player has scrolled to.
    if (tab !== this.tab) this.svThings.scrollToOffset(0, 0);
    this.tab = tab;
    const { kind, smelt, verb = SMELT } = this.kind;
    const owned = kind === 1 ? bag().getItemList(kind, null, null, true) : bag().getItemList(kind);
    this.things = this.news.look<BagEntry & { uid: number }>(kind, owned).sort(bagOrder);
    // Cell and entry belong to the former list; kept, they would let the buttons act on a thing
    // that may be gone.
    this.chosen = this.thing = undefined;
    // Has to come before `showThings`, which would otherwise still list things to choose from.
    this.smelting.close();
    const hasSome = this.things.length > 0;
    const hasDetail = [ITEMS, ORNAMENTS, SILK_BAGS].includes(tab);
    this.ndEmpty.active = !hasSome;
    // The kinds behind these three tabs have no `smelt`, so this panel and the bar are never up
    // together.
    this.detail.node.active = hasSome && hasDetail;
    this.smelting.node.active = hasSome && !!smelt;
    this.detail.show();
    // Both buttons stand in the same place, so exactly one of them is active.
    this.ndSmelt.active = tab === EQUIPMENT;
    this.ndCardSmelt.active = tab !== EQUIPMENT;
    this.lbVerb.string = verb;
    // For heroes this reads 请勾选要遣散的武将, for equipment 请勾选要熔炼的物品.
    this.smelting.hint = `请勾选要${verb}的${tab === HEROES ? '武将' : '物品'}`;
    this.smelting.ndQualities.at(-1)!.active = !WITHOUT_LAST_QUALITY.includes(tab);
    // The limit is the second entry of the setting: with 5 pieces and entries 0 and 200 it shows
    // 5/200.
    this.lbCount.string = tab === EQUIPMENT ? `${this.things.length}/${setting(SETTING.bagSize, [])[1]}` : '';
    this.showThings();
  }

  private showThings(): void {
    const { things, smelting, svThings, tab } = this;
    const { canGo = () => true } = this.kind;
    const choosing = smelting.isOpen;
    // The choice is asked for first, since the bar is active during it too and would win with too
    // little room.
    this.leaveRoom(choosing ? 'choice' : smelting.node.active ? 'bar' : this.detail.node.active ? 'detail' : 'nothing');
    const click = (cell: base_bag_unit) => this.choose(cell);
    const clickArrow = (uid: number, cell: base_bag_unit) => this.tick(uid, cell);
    // Elsewhere this is undefined, which equals no thing, so no row starts out selected.
    const first = [ORNAMENTS, SILK_BAGS].includes(tab) ? things[0] : undefined;
    // Rows are copies, so handlers and marks stay out of `things`. Ticks survive a rebuild because
    // the bar keeps them and is asked for each row.
    svThings.showItem(
      choosing
        ? things.filter(canGo).map(thing => ({ ...thing, click, clickArrow, select: smelting.isTicked(thing) }))
        : things.map(thing => ({ ...thing, click, select: thing === first })),
    );
  }

  /**
   * Where a panel is up, its value is the panel's upper edge plus 14: the detail gives 38 + 262 +
   * 14 = 314, the bar 38 + 112 + 14 = 164, and the choice reaches 126 higher, which makes 290.
   */
  private leaveRoom(below: keyof typeof BELOW): void {
    const area = this.svThings.node.getComponent(Align) as Align;
    area.bottom = BELOW[below];
    area.arrange();
  }

  /**
   * A touch means one of three things: with the detail panel up it selects, during a choice it
   * ticks the cell unless the kind opens always, and otherwise it opens the thing's own view if
   * there is one.
   */
  private choose(cell: base_bag_unit): void {
    const { entry } = cell;
    const { open, opensAlways } = this.kind;
    if (this.detail.node.active) {
      // The old mark is cleared before the new one is set, so touching the selected thing again
      // leaves it lit.
      if (this.thing) this.thing.select = false;
      this.chosen?.setLight(false);
      cell.setLight(true);
      entry.select = true;
      this.detail.show(entry);
    } else if (this.smelting.isOpen && !opensAlways) cell.didClickArrow();
    else open?.(entry);
    this.chosen = cell;
    this.thing = entry;
  }

  // ---- what can be done with the chosen thing

  didClickItem(): void {
    // After a tab is shown anew nothing may be chosen yet; the press then does nothing, as with
    // the buttons below.
    if (this.thing) useThing(this.thing);
  }

  didClickFuse(): void {
    if (this.thing) bag().useBagComposeById(this.thing.id);
  }

  didClickItemSellBtn(): void {
    if (this.thing) sellItem(this.thing);
  }

  didClickSellBtn(): void {
    if (this.thing) sellSilkBag(this.thing);
  }

  didClickReBorn(): void {
    // One button serves both tabs, so the tab decides which reset is meant.
    const reset = this.tab === ORNAMENTS ? resetOrnament : resetSilkBag;
    if (this.thing) reset(this.thing);
  }

  didClickClothSmelt(): void {
    if (this.thing) meltOrnament(this.thing);
  }

  // ---- what goes: the first press lets the player choose, the second sends it away

  didClickSmelt(): void {
    if (this.smelting.isOpen) this.smelt();
    else this.openSmelting();
  }

  /** Other kinds than equipment ask for nothing while nothing is ticked. */
  didClickCardSmelt(): void {
    if (!this.smelting.isOpen) this.openSmelting();
    else if (this.smelting.uidList.length) this.smelt();
  }

  private openSmelting(): void {
    // The bar gets the things by the same `canGo` that filters the list; if the two differed, it
    // would hold things that the player cannot see. It opens first because `showThings` looks at
    // `isOpen`.
    this.smelting.open(this.things.filter(this.kind.canGo ?? (() => true)));
    this.showThings();
  }

  private smelt(): void {
    const { smelt } = this.kind;
    // The choice stays open after this. It closes when news of the changed bag runs `showTab`.
    if (smelt) kivra.Net.request(smelt(), { uidList: this.smelting.uidList });
  }

  private tick(uid: number, cell: base_bag_unit): void {
    // The bar decides whether the thing is ticked now, and entry and arrow follow it. Only this
    // cell changes, so the list is not rebuilt.
    cell.entry.select = this.smelting.toggle(uid);
    cell.setNdArrow(cell.entry.select);
  }

  didClickSelectQuality(_event: unknown, quality: unknown): void {
    // A quality can change many rows at once, hence the whole list is shown again.
    this.smelting.toggleQuality(Number(quality));
    this.showThings();
  }

  didClickCloseSmelt(): void {
    // Closing first brings back the full list, including things that cannot go.
    this.smelting.close();
    this.showThings();
  }
}

register(common_bag_sys);
