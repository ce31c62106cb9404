import { BaseComponent } from '../../core/component/base_component';
import { register, type Sprite } from '../../engine';
import { currentStageRow } from '../../helpers/ways/stages';

/** Shows a folder of landscapes: that of the stage, if the battle has none of its own. */
export class battle_land extends BaseComponent {
  /** From back to front, as the pictures are numbered. */
  spLayers!: Sprite[];

  show(folder = currentStageRow()?.map): void {
    this.spLayers.forEach((sprite, place) => {
      this.autoSetSprite(sprite, `map/${folder}/${place + 1}`, undefined, true);
    });
  }
}

register(battle_land);
