import { Component, type Label, type Node, register } from '../../../engine';
import type { AttributeValue } from '../../../global/attributes';
import { setOneString } from '../../../helpers/things/attributes';
import type { cost_line } from '../../../kit/things/cost_line';
import type { Growth } from './equipment_growth';

/** What a piece of gear has on one track, what the next step brings and costs, and the button for it. */
export class growth_row extends Component {
  lbNow!: Label;
  lbNext!: Label;
  /** All that is gone after the last step. */
  ndNext!: Node;
  ndCosts!: Node;
  costs!: cost_line;
  ndRaise!: Node;
  ndLight!: Node;

  /** A piece that is only looked at can't be raised. */
  show({ now, next, costs, isFull, canRaise }: Growth, isRaised: boolean): void {
    this.lbNow.string = attributeLine(now);
    this.lbNext.string = attributeLine(next);
    this.ndNext.active = !isFull;
    this.ndCosts.active = isRaised && !isFull;
    this.costs.setCosts(costs);
    this.ndRaise.active = isRaised && !isFull;
    this.ndLight.active = canRaise;
  }
}

const attributeLine = (list: readonly AttributeValue[]) =>
  list.map(({ type, value }) => setOneString([type, value])).join('  ');

register(growth_row);
