/*
 * Runs the war machine window, where the chosen machine's id and the page number are the state
 * that everything is drawn from. Choosing a machine stores its id and fills the page tabs again;
 * choosing a page stores its number and calls showMachine, which draws the shared picture and the
 * one page that is open. Button handlers check what they can and send requests without touching
 * the data. The replies listed in EVENTS then bring showMachine round again with the new state.
 */
import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { canAfford } from '../../../helpers/things/prices';
import type { star_row } from '../../../kit/heroes/star_row';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import type { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import { type TabRow, tabsIn } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import type { info_page } from './info_page';
import type { machine_level_page } from './machine_level_page';
import { gainsOf, linkRow, machines } from './machine_rows';
import { links, type mechanism_link_unit } from './mechanism_link_unit';
import type { MachineTab, mechanism_main_unit } from './mechanism_main_unit';
import type { star_page } from './star_page';

/** Types of pages. */
const [INFO, LEVEL, STAR, LINKS] = [1, 2, 3, 4];
const TEXT = { inactive: 1002939, rules: 1002953, rulesTitle: 1001115 };
/** Levels at once; the last stands for as many as possible. */
const [ONE, TEN, ALL] = [1, 10, 999];
/**
 * Replies after which the open page is drawn again.
 */
const EVENTS = [
  'MsgGearInfoRsp',
  'MsgGearLvUpRsp',
  'MsgGearStarUpRsp',
  'MsgGearFettersRsp',
  'MsgGearDressRsp',
] as const;

/** War machines: one goes into battle, all of them strengthen the heroes. */
export class mechanism_main_sys extends view_base {
  svMachines!: ScrollView<mechanism_main_unit>;
  svPages!: ScrollView<shop_btn_unit>;
  /** The machine itself, on all pages but the last. */
  ndScene!: Node;
  spMachine!: Sprite;
  stars!: star_row;
  ndPages!: Node[];
  infoPage!: info_page;
  levelPage!: machine_level_page;
  starPage!: star_page;
  svLinks!: ScrollView<mechanism_link_unit>;
  total!: attribute_list;
  btnWidth = 0;

  private id = 0;
  private page = INFO;

  override initWidget(): void {
    this.followState(() => this.showMachine(), ...EVENTS);
    // Each row of the table becomes a tab. Its id serves as the type, from which chooseMachine
    // reads it back, and clickNow is set for the first row alone.
    this.svMachines.showItem(
      Object.keys(Config('jiguanshu') ?? {}).map((id, place) => ({
        type: Number(id),
        name: '',
        btnId: Number(id),
        clickNow: !place,
        clickBack: (tab: TabRow) => this.chooseMachine(tab),
      })),
    );
  }

  /**
   * Undefined until the player has the chosen machine. It is looked up at each use, so it follows
   * the latest data.
   */
  private get machine() {
    return machines().getMechaDataById(this.id);
  }

  // ---- tabs

  private chooseMachine(tab: TabRow): void {
    tab.setSelect(true);
    // Stored before the page tabs are filled, because their btnId and the pages that they open are
    // worked out from it.
    this.id = (tab.btnData as MachineTab).type;
    this.autoSetSprite(this.spMachine, machines().getMachaPath(this.id));
    // The tabs are filled anew for each machine, with clickNow on the first. Their btnId joins
    // machine and place, so id 5 at place 2 gives 52, and tabs of different machines keep apart
    // while there are no more than ten.
    this.svPages.showItem(
      tabsIn(SETTING.machinePages).map(({ type, name }, place) => ({
        name,
        btnId: 10 * this.id + place,
        width: this.btnWidth,
        clickNow: !place,
        clickBack: (tab: TabRow) => this.choosePage(tab, type),
      })),
    );
  }

  private choosePage(tab: TabRow, page: number): void {
    // Levels and stars need a machine the player has. The return comes before setSelect and the
    // change of page, so a refused tab leaves the open page as it was.
    if ([LEVEL, STAR].includes(page) && !this.machine) {
      tell(TEXT.inactive);
      return;
    }
    tab.setSelect(true);
    this.page = page;
    this.showMachine();
  }

  // ---- pages

  private showMachine(): void {
    const { id, page, machine } = this;
    this.stars.setStars(machine?.star);
    // State 1 marks a machine the player does not have yet, state 0 one that is there.
    this.spMachine.setState(machine ? 0 : 1);
    this.ndScene.active = page !== LINKS;
    // Places start at 0 and page numbers at 1, so place 2 is shown for STAR, which is 3.
    for (const [place, node] of this.ndPages.entries()) node.active = place + 1 === page;
    // Only the open page is filled. The others catch up when their tab is chosen, as choosePage
    // comes through here too.
    if (page === INFO) this.infoPage.show(id);
    if (page === LEVEL) this.levelPage.show(id);
    if (page === STAR) this.starPage.show(id);
    if (page === LINKS) this.showLinks();
  }

  private showLinks(): void {
    const all = links();
    this.svLinks.showItem(all);
    // Links without a star add nothing to the total; the others add the attributes of the row for
    // their present star.
    const active = all.flatMap(({ type, star }) => (star === undefined ? [] : [linkRow(type, star)?.attr]));
    this.total.setGains(gainsOf(...active));
  }

  // ---- buttons

  /** Activates the machine, which uses its item up. */
  didClickActive(): void {
    const { id } = this;
    // The machine and the item that activates it have the same id, so one number serves for both
    // the price and the use.
    if (canAfford([{ id, count: 1 }])) kivra.DataMgr.getDataInst('Bag').useBagItemById(id, null, 1);
  }

  didClickFightUp(): void {
    // A machine must be activated before it can go into battle; otherwise the player is told so.
    if (this.machine) kivra.Net.request(Proto_MAP.Gear.MsgGearDressReq, { id: this.id });
    else tell(TEXT.inactive);
  }

  didClickSkill(): void {
    kivra.ViewMgr.showUI('mechanism_skill_sys', null, 0, { mecha: this.id });
  }

  private raise(lv: number): void {
    // All three raising buttons come through here and differ just in lv. Nothing is sent while
    // expItemNotFull() returns a true value.
    if (!machines().expItemNotFull()) kivra.Net.request(Proto_MAP.Gear.MsgGearLvUpReq, { id: this.id, lv });
  }

  didClickUpLv(): void {
    this.raise(ONE);
  }

  didClickUpTenLv(): void {
    this.raise(TEN);
  }

  didClickAutoLv(): void {
    this.raise(ALL);
  }

  didClickStarUp(): void {
    // Takes the costs that star_page worked out when it was last shown, so the check matches the
    // price on the screen.
    if (canAfford(this.starPage.costs)) kivra.Net.request(Proto_MAP.Gear.MsgGearStarUpReq, { id: this.id });
  }

  didClickDetail(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }
}

register(mechanism_main_sys);
