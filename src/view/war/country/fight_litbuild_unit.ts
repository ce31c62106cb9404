import type { CountrycityRow } from '../../../../content/tables/war/war.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';
import { townOf } from './flags';

/** A city on the small map of the country war. */
export class fight_litbuild_unit extends BaseComponent {
  spTown!: Sprite;
  ndSiege!: Node;
  private row: CountrycityRow = { id: 0 };
  private town = '';

  initCity(city: number): void {
    this.row = Config('countrycity')![city];
  }

  override onLoad(): void {
    this.followState(() => this.show(), 'MsgCityUpdate');
    this.show();
  }

  private show(): void {
    const { country, attack } = kivra.DataMgr.getDataInst('Battle').getCityData(this.row.id);
    const town = townOf(this.row, country);
    if (town !== this.town) this.autoSetSprite(this.spTown, town);
    this.town = town;
    this.ndSiege.active = !!attack?.length;
  }

  /** From here the way leads to the city itself. */
  didClick(): void {
    kivra.ViewMgr.closeUI('fight_litmap_sys');
    kivra.ViewMgr.getUIJsByName('fight_main_sys')?.goTo(this.row.id);
  }
}

register(fight_litbuild_unit);
