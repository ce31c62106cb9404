import type { Common } from '../../../../content/made/messages';
import { BEST_JOINED, CHANCE_EACH } from '../../../../content/rules/advisers';
import { type Label, type Node, type Prefab, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { card_adviser_unit } from './card_adviser_unit';

const SLOTS = 5;
const STEP = (2 * Math.PI) / SLOTS;
const ADVISERS = 10;
const TEXT = { chance: 1002711, none: 1002700, tooFew: 1002713 };

const qualityOf = ({ id }: Common.Item) => Config('counsellor')?.[id]?.quality ?? 0;
/** Those who serve nobody, as far as they can be joined. */
const spareAdvisers = (): Common.Item[] =>
  kivra.DataMgr.getDataInst('Bag')
    .getItemList(ADVISERS)
    .filter(adviser => qualityOf(adviser) <= BEST_JOINED);

/** Joins advisers of one quality to a better one, with luck. */
export class adviser_conspiracy_sys extends view_base {
  ndTable!: Node;
  pfSlot!: Prefab<card_adviser_unit>;
  /** From the middle of the table to that of each slot. */
  ndWidth = 240;
  /** Lead to the slots that are filled. */
  ndBeams!: Node[];
  lbChance!: Label;

  private cells: card_adviser_unit[] = [];
  private slots: (Common.Item | undefined)[] = [];

  override initWidget(): void {
    this.cells = Array.from({ length: SLOTS }, (_, slot) => {
      const node = this.pfSlot.instantiate();
      this.ndTable.addChild(node);
      node.setPosition(Math.sin(slot * STEP) * this.ndWidth, Math.cos(slot * STEP) * this.ndWidth);
      return node.getComponent(this.pfSlot.script) as card_adviser_unit;
    });
    this.fill([]);
    this.addStateLister(reply => {
      this.fill([]);
      kivra.ViewMgr.showUI('adviser_reward_sys', null, 0, reply);
    }, 'MsgCounsellorSynthesisRsp');
  }

  private get joined(): Common.Item[] {
    return this.slots.filter(adviser => !!adviser) as Common.Item[];
  }

  private fill(advisers: readonly (Common.Item | undefined)[]): void {
    this.slots = Array.from({ length: SLOTS }, (_, slot) => advisers[slot]);
    for (const [slot, cell] of this.cells.entries()) {
      const click = () => this.change(slot);
      cell.initData(slot, { item: this.slots[slot], empty: '', click, addClick: click });
      this.ndBeams[slot].active = !!this.slots[slot];
    }
    this.lbChance.string = i18n(TEXT.chance, `${CHANCE_EACH * this.joined.length}%`);
  }

  /** Empties a slot, or lets the player choose who fits. */
  private change(slot: number): void {
    const { slots, joined } = this;
    const put = (adviser?: Common.Item) => this.fill(slots.map((each, place) => (place === slot ? adviser : each)));
    if (slots[slot]) {
      put();
      return;
    }
    const [first] = joined;
    const fits = (adviser: Common.Item) =>
      !joined.some(({ uid }) => uid === adviser.uid) && (!first || qualityOf(adviser) === qualityOf(first));
    const itemList = spareAdvisers()
      .filter(fits)
      .map(adviser => ({ ...adviser, click: () => put(adviser) }));
    if (itemList.length) kivra.ViewMgr.showUI('adviser_choose_sys', null, 0, { itemList, titleType: 1, type: 1 });
    else tell(TEXT.none);
  }

  /** Takes the lowest quality of which there are two. */
  didClickOneUp(): void {
    const spare = spareAdvisers();
    const groups = [...new Set(spare.map(qualityOf))]
      .sort((one, other) => one - other)
      .map(quality => spare.filter(adviser => qualityOf(adviser) === quality));
    const group = groups.find(({ length }) => length >= 2);
    if (group) this.fill(group);
    else tell(TEXT.tooFew);
  }

  didClickSynthesis(): void {
    const uidList = this.joined.map(({ uid }) => uid);
    if (uidList.length < 2) tell(TEXT.tooFew);
    else kivra.Net.request(Proto_MAP.Counsellor.MsgCounsellorSynthesisReq, { uidList });
  }
}

register(adviser_conspiracy_sys);
