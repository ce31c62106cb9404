/*
 * Shows the advisers of one team position, lets the player pick a slot and sends the requests that
 * seat, replace or remove an adviser. `initWidget` builds one cell per slot and draws; later calls
 * of `initData` and the followed messages draw again through `show`. `show` hands each cell its
 * item, lock text and callbacks, and the cell marked `select` calls back into `choose`, which sets
 * the light and the details. The buttons act on `chosen`; the view counts slots from 0, the
 * requests from 1.
 */
import type { Common } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { type Node, type Prefab, register } from '../../../engine';
import { LEADER } from '../../../global/team';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName } from '../../../helpers/texts/colors';
import { shortAttribute } from '../../../helpers/things/attributes';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { PickedHero } from '../pages/card_base_sys';
import type { adviser_skill } from './adviser_skill';
import type { card_adviser_unit } from './card_adviser_unit';

/**
 * Counted from 0; `equipIndex` and `equipPos` are one higher.
 */
const SLOTS = [0, 1];
/** Family as the bag numbers it. */
const ADVISERS = 10;
/**
 * Ids of texts; `opens` and `locked` are filled with the name of the level that the slot asks for.
 */
const TEXT = { opens: 1002736, locked: 1001391, none: 1002700, empty: 1002705, rules: 1002702 };
/** Who works has changed, or all of them come anew after a lost link. */
const EVENTS = ['MsgCounsellorBagUpdate', 'MsgCounsellorInfoRsp'] as const;

const heroes = () => kivra.DataMgr.getDataInst('Card');
/**
 * A slot without an entry in the setting gets level 0 and so counts as open.
 */
const levelOf = (slot: number) => Number(setting(SETTING.adviserLevels, [])[slot] ?? 0);
/**
 * Missing card data counts as level 0. With levels [20, 60] and a hero at 45, slot 0 is open and
 * slot 1 stays locked.
 */
const isOpen = (slot: number) => (heroes().getMyHeroCardData()?.level ?? 0) >= levelOf(slot);

/** The advisers of the picked hero. */
export class card_adviser_sys extends view_base {
  ndSlots!: Node;
  pfSlot!: Prefab<card_adviser_unit>;
  gains!: attribute_list;
  skills!: adviser_skill[];
  ndEmpty!: Node;
  /** What can be done with an adviser. */
  ndChange!: Node;
  ndWear!: Node;

  private position = LEADER;
  /**
   * Empty until `initWidget` has run, which is how `initData` knows whether there is anything to
   * redraw.
   */
  private cells: card_adviser_unit[] = [];
  /**
   * Undefined after a change of hero, and then read as slot 0.
   */
  private chosen: number | undefined;

  override initData({ pos = LEADER }: PickedHero = {}): void {
    this.position = pos;
    this.chosen = undefined;
    // Without cells the position is only stored, and `initWidget` draws it later.
    if (this.cells.length) this.show();
  }

  override initWidget(): void {
    this.cells = SLOTS.map(() => {
      const node = this.pfSlot.instantiate();
      this.ndSlots.addChild(node);
      return node.getComponent(this.pfSlot.script) as card_adviser_unit;
    });
    this.show();
    // A message about the hero goes through `initData` and so resets the choice, whereas the
    // events below redraw and keep it.
    this.addStateLister((hero: PickedHero) => this.initData(hero), 'UpDataCardForma');
    this.followState(() => this.show(), ...EVENTS);
  }

  /**
   * Slot 0 looks for `equipIndex` 1 and slot 1 for 2. Undefined means that nobody sits there.
   */
  private inSlot(slot = this.chosen): Common.Item | undefined {
    return heroes()
      .getCounseBagData(this.position)
      .find(({ equipIndex }) => equipIndex === (slot ?? 0) + 1);
  }

  private show(): void {
    const chosen = this.chosen ?? 0;
    this.showDetail();
    for (const [slot, cell] of this.cells.entries()) {
      cell.initData(slot, {
        item: this.inSlot(slot),
        closed: isOpen(slot) ? '' : i18n(TEXT.opens, getLvName(levelOf(slot))),
        select: slot === chosen,
        click: () => this.choose(slot),
        // The chooser opens only if `choose` accepts the slot, because the request takes its place
        // from `chosen`.
        addClick: () => this.choose(slot) && this.didClickChangeBtn(),
      });
    }
  }

  private choose(slot: number): boolean {
    if (!isOpen(slot)) {
      tell(TEXT.locked, getLvName(levelOf(slot)));
      return false;
    }
    this.chosen = slot;
    // Goes through all cells, so that the light leaves the one chosen before.
    for (const [place, cell] of this.cells.entries()) cell.setLight(place === slot);
    this.showDetail();
    return true;
  }

  private showDetail(): void {
    const adviser = this.inSlot();
    // An empty slot gives an empty list, which clears the gains of the adviser shown before.
    const gains = adviser ? heroes().getCounsellorData(adviser) : [];
    this.gains.setAttributes(gains.map(attribute => shortAttribute(attribute)));
    for (const [place, line] of this.skills.entries()) line.setSkill(adviser?.randomSkill?.[place]);
    this.ndEmpty.active = this.ndWear.active = !adviser;
    this.ndChange.active = !!adviser;
  }

  // ---- buttons

  didClickChangeBtn(): void {
    // Fixed when the chooser opens, so the pick goes to the slot that was chosen at that moment.
    const place = { cardPos: this.position, equipPos: (this.chosen ?? 0) + 1 };
    const click = ({ uid }: { uid: number }) =>
      kivra.Net.request(Proto_MAP.Counsellor.MsgCounsellorCardReq, { uid, ...place });
    const spare = kivra.DataMgr.getDataInst('Bag').getItemList(ADVISERS);
    // The callback is put on copies, so the bag's own items stay without it.
    const itemList = spare.map(adviser => ({ ...adviser, click }));
    if (itemList.length) kivra.ViewMgr.showUI('adviser_choose_sys', null, 0, { itemList, titleType: 1, type: 1 });
    else tell(TEXT.none);
  }

  didClickDown(): void {
    // An empty slot leaves `uid` undefined, which leads to the tip instead of a request.
    const { uid, equipIndex: equipPos } = this.inSlot() ?? {};
    // Position 0 belongs to no hero, so sending it takes the adviser off.
    if (uid) kivra.Net.request(Proto_MAP.Counsellor.MsgCounsellorCardReq, { uid, cardPos: 0, equipPos });
    else tell(TEXT.empty);
  }

  didClickOffer(): void {
    const item = this.inSlot();
    if (item) kivra.ViewMgr.showUI('adviser_offer_sys', null, 0, { item });
    else tell(TEXT.empty);
  }

  didClickConspiracy(): void {
    kivra.ViewMgr.showUI('adviser_conspiracy_sys');
  }

  didClickBook(): void {
    kivra.ViewMgr.showUI('adviser_book_pop');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(card_adviser_sys);
