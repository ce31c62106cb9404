import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { formatLongNumber } from '../../../helpers/texts/numbers';
import { flyUp } from '../../../kit/fly_up';

const CHANGE_PLACE = [24, -34] as const;

/** Shows the power of the team, which moves with everything that is done here. */
export class power_plate extends BaseComponent {
  lbPower!: Label;
  lbChange!: Label;
  private power: number | undefined;

  override onLoad(): void {
    this.addStateLister(() => this.show(), 'MsgRoleAttrUpdate');
    this.show();
  }

  private show(): void {
    const { power = 0 } = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
    const change = power - (this.power ?? power);
    this.power = power;
    this.lbPower.string = String(formatLongNumber(power));
    if (change) flyUp(this.lbChange, change, CHANGE_PLACE, { stay: 1.2 });
  }
}

register(power_plate);
