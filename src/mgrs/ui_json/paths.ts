import type { Node } from '../../engine';

/** Finds a node by the names on the way to it from the top of the tree; the node itself, where the path ends with its name. */
export function seekNodeByPath(node: Node, path: unknown): Node | undefined {
  if (typeof path !== 'string') {
    console.warn('节点路径不是文字：', node.name);
    return undefined;
  }
  const names = path.split('/');
  const last = names.at(-1);
  let top = node;
  while (top.parent) top = top.parent;
  if (top.name !== names[0]) return node.name === last ? node : undefined;
  let found = [top];
  for (const name of names.slice(1)) {
    found = found.flatMap(each => each.children.filter(child => child.name === name));
  }
  return found.find(each => each.name === last);
}
