import { Button, type Node } from '../../engine';

/** Calls back when an arrow is tapped, which may be a plain picture. */
export function onTap(arrow: Node | undefined, call: () => void): void {
  if (!arrow) return;
  if (!arrow.getComponent(Button)) arrow.addComponent(Button);
  arrow.on('click', call);
}
