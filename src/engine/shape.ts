import { type Color, OPAQUE, toColor, WHITE } from './color';
import { type Handler, Listeners } from './events';
import { Matrix, type Point, type Rect } from './geometry';

/** What changed on a node since the last drawing. */
export const Change = { place: 1, look: 2, children: 4, content: 8 } as const;

/** Measures a node's size from its content, when somebody asks for it. */
export interface Sizer {
  measure(): void;
}

export const leaning = ({ x, y }: Point, up = 1): Matrix =>
  new Matrix(1, up * Math.tan((y * Math.PI) / 180), up * Math.tan((x * Math.PI) / 180), 1);

/**
 * Where a node stands and how large it is. y points up; positions count from the parent's anchor point;
 * rotation is in degrees, clockwise; opacity (0 to 255) multiplies down the tree, colour does not.
 */
export abstract class Shape {
  private events: Listeners | undefined;
  private sizer: Sizer | undefined;
  private px = 0;
  private py = 0;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private sx = 1;
  private sy = 1;
  private turn = 0;
  private lean: Point | undefined;
  private alpha = OPAQUE;
  private tint = WHITE;

  abstract readonly parent: Shape | null;
  /** Notes a change, in bits of `Change`, for the next drawing. */
  abstract mark(change: number): void;

  // ---- place

  get x(): number {
    return this.px;
  }
  set x(x: number) {
    this.setPosition(x, this.py);
  }
  get y(): number {
    return this.py;
  }
  set y(y: number) {
    this.setPosition(this.px, y);
  }
  get scaleX(): number {
    return this.sx;
  }
  set scaleX(x: number) {
    this.setScale(x, this.sy);
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(y: number) {
    this.setScale(this.sx, y);
  }
  get scale(): number {
    return this.sx;
  }
  set scale(scale: number) {
    this.setScale(scale, scale);
  }
  get rotation(): number {
    return this.turn;
  }
  set rotation(degrees: number) {
    if (degrees === this.turn) return;
    this.turn = degrees;
    this.mark(Change.place);
  }

  /** By how many degrees its upright lines lean to the right, and its level ones rise. */
  get skew(): Point | undefined {
    return this.lean;
  }
  set skew(skew: Point | undefined) {
    this.lean = skew;
    this.mark(Change.place);
  }

  setPosition(x: number, y: number): void {
    if (x === this.px && y === this.py) return;
    this.px = x;
    this.py = y;
    this.mark(Change.place);
    if (this.events) this.emit('position-changed');
  }

  setScale(x: number, y = x): void {
    if (x === this.sx && y === this.sy) return;
    this.sx = x;
    this.sy = y;
    this.mark(Change.place);
    if (this.events) this.emit('scale-changed');
  }

  // ---- size

  get width(): number {
    this.sizer?.measure();
    return this.w;
  }
  set width(width: number) {
    this.setSize(width, this.h);
  }
  get height(): number {
    this.sizer?.measure();
    return this.h;
  }
  set height(height: number) {
    this.setSize(this.w, height);
  }
  get anchorX(): number {
    return this.ax;
  }
  set anchorX(x: number) {
    this.setAnchor(x, this.ay);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(y: number) {
    this.setAnchor(this.ax, y);
  }

  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    this.w = width;
    this.h = height;
    this.mark(Change.content);
    if (this.events) this.emit('size-changed');
  }

  setAnchor(x: number, y = x): void {
    if (x === this.ax && y === this.ay) return;
    this.ax = x;
    this.ay = y;
    this.mark(Change.content);
    if (this.events) this.emit('anchor-changed');
  }

  /** Has the size measured by its content whenever it is read. */
  measureBy(sizer: Sizer | undefined): void {
    this.sizer = sizer;
  }

  // ---- look

  get opacity(): number {
    return this.alpha;
  }
  set opacity(opacity: number) {
    const within = Math.max(0, Math.min(OPAQUE, opacity));
    if (within === this.alpha) return;
    this.alpha = within;
    this.mark(Change.look);
    if (this.events) this.emit('opacity-changed', this);
  }
  get color(): Color {
    return this.tint;
  }
  set color(color: Color | string) {
    const next = toColor(color);
    if (next === this.tint) return;
    this.tint = next;
    this.mark(Change.content);
  }

  // ---- events

  on(type: string, handler: Handler, owner?: object, capture?: boolean): void {
    this.events ??= new Listeners();
    this.events.add(type, handler, owner, capture);
  }

  off(type: string, handler?: Handler, owner?: object, capture?: boolean): void {
    this.events?.remove(type, handler, owner, capture);
  }

  targetOff(owner: unknown): void {
    this.events?.removeOwner(owner);
  }

  emit(type: string, ...args: unknown[]): void {
    this.events?.call(type, args);
  }

  get listeners(): Listeners | undefined {
    return this.events;
  }

  /** Forgets every listener. */
  protected silence(): void {
    this.events = undefined;
  }

  // ---- spaces

  /** From this node's space (its anchor point is 0, 0) to the parent's. */
  get matrix(): Matrix {
    const angle = (-this.turn * Math.PI) / 180;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    const upright = new Matrix(cos * this.sx, sin * this.sx, -sin * this.sy, cos * this.sy, this.px, this.py);
    return this.lean ? upright.after(leaning(this.lean)) : upright;
  }

  get worldMatrix(): Matrix {
    return this.parent ? this.parent.worldMatrix.after(this.matrix) : this.matrix;
  }

  /** Its content's rectangle in its own space. */
  get rect(): Rect {
    const { width, height } = this;
    return { x: -this.ax * width, y: -this.ay * height, width, height };
  }

  get worldRect(): Rect {
    return this.worldMatrix.bounds(this.rect);
  }

  toWorld(point: Point): Point {
    return this.worldMatrix.apply(point);
  }

  /** A node that is scaled to nothing has no way back: its own origin stands for every point. */
  toLocal(point: Point): Point {
    return this.worldMatrix.inverse()?.apply(point) ?? { x: 0, y: 0 };
  }
}
