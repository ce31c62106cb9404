import { Component, type Node, register } from '../../engine';
import { drawEach } from '../copies';
import { type ItemPrice, price_tag } from './price_tag';

/** Everything that something costs. */
export class cost_line extends Component {
  /** Copied for each price. */
  ndCost!: Node;

  setCosts(costs: readonly ItemPrice[]): void {
    drawEach(this.ndCost, price_tag, costs, (tag, cost) => tag.setPrice(cost));
  }
}

register(cost_line);
