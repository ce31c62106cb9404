import type { RoleimageRow } from '../../../../content/tables/common/basis.rows';
import { BaseComponent } from '../../../core/component/base_component';
import type { SpriteList } from '../../../core/pictures/sprite_list';
import { type Node, register, type Sprite } from '../../../engine';

/** A role that can be chosen: its head in the frame of its job. */
export class role_create_unit extends BaseComponent {
  vexaJob!: SpriteList;
  spHead!: Sprite;
  ndLight!: Node;

  role!: RoleimageRow;
  private tapped!: () => void;

  setInfo(role: RoleimageRow, tapped: () => void): void {
    this.role = role;
    this.tapped = tapped;
    this.vexaJob.index = (role.job ?? 1) - 1;
    this.autoSetSprite(this.spHead, `art/roleimage/${role.model}`);
  }

  get isLit(): boolean {
    return this.ndLight.active;
  }

  showLight(on: boolean): void {
    this.ndLight.active = on;
  }

  didClickRole(): void {
    this.tapped();
  }
}

register(role_create_unit);
