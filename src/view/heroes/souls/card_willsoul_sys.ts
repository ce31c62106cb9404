/*
 * Shows one hero's souls slot by slot, with their summed attributes and the suits they meet.
 * `position` says which hero: `initData` sets it, `showHero` changes it when another is picked in
 * the strip, and each of the `EVENTS` redraws the team from it. From `showHero` the souls in open
 * slots go on to `showGains`, which fills the totals and one line for each suit.
 */
import type { Common } from '../../../../content/made/messages';
import { SETTING, VIEW } from '../../../../content/names';
import { type Node, register } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { i18n } from '../../../helpers/i18n';
import { shortAttribute } from '../../../helpers/things/attributes';
import { figureOf } from '../../../helpers/things/figures';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { drawEach } from '../../../kit/copies';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import type { hero_strip } from '../pages/hero_strip';
import type { card_item_unit } from '../team/card_item_unit';
import { GearType } from '../team/gear_kinds';
import { soul_suit } from './soul_suit';

const TEXT = { stars: 1002239, rules: 1001447 };
/** Souls, or what they are raised with, have changed. */
const EVENTS = [
  ...(['MsgSoulBagUpdate', 'MsgMapBagItemDataUpdate', 'MsgUpdateSoulBagRsp'] as const),
  ...(['MsgSoulInfoRsp', 'MsgUpdateCardDataRsp'] as const),
];

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** The war souls of each hero, and what they give together. */
export class card_willsoul_sys extends view_base {
  strip!: hero_strip;
  figure!: entity_static_player;
  slots!: card_item_unit[];
  total!: attribute_list;
  ndNothing!: Node;
  /** Copied for each suit. */
  ndSuit!: Node;

  private position = 1;

  /**
   * Only notes the place and draws nothing, so it has to come before `initWidget` for the first
   * drawing to show the wanted hero.
   */
  override initData({ pos = 1 }: { pos?: number } = {}): void {
    this.position = pos;
  }

  override initWidget(): void {
    this.followState(() => this.showTeam(), ...EVENTS);
    this.showTeam();
  }

  private showTeam(): void {
    this.strip.show(this.position, heroes().getPosSoulRedPoint);
    // at once: the next tap may follow before the strip is drawn
    const hero = heroes().getcardByPos(this.position);
    // With no hero at this place, what was drawn before stays.
    if (hero) this.showHero(hero);
  }

  showHero(hero: Common.Member): void {
    this.position = hero.pos;
    const figure = figureOf(hero.id);
    // The image is set only when the figure differs, so an event about the same hero doesn't load
    // it again.
    if (figure && figure !== this.figure._modelId) this.figure.setRoleImage(figure, null, true);
    const worn = heroes().getSoulBagData(hero.pos);
    const thresholds = setting(SETTING.soulStars, []).map(Number);
    // Slots count from 1, thresholds from 0. With thresholds 1, 3, 5 and 7 a hero of 5 stars has
    // slots 1 to 3 open; a slot without a threshold stays locked, as comparing with undefined is
    // false.
    const isOpen = (slot: number) => hero.star >= thresholds[slot - 1];
    for (const [index, cell] of this.slots.entries()) {
      const slot = index + 1;
      cell.setData({
        type: GearType.Soul,
        index,
        cardPos: hero.pos,
        item: worn.find(({ equipIndex }) => equipIndex === slot),
        lock: !isOpen(slot),
        name: i18n(TEXT.stars, thresholds[index]),
        showShine: true,
      });
    }
    // A soul in a locked slot is still drawn in its cell but adds nothing to the totals or the
    // suits.
    this.showGains(worn.filter(({ equipIndex }) => isOpen(equipIndex)));
  }

  private showGains(souls: Common.Item[]): void {
    this.total.setAttributes(
      heroes()
        .getSoulTotals(souls)
        .map(attribute => shortAttribute(attribute)),
    );
    this.ndNothing.active = !souls.length;
    drawEach(this.ndSuit, soul_suit, Object.values(Config('soulsuit') ?? {}), (line, row) => line.setSuit(row, souls));
  }

  // ---- buttons

  didClickBookBtn(): void {
    openDesignatedUI(VIEW.soulBook);
  }

  didClickShop(): void {
    openDesignatedUI(VIEW.soulShop);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules);
  }
}

register(card_willsoul_sys);
