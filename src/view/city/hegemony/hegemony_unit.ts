/*
 * Shows one ship of the fleet, manned or empty, and passes a click on its button back to the owner
 * of the list. initData may run repeatedly on the same ship: it sets size, colours, crew and texts
 * anew each time, but starts the rocking once. Position in the list decides the size, while rank
 * decides the colours and the number on the sail.
 */
import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import type { VexaNumber } from '../../../core/texts/vexa_number';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { paintingOf } from '../../../helpers/things/figures';
import { rock } from './rock';

export interface Ship {
  /** Nobody sails an empty one. */
  item?: Common.RankEntry;
  /**
   * Shows the fight button; left out, it counts as false.
   */
  canChallenge?: boolean;
  click(rival: Common.RankEntry): void;
}

const TEXT = { points: 1003049, free: 1001647 };
const TEN = 10;
/** A large row of ships is followed by a small one. */
const [LARGE, ALL] = [2, 5];
/**
 * Either kind fills a row of the 716 wide grid: 2 × 356 = 712 and 3 × 238 = 714. The crew stands
 * inside the ship, so both scales multiply: on a small ship it ends at 0.66 × 1.09, about 0.72.
 */
const SIZES = {
  large: { width: 356, ship: 0.94, crew: 1, plate: 190 },
  small: { width: 238, ship: 0.66, crew: 1.09, plate: 160 },
};
/** Ranks whose ships have colours of their own. */
const COLOURED = 2;

/** A ship of the hegemony, with the rank on its sail. */
export class hegemony_unit extends BaseComponent {
  ndShip!: Node;
  spSail!: Sprite;
  spHull!: Sprite;
  vexaRank!: VexaNumber;
  ndCrew!: Node;
  spAnim!: Sprite;
  ndPlate!: Node;
  txtName!: Label;
  txtNum!: Label;
  ndButton!: Node;
  private data!: Ship;
  private isAfloat = false;

  initData(index: number, data: Ship): void {
    const { item, canChallenge = false } = data;
    // An empty ship takes its rank from its position, so the one at index 2 carries 3.
    const rank = item?.rank ?? index + 1;
    this.data = data;
    // Of every five ships, indexes 0 and 1 are large and 2 to 4 small; index 5 starts a large row
    // again.
    this.setSize(index % ALL < LARGE ? SIZES.large : SIZES.small);
    const colour = rank <= COLOURED ? `-${rank}` : '';
    this.spSail.spriteFrame = frameByName(`ship-sail${colour}`);
    this.spHull.spriteFrame = frameByName(`ship-hull${colour}`);
    this.vexaRank.number = rankDigits(rank);
    const crew = item && paintingOf(item.head, item.outfit);
    // Hidden when there is nobody to paint, or a ship that has lost its crew would go on showing
    // the earlier one.
    this.spAnim.node.active = !!crew;
    if (crew) this.autoSetSprite(this.spAnim, crew);
    this.txtName.string = item?.name ?? i18n(TEXT.free);
    this.txtNum.string = item ? `${i18n(TEXT.points)} ${item.rankValue?.[0] ?? 0}` : '';
    this.ndButton.active = canChallenge;
    // The rocking never ends, so starting it again with each refresh would pile up movements on
    // the same node.
    if (!this.isAfloat) rock(this.ndShip, index);
    this.isAfloat = true;
  }

  private setSize({ width, ship, crew, plate }: (typeof SIZES)[keyof typeof SIZES]): void {
    this.node.width = width;
    this.ndShip.scale = ship;
    this.ndCrew.scale = crew;
    this.ndPlate.width = plate;
    // Keeps the plate at the same spot of the ship at either scale: about 32 up on a large one and
    // 22 on a small one.
    this.ndPlate.y = 34 * ship;
  }

  didClickFight(): void {
    const { item, click } = this.data;
    // An empty ship has no rival to hand over, so its click is dropped.
    if (item) click(item);
  }
}

/** As people count: 0 stands for ten, so that 12 is 02 and 21 is 201. */
export function rankDigits(rank: number): string {
  const [tens, units] = [Math.floor(rank / TEN), rank % TEN];
  if (!tens) return String(units);
  // A single ten is left unwritten and a zero unit is dropped: 10 becomes 0, 12 becomes 02 and 20
  // becomes 20.
  return `${tens > 1 ? tens : ''}0${units || ''}`;
}

register(hegemony_unit);
