import { frameByName, Label, type Node, Sprite } from '../engine';
import { look } from './text';

const WORDS = { red: look.buttonRed, jade: look.buttonJade, off: look.buttonOff };

/** Has a `TextButton` look as one of another role: its ground, and the rim of its word. */
export function dress(button: Node, role: keyof typeof WORDS): void {
  button.getComponent(Sprite)!.spriteFrame = frameByName(`btn-${role}`);
  button.children[0].getComponent(Label)!.outline = WORDS[role].outline ?? null;
}
