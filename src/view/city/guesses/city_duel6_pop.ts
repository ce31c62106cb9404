import type { FightParty } from '../../../../content/made/messages';
import { register } from '../../../engine';
import { view_base } from '../../view_base';

interface OpenData {
  /** Told of whom the player has chosen. */
  click(finalist: FightParty.Contestant): void;
}

/** The player chooses one of the finalists. */
export class city_duel6_pop extends view_base {
  private click!: OpenData['click'];
  private chosen: FightParty.Contestant | undefined;

  override initData({ click }: OpenData): void {
    this.click = click;
  }

  didClickSule(): void {
    if (!this.chosen) return;
    this.click(this.chosen);
    this.close();
  }
}

register(city_duel6_pop);
