/*
 * Keeps a ring prefab, a place, a picture and a number, and draws anew as they are set, so they
 * may come in any order. Nothing is made until place, prefab and picture are there; then the ring
 * is added to the place once, and later draws find it there by its name.
 */
import { Component, type Node, type Prefab, register, type SpriteFrame } from '../../engine';
import { common_circle_unit } from './common_circle_unit';

/** Shows a number in a ring, which is made where it is to stand. */
export class Circle extends Component {
  private ringPrefab: Pick<Prefab, 'instantiate'> | undefined;
  private place: Node | undefined;
  private value: number | undefined;
  private picture: SpriteFrame | undefined;
  private turn = 0;

  get pfbCircle(): Pick<Prefab, 'instantiate'> | undefined {
    return this.ringPrefab;
  }
  set pfbCircle(prefab: Pick<Prefab, 'instantiate'> | undefined) {
    this.ringPrefab = prefab;
    this.draw();
  }

  get content(): Node | undefined {
    return this.place;
  }
  set content(node: Node | undefined) {
    this.place = node;
    this.draw();
  }

  get number(): number | undefined {
    return this.value;
  }
  set number(value: number | string | undefined) {
    this.value = numberIn(value);
    this.draw();
  }

  get frame(): SpriteFrame | undefined {
    return this.picture;
  }
  set frame(frame: SpriteFrame | undefined) {
    this.picture = frame;
    // Taking the picture away leaves the last ring standing, where draw would set the width of the
    // place to 0.
    if (frame) this.draw();
  }

  /** Degrees from above, clockwise. */
  setNumRotation(degrees: number | string): void {
    this.turn = numberIn(degrees) ?? 0;
    this.draw();
  }

  private draw(): void {
    const { place, ringPrefab, picture, value } = this;
    if (!place) return;
    if (!ringPrefab || !picture) {
      place.width = 0;
      return;
    }
    // NaN, as from 'seven', and negative numbers leave the ring as it was, whereas undefined goes
    // on and empties the label.
    if (value !== undefined && !(value >= 0)) return;
    const ring = place.find(common_circle_unit.name) ?? ringPrefab.instantiate();
    if (!ring.parent) place.addChild(ring);
    (ring.getComponent(ring.name) as common_circle_unit).setNumAndFrame(value, picture, this.turn);
  }
}

const numberIn = (value: unknown) =>
  typeof value === 'number' || typeof value === 'string' ? Number(value) : undefined;

register(Circle);
