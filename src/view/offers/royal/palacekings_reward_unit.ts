/*
 * Chooses between two faces by the number of rewards: exactly one goes to the pedestal with its
 * picture, any other number to the grid of items. Name and chance are written to both faces, since
 * just the active one is seen.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';

interface Group {
  name: string;
  /** In hundredths of a percent. */
  chance: number;
  rewards: readonly { id: number; count: number }[];
}

const HUNDREDTHS = 100;

/** Prizes that come as often as each other. A single one stands in the light. */
export class palacekings_reward_unit extends BaseComponent {
  ndGreat!: Node;
  spGreat!: Sprite;
  lbGreatName!: Label;
  lbThing!: Label;
  lbGreatChance!: Label;
  ndMany!: Node;
  lbName!: Label;
  lbChance!: Label;
  items!: item_row;

  initData(_index: number, { name, chance, rewards }: Group): void {
    const isGreat = rewards.length === 1;
    this.ndGreat.active = isGreat;
    this.ndMany.active = !isGreat;
    for (const label of [this.lbName, this.lbGreatName]) label.string = name;
    // A chance of 33 reads 0.33%, and one of 800 reads 8%.
    for (const label of [this.lbChance, this.lbGreatChance]) label.string = `${chance / HUNDREDTHS}%`;
    if (isGreat) this.showGreat(rewards[0].id);
    else this.items.setItems(rewards.map(({ id, count }) => (count > 1 ? { id, count } : { id })));
  }

  private showGreat(id: number): void {
    setTxtItemColor(this.lbThing, { id });
    // An id without a row in the table, or a row without `pic`, leaves the sprite as it was; the
    // name is set before that and does not depend on it.
    const { pic } = Config('royaltyshow')?.[id] ?? {};
    if (pic) this.autoSetSprite(this.spGreat, `art/${pic}`);
  }
}

register(palacekings_reward_unit);
