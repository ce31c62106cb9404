import { ScrollView } from '../../core/list/scroll_view';
import { Component, frameByName, type Label, type Node, register, Sprite } from '../../engine';
import { look } from '../text';

/** Seconds between two looks at the others: rows move, and what was claimed is gone. */
const GLANCE = 0.3;

/** Of several claims in a list only the first is red, the others are jade. */
export class claim_button extends Component {
  lbText!: Label;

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
    this.node.getComponent(Sprite)!.spriteFrame = frameByName(isFirst ? 'btn-red' : 'btn-jade');
    this.lbText.outline = (isFirst ? look.buttonRed : look.buttonJade).outline ?? null;
  };
}

function listAround(node: Node): Node {
  for (let each: Node | null = node; each; each = each.parent) if (each.getComponent(ScrollView)) return each;
  return node;
}

register(claim_button);
