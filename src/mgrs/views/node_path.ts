import type { Node } from '../../engine';
import { type OpenViews, SCENES } from './open_views';

/** The nodes along a path of names, a view first: "main_sys/btnBag". Null while one of them is missing or hidden. */
export function nodesOnPath(views: OpenViews, parts: readonly string[], depth?: number): Node[] | null {
  const nodes: Node[] = [];
  for (const part of parts) {
    const node: Node | null = nodes.length
      ? (below(nodes.at(-1) as Node, part, depth) ?? null)
      : views.getUIByName(part);
    if (!node?.isValid || !node.active) return null;
    nodes.push(node);
  }
  return nodes;
}

/** Whether a view can be pointed at: it is in front, or it is a scene or a bottom view seen behind the main screen. */
export function isInFront(views: OpenViews, name: string): boolean {
  const top = views.topUI();
  if (!top || top.name === name) return !views.isUIShow('battle_scene_sys');
  if (top.name !== 'main_sys') return false;
  const bottom = views.isBotUIShow();
  return bottom ? bottom.name === name : SCENES.includes(name) && views._getSceneTopUI()?.name === name;
}

function below(node: Node, name: string, depth = Number.POSITIVE_INFINITY): Node | undefined {
  return node.children.map(child => child.find(name, depth - 1)).find(found => !!found) ?? undefined;
}
