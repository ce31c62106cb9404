import type { Widgets } from '../../../../content/tables/forms';
import type { GuidestepRow } from '../../../../content/tables/main/guide.rows';
import { BaseComponent } from '../../../core/component/base_component';
import {
  call,
  delay,
  forever,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  type Rect,
  register,
  sequence,
} from '../../../engine';
import { type Joint, Points } from '../../../kit/effects/joint';
import { placePoint } from './edges';

/** By `arrows`: where it points, turned clockwise from above. */
const ARROWS: Record<number, { turn: number; x: number; y: number }> = {
  1: { turn: 90, x: 1, y: 0 },
  2: { turn: 270, x: -1, y: 0 },
  3: { turn: 180, x: 0, y: -1 },
  4: { turn: 0, x: 0, y: 1 },
};
const BOB = { length: 10, seconds: 0.5 };
/** By `hand`: 2 is mirrored. */
const FACING: Record<number, number> = { 1: 1, 2: -1 };
/** The middle of the hand, seen from its finger tip. */
const TIP = { x: 50, y: -50 };
const DRAG = { rest: 0.3, seconds: 1 };
const HALO = { size: 500, speed: 1000 };

/** The hand, arrow or drag hint of a step. */
export class guide_pointer extends BaseComponent {
  ndHandPos!: Node;
  ndHand!: Node;
  ndHandAct!: Node;
  /** Closes in on the hand after a touch beside the hole. */
  ndTipsHalo!: Node;
  ndArrowsPos!: Node;
  ndArrows!: Node;
  /** Lies along the way of a drag. */
  direction!: Joint;

  private step: GuidestepRow = {};

  /** `hole`: what the step points at. */
  show(step: GuidestepRow, hole: Rect | undefined): void {
    this.step = step;
    this.ndTipsHalo.active = false;
    this.showArrow(step);
    this.showHand(step);
    this.point(hole);
    this.showDrag(step);
  }

  /** The control may move. */
  point(hole: Rect | undefined): void {
    const { hand, handpos, handwidget, arrows, arrowspos, arrowswidget, arrowsdist = 0 } = this.step;
    if (hand && !this.isDragging) this.put(this.ndHandPos, handpos, handwidget, hole);
    const arrow = ARROWS[arrows ?? 0];
    if (!arrow || !this.put(this.ndArrowsPos, arrowspos, arrowswidget, hole)) return;
    this.ndArrowsPos.x += arrow.x * arrowsdist;
    this.ndArrowsPos.y += arrow.y * arrowsdist;
  }

  private get isDragging(): boolean {
    return !!this.step.handmove && !!this.step.direction?.length;
  }

  /** Where the table says, else in the middle of the hole. */
  private put(node: Node, place: readonly number[] | undefined, widgets: Widgets | undefined, hole?: Rect): boolean {
    const point = place ? placePoint(place, widgets) : hole && middleOf(hole);
    node.active = !!point;
    if (point) node.setPosition(point.x, point.y);
    return !!point;
  }

  private showArrow({ arrows }: GuidestepRow): void {
    const arrow = ARROWS[arrows ?? 0];
    this.ndArrowsPos.active = !!arrow;
    if (!arrow) return;
    const { length, seconds } = BOB;
    this.ndArrows.rotation = arrow.turn;
    this.ndArrows.setPosition(0, 0);
    this.ndArrows.stopAllActions();
    const there = moveTo(seconds, arrow.x * length, arrow.y * length);
    this.ndArrows.runAction(forever(sequence(there, moveTo(seconds, 0, 0))));
  }

  private showHand({ hand, handdist = 0, handdelay }: GuidestepRow): void {
    this.ndHandPos.active = !!hand;
    if (!hand) return;
    const { length, seconds } = BOB;
    this.ndHand.scaleX = FACING[hand] ?? 1;
    this.ndHand.x = handdist * (FACING[hand] ?? 1);
    this.ndHandAct.stopAllActions();
    this.ndHandAct.setPosition(TIP.x, TIP.y);
    this.ndHandAct.runAction(forever(sequence(moveBy(seconds, -length, length), moveBy(seconds, length, -length))));
    this.ndHand.active = !handdelay;
    if (handdelay) this.scheduleOnce(this.bringHand, handdelay / 100);
  }

  private readonly bringHand = () => {
    this.ndHand.active = true;
  };

  private showDrag({ direction, showbigarrows }: GuidestepRow): void {
    const way = direction?.[0];
    this.direction.node.active = !!way && !!showbigarrows;
    if (!way) return;
    const [from, to] = [way.start, way.ended].map(({ x, y, widget }) => placePoint([x, y], widget));
    this.direction.points = new Points(from, to);
    if (!this.isDragging) return;
    const { rest, seconds } = DRAG;
    const back = call(node => node.setPosition(from.x, from.y));
    this.ndHandPos.stopAllActions();
    this.ndHandPos.active = true;
    this.ndHandPos.runAction(forever(sequence(back, delay(rest), moveTo(seconds, to.x, to.y), delay(rest))));
  }

  hideBigArrow(): void {
    this.direction.node.active = false;
  }

  showHalo(): void {
    if (!this.ndHandPos.active) return;
    this.ndTipsHalo.active = true;
    this.ndTipsHalo.setPosition(this.ndHandPos.x, this.ndHandPos.y);
    this.ndTipsHalo.setSize(HALO.size, HALO.size);
  }

  override update(dt: number): void {
    super.update(dt);
    const { ndTipsHalo } = this;
    if (!ndTipsHalo.active) return;
    const size = ndTipsHalo.width - HALO.speed * dt;
    ndTipsHalo.active = size > 0;
    if (size > 0) ndTipsHalo.setSize(size, size);
  }
}

register(guide_pointer);
