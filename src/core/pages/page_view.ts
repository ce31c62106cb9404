import { Node, register, Scroll, type TouchEvent } from '../../engine';

/** A page that was pulled this part of its length off its place turns. */
const PULL = 0.2;
const TURN_SECONDS = 0.3;

/**
 * Pages side by side, or one below the other, of which one fills the view. Only those in sight are active. Raises
 * "page-turning" on its node when another one becomes the current page, and when there are more or fewer.
 */
export class PageView extends Scroll {
  static override readonly copied = [...Scroll.copied, 'scrollSensitivity'];

  override vertical = false;
  override horizontal = true;
  override inertia = false;
  override softEdges = false;
  /** How far the pages go with the finger. */
  scrollSensitivity = 1;
  private current = 0;
  /** Each page lies in one of its size. */
  private wrappers: Node[] = [];

  override onLoad(): void {
    this.makeContent();
    super.onLoad();
    this.layPages();
  }

  override onEnable(): void {
    super.onEnable();
    this.node.on('scrolling', this.hideUnseen, this);
    this.node.on('scroll-ended', this.rest, this);
  }

  // ---- pages

  private makeContent(): void {
    if (this.content) return;
    this.content = new Node('content');
    this.content.setAnchor(0, 1);
    this.node.addChild(this.content);
  }

  addPage(page: Node): void {
    this.insertPage(page, this.wrappers.length);
  }

  insertPage(page: Node, index: number): void {
    this.makeContent();
    const wrapper = new Node('page');
    wrapper.setAnchor(0, 1);
    wrapper.setSize(page.width, page.height);
    page.setPosition(page.anchorX * page.width, (page.anchorY - 1) * page.height);
    wrapper.addChild(page);
    this.content.addChild(wrapper);
    this.wrappers.splice(index, 0, wrapper);
    this.layPages();
  }

  removePageAtIndex(index: number): void {
    const wrapper = this.wrappers[index];
    if (!wrapper) return;
    this.wrappers.splice(index, 1);
    this.content.removeChild(wrapper);
    this.layPages();
  }

  destroyAllPages(): void {
    this.content.destroyAllChildren();
    this.wrappers = [];
    this.layPages();
  }

  getPages(): Node[] {
    return this.wrappers.map(({ children: [page] }) => page);
  }

  getPage(index: number): Node | undefined {
    return this.wrappers[index]?.children[0];
  }

  getCurrentPage(): Node | undefined {
    return this.getPage(this.current);
  }

  getCurrentPageIndex(): number {
    return this.current;
  }

  private layPages(): void {
    let [x, y] = [0, 0];
    for (const wrapper of this.wrappers) {
      wrapper.setPosition(x, y);
      if (this.horizontal) x += wrapper.width;
      else y -= wrapper.height;
    }
    const { width, height, anchorX, anchorY } = this.node;
    this.content.setSize(this.horizontal ? x : width, this.horizontal ? height : -y);
    this.content.setPosition(-anchorX * width, (1 - anchorY) * height);
    this.scrollToPage(this.current, 0);
    this.node.emit('page-turning');
  }

  // ---- turning

  scrollToPage(index: number, seconds = TURN_SECONDS): void {
    const next = Math.max(0, Math.min(this.wrappers.length - 1, index));
    const hasTurned = next !== this.current;
    this.current = next;
    const { x = 0, y = 0 } = this.wrappers[next] ?? {};
    this.scrollToOffset(x, -y, seconds);
    if (hasTurned) this.node.emit('page-turning');
    if (!seconds) this.rest();
  }

  override drag(dx: number, dy: number): void {
    super.drag(dx * this.scrollSensitivity, dy * this.scrollSensitivity);
  }

  protected override onTouchEnd(event: TouchEvent): void {
    const wasHeld = this.finger !== undefined;
    super.onTouchEnd(event);
    if (wasHeld && this.finger === undefined) this.scrollToPage(this.pulledTo());
  }

  /** The page that the finger has brought into the view. */
  private pulledTo(): number {
    const wrapper = this.wrappers[this.current];
    if (!wrapper) return 0;
    const { x, y } = this.offset;
    const pull = this.horizontal ? (x - wrapper.x) / wrapper.width : (y + wrapper.y) / wrapper.height;
    if (Math.abs(pull) < PULL) return this.current;
    return this.current + Math.sign(pull) * Math.max(1, Math.round(Math.abs(pull)));
  }

  // ---- what is seen

  private hideUnseen(): void {
    const { x, y } = this.offset;
    const { width, height } = this.node;
    for (const wrapper of this.wrappers) {
      const [left, top] = [wrapper.x - x, -wrapper.y - y];
      wrapper.children[0].active = left < width && left + wrapper.width > 0 && top < height && top + wrapper.height > 0;
    }
  }

  private rest(): void {
    for (const [index, page] of this.getPages().entries()) page.active = index === this.current;
  }
}

register(PageView);
