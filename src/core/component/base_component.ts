import { type Action, type Atlas, type Component, fadeIn, Node, type Sprite } from '../../engine';
import { seekNodeByTag } from '../../helpers/nodes';
import { nativeBridge } from '../../lib/host';
import { getCardHeadPath, getCardPath, getHeadPath, getItemPath } from '../pictures/picture_paths';
import { Picturing } from './picturing';

const FADE_SECONDS = 0.3;
/** What changes how much the player has of something; the whole of it comes again after a lost link. */
const BAG_EVENTS = [
  'MsgBagDataRsp',
  'MsgItemDataUpdate',
  'MsgMapBagItemDataUpdate',
  'MsgUpdateCardBagRsp',
  'MsgRoleDataRsp',
  'MsgRoleAttrUpdate',
] as const;

/** What views, units and rows have in common. */
export abstract class BaseComponent extends Picturing {
  private fading: Action | undefined;

  /** Calls back whenever the player has more or less of something: goods, heroes or money. */
  followBag(show: () => void): void {
    this.followState(show, ...BAG_EVENTS);
  }

  // ---- pictures

  getHeadPath(...request: Parameters<typeof getHeadPath>) {
    return getHeadPath(...request);
  }

  getCardHeadPath(...request: Parameters<typeof getCardHeadPath>) {
    return getCardHeadPath(...request);
  }

  getItemPath(itemId: number): string {
    return getItemPath(itemId);
  }

  getCardPath(folder: string, name: string): string {
    return getCardPath(folder, name);
  }

  getCardHalfPath(folder: string, name: string): string {
    return getCardPath(folder, name);
  }

  setAltasSprite(sprite: Sprite, atlas: Atlas, name: string): void {
    const frame = atlas.frames.get(name);
    if (frame) sprite.spriteFrame = frame;
    else console.warn('没有图片--->', name);
  }

  // ---- nodes

  createNodeWithComponent<T extends Component>(type: new () => T): T {
    return new Node().addComponent(type);
  }

  /** The node itself or the nearest above it of that name. */
  seekParentByName(node: Node, name: string): Node | null {
    for (let each: Node | null = node; each; each = each.parent) if (each.name === name) return each;
    return null;
  }

  seekNodeByName(node: Node, name: string): Node | null {
    return node.seek(each => each.name === name);
  }

  seekNodeByTag(node: Node, tag: string | number): Node | null {
    return seekNodeByTag(node, tag);
  }

  /** A native shell shows views at once. */
  fadeIn(seconds = FADE_SECONDS): void {
    if (nativeBridge()) return;
    if (this.fading) this.node.stopAction(this.fading);
    this.node.opacity = 0;
    this.fading = this.node.runAction(fadeIn(seconds));
  }
}
