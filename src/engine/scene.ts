import { engine } from './engine';
import { Input } from './input';
import { Node } from './node';

/** The top of the tree: its lower left corner is the origin of the world, its size the visible part of it. */
export const scene = new Node('scene');
scene.setAnchor(0, 0);
scene.becomeScene();

export const input = new Input(scene);
engine.input = input;
