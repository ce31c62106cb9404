import { type Component, cloneNode, type Node } from '../engine';

/** Draws each entry on a copy of the sample, beside it. Copies that are left over are hidden. */
export function drawEach<S extends Component, E>(
  sample: Node,
  script: new () => S,
  entries: readonly E[],
  draw: (copy: S, entry: E, place: number) => void,
): void {
  const holder = sample.parent as Node;
  while (holder.children.length <= entries.length) holder.addChild(cloneNode(sample));
  holder.children.slice(1).forEach((copy, place) => {
    copy.active = place < entries.length;
    if (copy.active) draw(copy.getComponentsInChildren(script)[0], entries[place], place);
  });
}
