/*
 * Shows one place for heroes that an awakening uses up, either for a certain hero or for an offer
 * of the player's choice. `showHero` and `showOffer` each switch off what the other shows, so a
 * place can be reused for both, and the private `show` ends both with the camp, the count and its
 * colour.
 */
import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { camp_seal } from '../../../kit/heroes/camp_seal';
import { look } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

/**
 * Colours of the count: the first once enough heroes are given, the second before.
 */
const [MET, SHORT] = ['#7dff6a', '#ff8a6a'];
/** Of a head that stands for who is missing. */
const MISSING = 0.45 * OPAQUE;

interface Filling {
  given: number;
  needed: number;
}

/** A place for heroes whom an awakening uses up. */
export class awake_place extends Component {
  cell!: item_cell;
  spOffer!: Sprite;
  camp!: camp_seal;
  ndAdd!: Node;
  lbCount!: Label;
  lbName!: Label;

  /** For a certain hero, who comes by himself. */
  showHero(id: number, filling: Filling): void {
    this.cell.setItem({ id });
    this.cell.node.active = true;
    // One given hero is enough for the full head; at 0 it is dimmed to 0.45.
    this.cell.spIcon.node.opacity = filling.given ? OPAQUE : MISSING;
    this.spOffer.node.active = this.ndAdd.active = false;
    setTxtItemColor(this.lbName, { id });
    // The camp comes from the hero's row in `card`, and is undefined without a row.
    this.show(filling, Config('card')?.[id]?.group);
  }

  /** A place that takes whomever the player chooses. */
  showOffer(name: string, filling: Filling, camp?: number): void {
    // With 3 of 4 the picture is `offer-0` and the plus shows; with 4 of 4 it is `offer-1` without
    // a plus.
    const isFull = filling.given >= filling.needed;
    this.cell.node.active = false;
    this.spOffer.node.active = true;
    this.spOffer.spriteFrame = frameByName(`offer-${isFull ? 1 : 0}`);
    this.ndAdd.active = !isFull;
    this.lbName.string = name;
    // Sets the plain colour again, since `showHero` may have tinted the name for a hero.
    this.lbName.node.color = look.scene.color;
    this.show(filling, camp);
  }

  private show({ given, needed }: Filling, camp?: number): void {
    // A place that needs nobody disappears altogether.
    this.node.active = needed > 0;
    this.camp.setCamp(camp);
    this.lbCount.string = `${given}/${needed}`;
    this.lbCount.node.color = given >= needed ? MET : SHORT;
  }
}

register(awake_place);
