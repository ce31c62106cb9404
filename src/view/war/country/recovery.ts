import type { Node } from '../../../engine';

const HEALING = 50_006;

/** Shows on a node whether a team recovers. */
export function showRecovery(node: Node, isRecovering: boolean): void {
  node.active = isRecovering;
  if (isRecovering && !node.children.length) node.addChild(kivra.ResMgr.createAnimById(HEALING));
}
