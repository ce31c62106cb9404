import { sublimation } from '../../../../content/rules/gear';
import { BaseComponent } from '../../../core/component/base_component';
import { getItemPath } from '../../../core/pictures/picture_paths';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { attributeTexts, setOneString } from '../../../helpers/things/attributes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { cost_line } from '../../../kit/things/cost_line';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { isBelow } from '../../../mgrs/data/card/badges/costs';
import { Config } from '../../../tables/config';
import type { Piece } from '../gear/piece_after';
import { CAP, type Kind, kinds } from './kinds';
import { showPlace } from './steed_scene';
import type { vein_node } from './vein_node';

const TITLE = 1002902;
/** Steps of a round, and for how long a whole one shines. */
const ROUND = 4;
const SHINE = 1;

/** Sublimation: step after step lights a node; four of them are a round. */
export class ndsublimation extends BaseComponent {
  /** Of mounts, and of divine weapons. */
  ndRoads!: Node[];
  spPiece!: Sprite;
  lbTitle!: Label;
  nodes!: vein_node[];
  /** What the piece gains with the next step, or has after the last one. */
  next!: attribute_list;
  now!: attribute_list;
  costs!: cost_line;
  ndRaise!: Node;
  ndLight!: Node;

  private kind: Kind = kinds[0];
  private piece: Piece | undefined;
  /** What the next step brings, in words. */
  private gain = '';
  private price: RewardEntry<number>[] = [];

  override onLoad(): void {
    this.followBag(() => this.showLight());
  }

  setData(piece: Piece, kind: Kind): void {
    const level = sublimation(piece);
    const isRaised = piece.uid === this.piece?.uid && level > sublimation(this.piece ?? piece);
    const isFull = !isBelow(level, kind.caps, CAP.sublime);
    const steps = Config(`${kind.rows}raise`);
    this.piece = piece;
    this.kind = kind;
    this.lbTitle.string = i18n(TITLE, level, level);
    showPlace(this.ndRoads, kind.isWeapon);
    this.autoSetSprite(this.spPiece, getItemPath(piece.id));
    this.gain = isFull ? '' : setOneString(steps?.[level + 1]?.attr?.[0]);
    this.showNodes(level, isRaised, isFull);
    const list = (isFull ? steps?.[level] : steps?.[level + 1])?.allattr ?? [];
    const texts = list.map(attribute => attributeTexts(attribute));
    this.now.setAttributes(isFull ? texts : []);
    this.next.setAttributes(isFull ? [] : texts);
    this.price = isFull ? [] : getItemDataAtStr(steps?.[level + 1]?.cost, false);
    this.costs.setCosts(this.price);
    this.ndRaise.active = !isFull;
    this.showLight();
  }

  /** A round that has just become whole shines for a moment before the next one begins. */
  private showNodes(level: number, isRaised: boolean, isFull: boolean): void {
    const lit = isFull ? ROUND : level % ROUND;
    const isWhole = isRaised && !lit;
    this.unschedule(this.beginRound);
    this.light(isWhole ? ROUND : lit);
    if (isWhole) this.scheduleOnce(this.beginRound, SHINE);
    if (isRaised) this.nodes[(level - 1) % ROUND].swell();
  }

  private readonly beginRound = () => this.light(0);

  private light(count: number): void {
    for (const [place, node] of this.nodes.entries()) node.show(place < count, place === count ? this.gain : '');
  }

  private showLight(): void {
    this.ndLight.active = !!this.piece && this.kind.lights.sublime(this.piece);
  }

  didClickRaise(): void {
    const { price, kind, piece } = this;
    if (price.length && canAfford(price)) kind.raise.sublime(piece?.uid);
  }
}

register(ndsublimation);
