import type { Common } from '../../../../content/made/messages';
import { Component, type Node, register } from '../../../engine';
import { getButtonOpenLevel } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { bestFirst } from '../pick/card_up_pop';
import { gearGroups } from '../team/gear_groups';
import { GearType, gearKinds } from '../team/gear_kinds';

/** Puts the best spare pieces on a hero. The button is there while any would do him good. */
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

/** The best piece for each slot that is empty, or that holds a worse one. */
export function spareGear(cardPos: number) {
  return Object.values(gearGroups).flatMap(({ slotsOf }) => {
    const slots = slotsOf(cardPos);
    let worn = slots.flatMap(({ item }) => item ?? []);
    const isOpen = ({ item, buttonId = 0 }: (typeof slots)[number]) => item || getButtonOpenLevel(buttonId);
    // who fills an empty slot takes nobody's place
    const emptyFirst = slots.filter(isOpen).sort((one, other) => Number(!!one.item) - Number(!!other.item));
    return emptyFirst.flatMap(({ type, index = 0, item }) => {
      const { bag, sort = bestFirst } = gearKinds[type];
      const slot = type === GearType.Equipment ? index + 1 : null;
      const others = worn.filter(piece => piece !== item);
      const [best] = kivra.DataMgr.getDataInst('Bag').getItemList(bag, slot, others).sort(sort);
      if (!best || (item && !isWorse(item, best, type))) return [];
      worn = [...others, best];
      return [{ type, uid: best.uid, cardPos, equipPos: index + 1 }];
    });
  });
}

const qualityOf = ({ id }: Common.Item) => Config('item')?.[id]?.quality ?? 0;

/** Culture and stars of a mount or a weapon stay with it: only the player can weigh them against a better one. */
function isWorse(worn: Common.Item, spare: Common.Item, type: GearType): boolean {
  const isCultured = [GearType.Mount, GearType.Weapon].includes(type) && (worn.lv || worn.star);
  return !isCultured && qualityOf(worn) < qualityOf(spare);
}

register(wear_all);
