import type { GuidestepRow } from '../../../content/tables/main/guide.rows';
import { type Component, Node, Scroll } from '../../engine';
import { Config } from '../../tables/config';
import { callAction, callActions } from './actions';

/** What a step shows itself on. */
export interface Place {
  /** From the view's root down; all of them have to stay. */
  nodes?: Node[];
  /** What the player is to tap. */
  target?: Node;
}

/** A list that can show where one of its entries stands. */
interface ListOfItems extends Component {
  getItems?(item: number | string): Node[] | undefined;
}

const DIRECT = 1;
const SCROLL_SECONDS = 0.3;

/** What lies in a town or a list may have been moved out of sight. */
export function bringIntoSight(target: Node): void {
  for (let node = target.parent; node; node = node.parent) node.getComponent(Scroll)?.centre(target, SCROLL_SECONDS);
}

/** Nothing while the step cannot be shown. */
export function placeOf(step: GuidestepRow): Place | undefined {
  const nodes = step.view ? kivra.ViewMgr.getNodeFromPath(step.view) : undefined;
  if (nodes === null || !callActions(step.canshowaction)) return undefined;
  if (step.node) return controlOf(step.node);
  if (!step.rect?.length && step.item?.length) return entryOf(step.item[0]);
  return { nodes };
}

function controlOf(id: number): Place | undefined {
  const { actionnode, node } = Config('guidenode')?.[id] ?? {};
  if (actionnode) {
    const target = callAction(actionnode);
    return target instanceof Node && target.activeInHierarchy ? { nodes: [target], target } : undefined;
  }
  const nodes = node && kivra.ViewMgr.getNodeFromPath(node, DIRECT);
  return nodes ? { nodes, target: nodes.at(-1) } : undefined;
}

function entryOf({ view, script, item }: NonNullable<GuidestepRow['item']>[number]): Place | undefined {
  const nodes = kivra.ViewMgr.getNodeFromPath(view);
  const list = nodes?.at(-1)?.getComponent(script) as ListOfItems | null | undefined;
  const target = list?.getItems?.(item)?.find(node => node.isValid && node.active);
  return nodes && target ? { nodes: [...nodes, target], target } : undefined;
}
