/*
 * Shows what the picked hero wears in four slots, the sum of it and the set bonuses. The position
 * comes in through `initData` or a later `UpDataCardForma` message; the messages in `EVENTS`
 * redraw for the position already held. `show` reads the worn list afresh, and the slots, totals,
 * sets and slot clicks work from that one list.
 */
import type { Common } from '../../../../content/made/messages';
import { trigramSets } from '../../../../content/rules/gear_sets';
import { type Node, register } from '../../../engine';
import { LEADER } from '../../../global/team';
import { i18n } from '../../../helpers/i18n';
import { shortAttribute } from '../../../helpers/things/attributes';
import { drawEach } from '../../../kit/copies';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import { chooseOf } from '../gear/choose_piece';
import type { PickedHero } from '../pages/card_base_sys';
import { trigramKind } from '../team/gear_kinds';
import type { card_formation_unit } from './card_formation_unit';
import { spareTrigrams } from './spare_trigrams';
import { suit_block } from './suit_block';

const TEXT = { empty: 1001652, pieces: 1002427, rules: 1002417 };
/** What heroes wear has changed, or what lies in the bag. */
const EVENTS = ['MsgArrangeBagUpdate', 'MsgUpdateArrangeBagRsp', 'MsgArrangeInfoRsp'] as const;

/**
 * Asked for at each call, so nothing is fetched while the module loads.
 */
const heroes = () => kivra.DataMgr.getDataInst('Card');

/** The four trigrams of the picked hero, and what they give together. */
export class card_formation_sys extends view_base {
  /**
   * Index 0 is slot 1; `ndLights` runs in the same order.
   */
  slots!: card_formation_unit[];
  ndLights!: Node[];
  total!: attribute_list;
  ndNothing!: Node;
  ndSuits!: Node;
  /** Copied for each set. */
  ndSuit!: Node;

  private position = LEADER;
  private worn: Common.Item[] = [];

  /**
   * Without a hero or a position the leader's trigrams are shown.
   */
  override initData({ pos = LEADER }: PickedHero = {}): void {
    this.position = pos;
    this.show();
  }

  override initWidget(): void {
    this.addStateLister((hero: PickedHero) => this.initData(hero), 'UpDataCardForma');
    this.followState(() => this.show(), ...EVENTS);
  }

  private inSlot(slot: number): Common.Item | undefined {
    return this.worn.find(({ equipIndex }) => equipIndex === slot);
  }

  private show(): void {
    // Has to come first, since `inSlot` and the totals below read this list.
    this.worn = heroes().getFormaBagData(this.position);
    for (const [index, cell] of this.slots.entries()) {
      const item = this.inSlot(index + 1);
      cell.initData(index, { item, text: i18n(TEXT.empty) });
      // Lit where a gap could be filled: the slot is empty and at least one spare trigram has its
      // type.
      this.ndLights[index].active = !item && spareTrigrams(index + 1).length > 0;
    }
    this.total.setAttributes(
      heroes()
        .getFormaAllAttrData(this.worn)
        .map(attribute => shortAttribute(attribute)),
    );
    // This goes by worn pieces and the set part by sets, so pieces that make no set hide both.
    this.ndNothing.active = !this.worn.length;
    const sets = trigramSets(Config, this.worn);
    this.ndSuits.active = sets.length > 0;
    drawEach(this.ndSuit, suit_block, sets, (block, { pieces, gains }) =>
      block.setSuit(i18n(TEXT.pieces, pieces), gains),
    );
  }

  // ---- buttons

  didClickSlot(_event: unknown, index: unknown): void {
    // The click data is an index from 0, so "2" means slot 3.
    const slot = Number(index) + 1;
    const item = this.inSlot(slot);
    // A worn trigram opens its details; an empty slot offers the spares of its type for this hero.
    if (item) kivra.ViewMgr.showUI('card_formation_pop', null, 0, { item });
    else chooseOf(trigramKind, spareTrigrams(slot), { cardPos: this.position, equipPos: slot });
  }

  didClickBook(): void {
    kivra.ViewMgr.showUI('card_book2_pop');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(card_formation_sys);
