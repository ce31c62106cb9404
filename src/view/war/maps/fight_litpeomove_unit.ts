/*
 * Loads a figure in the background and remembers the model, clip and direction wanted meanwhile.
 * Calls may therefore come before it is there; the latest values are applied on arrival, and later
 * ones go straight to the figure.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import { Act } from '../../../entities/acts';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { Config } from '../../../tables/config';

/** A small figure that acts. */
export class fight_litpeomove_unit extends BaseComponent {
  ndFigure!: Node;
  private figure: entity_static_player | undefined;
  private model = '';
  private clip: string = Act.stand;
  /**
   * Keeps a second `setModel` from fetching another figure while the first is on its way.
   */
  private isLoading = false;
  private direction = 0;

  /** By its row of `image`. */
  setData(imageId: number): void {
    this.setModel(Config('image')?.[imageId]?.model ?? '');
  }

  setModel(model: string): void {
    this.model = model;
    if (this.figure) this.show(this.figure);
    else if (!this.isLoading) this.fetch();
  }

  act(clip: string): void {
    if (clip === this.clip) return;
    this.clip = clip;
    if (this.figure) this.show(this.figure);
  }

  setDirection(direction: number): void {
    this.direction = direction;
    this.figure?.updateDiretion(direction);
  }

  private fetch(): void {
    this.isLoading = true;
    kivra.EntityMgr.createRolePlayerByPath(this.model, null, true, (figure, node) => {
      // The component may be gone by the time the figure arrives; its node has no parent yet, so
      // it has to be destroyed here.
      if (!this.isValid) {
        node.destroy();
        return;
      }
      this.figure = figure;
      // it loads what it does as soon as it is there
      this.show(figure);
      this.ndFigure.addChild(node);
      if (this.direction) figure.updateDiretion(this.direction);
    });
  }

  private show(figure: entity_static_player): void {
    figure.setRolePath(this.model, null, true, this.clip);
  }
}

register(fight_litpeomove_unit);
