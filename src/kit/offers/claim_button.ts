import { ScrollView } from '../../core/list/scroll_view';
import { Component, type Node, register } from '../../engine';
import { dressButton } from '../dress';

/** Seconds between two looks at the others: rows move, and what was claimed is gone. */
const GLANCE = 0.3;

/** Of several claims in a list only the first is red, the others are jade. */
export class claim_button extends Component {
  override onEnable(): void {
    this.schedule(this.compare, GLANCE, Number.POSITIVE_INFINITY, 0);
  }

  override onDisable(): void {
    this.unschedule(this.compare);
  }

  private readonly compare = () => {
    const claims = listAround(this.node).getComponentsInChildren(claim_button);
    const { y } = this.node.worldRect;
    const isFirst = !claims.some(other => other.awake && other.node.worldRect.y > y);
    dressButton(this.node, isFirst ? 'red' : 'jade');
  };
}

function listAround(node: Node): Node {
  for (let each: Node | null = node; each; each = each.parent) if (each.getComponent(ScrollView)) return each;
  return node;
}

register(claim_button);
