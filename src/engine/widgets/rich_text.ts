import { frameByName } from '../assets/frames';
import type { Component } from '../component';
import { contains, type Point } from '../geometry';
import type { TouchEvent } from '../input';
import type { Room } from '../text/layout';
import { parseMarkup, type Run } from '../text/markup';
import { TextVisual } from './text';
import { watched } from './visual';

type LinkHandler = (event: TouchEvent, argument: string) => void;

/** Text with markup. Its links call handlers of components on the same node: see `Component.links`. */
export class RichText extends TextVisual {
  /** Lines wrap at this width; 0: never. */
  declare maxWidth: number;
  /** Whether its links can be tapped. */
  declare handleTouch: boolean;

  static override readonly copied = [
    ...TextVisual.copied,
    ...watched<RichText>(RichText, { maxWidth: 0, handleTouch: true }),
  ];

  private parsed: readonly Run[] = [];

  protected get runs(): readonly Run[] {
    return this.parsed;
  }

  protected override findImage = frameByName;

  protected roomWithin(): Room {
    const { align, valign, maxWidth } = this;
    return { width: maxWidth, height: 0, align, valign, overflow: 'none' };
  }

  override changed(field?: string): void {
    if (field === 'string') this.parsed = parseMarkup(this.string);
    if (field === 'string' || field === 'handleTouch') this.listen();
    super.changed(field);
  }

  /** The link ("handler|argument") at a point in the node's space. */
  hitLink(point: Point): string | undefined {
    const { pieces } = this.layout;
    const { x, y, height } = this.node.rect;
    const place = { x: point.x - x, y: y + height - point.y };
    return pieces.find(piece => piece.link && contains(piece, place))?.link;
  }

  /** Touches that hit no link belong to what lies beneath. */
  private listen(): void {
    this.node?.targetOff(this);
    if (!this.handleTouch || !this.parsed.some(run => run.link)) return;
    this.node?.on('touch-start', this.touch, this);
    this.node?.on('touch-end', this.touch, this);
  }

  private touch(event: TouchEvent): void {
    const link = this.hitLink(this.node.toLocal(event.touch.location));
    event.swallow = !!link;
    if (link && event.type === 'touch-end') this.openLink(link, event);
  }

  private openLink(link: string, event: TouchEvent): void {
    const [name, ...rest] = link.split('|');
    for (const component of [...this.node.components]) {
      const { links } = component.constructor as typeof Component;
      if (!component.enabled || !links.includes(name)) continue;
      (component as unknown as Record<string, LinkHandler>)[name](event, rest.join('|'));
    }
  }
}
