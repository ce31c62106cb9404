import { BaseComponent } from '../../../core/component/base_component';
import { forever, register, rotateBy } from '../../../engine';

/** Turns where a picture is still on its way. */
export class common_whirl_unit extends BaseComponent {
  override onLoad(): void {
    this.node.runAction(forever(rotateBy(1, 360)));
  }
}

register(common_whirl_unit);
