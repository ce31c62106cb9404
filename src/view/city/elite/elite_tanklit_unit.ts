import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { city_tanklit_unit } from '../recruit/city_tanklit_unit';

const TOO_POOR = 1002305;
const SURE = 1002306;

/** A hero of a camp, who joins for the points of its draws. */
export class elite_tanklit_unit extends city_tanklit_unit {
  protected override tooPoor = TOO_POOR;

  protected override question(name: string, cost: number): string {
    return i18n(SURE, cost, name);
  }
}

register(elite_tanklit_unit);
