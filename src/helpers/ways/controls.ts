import type { Node } from '../../engine';

/** The control along "view/node/node", while its view is in front. */
export function controlAt(path: string): Node | undefined {
  return kivra.ViewMgr.getNodeFromPath(path)?.at(-1);
}
