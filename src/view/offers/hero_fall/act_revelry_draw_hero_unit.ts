import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { camp_seal } from '../../../kit/heroes/camp_seal';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';

export interface Hero {
  id: number;
}

export interface HopedHero {
  idx: number;
  sel: boolean;
  hero: Hero;
  choose(entry: HopedHero): void;
}

/** A hero to hope for. */
export class act_revelry_draw_hero_unit extends BaseComponent {
  spFrame!: Sprite;
  cell!: item_cell;
  lbName!: Label;
  camp!: camp_seal;
  ndTick!: Node;
  private entry!: HopedHero;

  initData(_index: number, entry: HopedHero): void {
    const { id } = entry.hero;
    this.entry = entry;
    this.cell.setItem({ id });
    setTxtItemColor(this.lbName, { id });
    this.camp.setCamp(Config('card')?.[id]?.group);
    this.spFrame.spriteFrame = frameByName(entry.sel ? 'row-on' : 'row');
    this.ndTick.active = entry.sel;
  }

  didClick(): void {
    this.entry.choose(this.entry);
  }
}

register(act_revelry_draw_hero_unit);
