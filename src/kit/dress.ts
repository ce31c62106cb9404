import { frameByName, Label, type Node, Sprite } from '../engine';
import { look } from './text';

const WORDS = { red: look.buttonRed, jade: look.buttonJade, off: look.buttonOff };
type Role = keyof typeof WORDS;

/** Gives the ground of a button, and the rim of its word, the colours of another role. */
export function dress(ground: Sprite, word: Label, role: Role): void {
  ground.spriteFrame = frameByName(`btn-${role}`);
  word.outline = WORDS[role].outline ?? null;
}

/** The same for a `TextButton`. */
export function dressButton(button: Node, role: Role): void {
  dress(button.getComponent(Sprite)!, button.children[0].getComponent(Label)!, role);
}
