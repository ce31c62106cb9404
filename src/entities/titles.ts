import type { Node } from '../engine';
import { Config } from '../tables/config';

/** The room that one takes over a name. */
export const TITLE = { width: 180, height: 46 } as const;

/** Has a title float over somebody's head: a row of `title`, or nothing. */
export function showTitle(node: Node, title?: number | null): void {
  const anime = Config('title')?.[title ?? 0]?.anime;
  node.destroyAllChildren();
  node.active = !!anime;
  if (anime) node.addChild(kivra.ResMgr.createAnimById(anime));
}
