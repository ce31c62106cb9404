/*
 * Gathers one option for each slot of a pack and raises them together as CHOSEN when the player
 * confirms. The options report their taps through a callback made for each slot, and the first of
 * each row reports itself while the rows are being filled, so a slot with options has a choice
 * from the start. Nothing is sent to the server here; the pack's row does that on CHOSEN.
 */
import { register } from '../../../engine';
import type { row_grid } from '../../../kit/row_grid';
import { view_base } from '../../view_base';
import type { hallween_keepcharging2_unit, Option } from './hallween_keepcharging2_unit';
import { CHOSEN, type Choices, type Chosen } from './packs';

interface OpenData {
  /** Of the pack, from 0. */
  pos: number;
  itemList: Choices;
}

/** Lets the player choose one thing for each slot of a pack. */
export class hallween_keepcharging_pop extends view_base {
  slots!: row_grid<hallween_keepcharging2_unit>[];
  private pos = 0;
  private readonly chosen: { unit: hallween_keepcharging2_unit; option: number }[] = [];

  override initData({ pos, itemList }: OpenData): void {
    this.pos = pos;
    this.slots.forEach((slot, at) => {
      const options = itemList[at + 1] ?? [];
      // Places count from 0 but options from 1: the third option, at place 2, is kept as 3.
      const click = (unit: hallween_keepcharging2_unit, place: number) => this.choose(at, unit, place + 1);
      // a slot stands in a frame of its own
      if (slot.node.parent) slot.node.parent.active = !!options.length;
      slot.showItem(options.map((item): Option => ({ ...item, pos: at + 1, click })));
    });
  }

  private choose(slot: number, unit: hallween_keepcharging2_unit, option: number): void {
    // The former mark goes first. When the same option is tapped again, the reverse order would
    // leave it unmarked.
    this.chosen[slot]?.unit.settChoose(false);
    this.chosen[slot] = { unit, option };
    unit.settChoose(true);
  }

  didClickChoose(): void {
    const chosen: Chosen = { pos: this.pos, chooseItem: this.chosen.map(({ option }) => option) };
    kivra.NewStore.triggerDesignListener(CHOSEN, chosen);
    this.close();
  }
}

register(hallween_keepcharging_pop);
