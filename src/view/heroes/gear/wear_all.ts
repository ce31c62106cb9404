import { Component, type Node, register } from '../../../engine';
import { getButtonOpenLevel } from '../../../helpers/ways/gates';
import { bestFirst } from '../pick/card_up_pop';
import { gearGroups } from '../team/gear_groups';
import { GearType, gearKinds } from '../team/gear_kinds';

/** Puts the best spare piece into each empty slot of a hero. The button is there while there is any. */
export class wear_all extends Component {
  ndButton!: Node;
  /** Takes the button's place when there is none. */
  ndCaption!: Node;
  private position = 0;

  override onLoad(): void {
    this.ndButton.on('click', () => this.wear(), this);
  }

  show(position: number): void {
    this.position = position;
    this.ndButton.active = spareGear(position).length > 0;
    this.ndCaption.active = !this.ndButton.active;
  }

  private wear(): void {
    for (const { type, ...wish } of spareGear(this.position)) gearKinds[type].wear(wish);
  }
}

/** What a hero could put on without taking anything off. */
export function spareGear(cardPos: number) {
  return Object.values(gearGroups).flatMap(({ slotsOf }) => {
    const slots = slotsOf(cardPos);
    const worn = slots.flatMap(({ item }) => item ?? []);
    const empty = slots.filter(({ item, buttonId = 0 }) => !item && getButtonOpenLevel(buttonId));
    return empty.flatMap(({ type, index = 0 }) => {
      const { bag, sort = bestFirst } = gearKinds[type];
      const slot = type === GearType.Equipment ? index + 1 : null;
      const [best] = kivra.DataMgr.getDataInst('Bag').getItemList(bag, slot, worn).sort(sort);
      if (!best) return [];
      worn.push(best);
      return [{ type, uid: best.uid, cardPos, equipPos: index + 1 }];
    });
  });
}

register(wear_all);
