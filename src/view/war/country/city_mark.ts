import type { CountryFight } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';
import { flagOf } from './flags';

const [DOT, SIEGE] = [0.5, 0.3];

/** A city on the smallest map: what its raiders leave behind, else a siege, else who holds it. */
export class city_mark extends BaseComponent {
  spMark!: Sprite;
  spSpoils!: Sprite;

  show({ country, attack, yellow = 0 }: Partial<CountryFight.WarCity>): void {
    const spoils = Config('vampire')?.[yellow]?.itemID;
    this.spSpoils.node.active = !!spoils;
    this.spMark.node.active = !spoils;
    if (spoils) this.autoSetItemSprite(this.spSpoils, spoils);
    const isSiege = !!attack?.length;
    this.spMark.spriteFrame = frameByName(isSiege ? 'war-clash' : `war-dot-${flagOf(country)}`);
    this.spMark.node.scale = isSiege ? SIEGE : DOT;
  }
}

register(city_mark);
