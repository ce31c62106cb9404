import { cultureSteps } from '../../../../content/rules/gear';
import { fadeOut, fadeTo, type Label, moveTo, type Node, register, type Sprite, sequence } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { attributeTexts } from '../../../helpers/things/attributes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { progress_bar } from '../../../kit/progress_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { Piece } from '../gear/piece_after';
import { piece_view } from '../gear/piece_view';
import { CAP, type Kind, kinds, rowOf } from './kinds';
import { showPlace } from './steed_scene';

interface CultureData {
  item: Piece;
  /** 0 a mount, 1 a divine weapon. */
  type?: number;
}

const TEXT = { steps: 1001057, capped: 1001075 };
/** Seconds before each step, and until an answer is given up. */
const [REST, PATIENCE] = [0.5, 3];
/** Of the window, with the price and the button and without. */
const HEIGHT = { high: 798, low: 562 };
/** A mount waits, and walks to the manger while it is fed; a weapon hangs in the middle. */
const PLACE = { waiting: -84, eating: -58, middle: 0 };
const WALK = 0.3;
const FLASH = { opacity: 190, rise: 0.08, fall: 0.35 };

/** Raises the culture of a mount or a divine weapon level by level, until the player stops it or it can't go on. */
export class card_autohorse_pop extends piece_view {
  lbTitle!: Label;
  ndWindow!: Node;
  ndPlaces!: Node[];
  spPiece!: Sprite;
  ndManger!: Node;
  ndGlow!: Node;
  lbName!: Label;
  bar!: progress_bar;
  ndFlash!: Node;
  gains!: attribute_list;
  /** All that is gone at the highest level. */
  ndNext!: Node;
  lbSteps!: Label;
  cost!: price_tag;
  ndStart!: Node;
  lbStart!: Label;
  ndStop!: Node;

  private kind: Kind = kinds[0];
  private price: RewardEntry<number>[] = [];
  private isRunning = false;
  /** Seconds left for an answer. */
  private patience = 0;

  override initData({ item, type = 0 }: CultureData): void {
    this.kind = kinds[type];
    this.piece = item;
    const { texts, isWeapon } = this.kind;
    const { id } = item;
    this.lbTitle.string = i18n(texts.training);
    this.lbStart.string = texts.start;
    showPlace(this.ndPlaces, isWeapon);
    this.autoSetSprite(this.spPiece, `art/large/${Config('item')?.[id]?.icon}`);
    this.spPiece.node.x = isWeapon ? PLACE.middle : PLACE.waiting;
    this.ndManger.active = !isWeapon;
    this.ndGlow.active = isWeapon;
    setTxtItemColor(this.lbName, { id });
    this.show();
  }

  override initWidget(): void {
    this.followPieces(this.kind.event);
  }

  // ---- what is shown

  protected override show(): void {
    const { kind, piece } = this;
    const { lv = 0, rank = 0 } = piece;
    const row = rowOf(kind, piece);
    const { next } = cultureSteps(row, rank);
    const isTop = lv >= this.highest;
    this.bar.setProgress(this.cap ? lv / this.cap : 1, `${lv}/${this.cap}`);
    const gains = kivra.DataMgr.getDataInst('Card').getCultureUp(piece, kind.isWeapon);
    const added = (place: number) => attributeTexts(row!.cultureattr![place]).value;
    this.gains.setAttributes(
      gains.slice(0, 4).map((gain, place) => ({ ...attributeTexts(gain), gain: isTop ? '' : added(place) })),
    );
    this.ndNext.active = !isTop;
    this.ndWindow.height = isTop ? HEIGHT.low : HEIGHT.high;
    this.lbSteps.string = next ? i18n(TEXT.steps, ...next) : '';
    this.price = getItemDataAtStr(row?.cultureitem, false).slice(0, 1);
    if (this.price.length) this.cost.setPrice(this.price[0]);
  }

  /** The highest level that any rank allows. */
  private get highest(): number {
    return Number(setting(this.kind.caps, [])[CAP.lv]);
  }

  /** Of the rank that the piece has. */
  private get cap(): number {
    const { now } = cultureSteps(rowOf(this.kind, this.piece), this.piece.rank);
    return Math.min(now?.[1] ?? 0, this.highest);
  }

  // ---- step by step

  didClickStart(): void {
    this.setRunning(true);
    this.waitForStep();
  }

  didClickStop(): void {
    this.setRunning(false);
  }

  private setRunning(on: boolean): void {
    this.isRunning = on;
    this.patience = 0;
    this.unschedule(this.takeStep);
    this.ndStart.active = !on;
    this.ndStop.active = on;
    if (this.kind.isWeapon) return;
    const { node } = this.spPiece;
    node.stopAllActions();
    node.runAction(moveTo(WALK, on ? PLACE.eating : PLACE.waiting, node.y));
  }

  private waitForStep(): void {
    this.patience = PATIENCE;
    this.scheduleOnce(this.takeStep, REST);
  }

  private readonly takeStep = () => {
    const { piece, kind, price } = this;
    const isCapped = (piece.lv ?? 0) >= this.cap;
    if (isCapped) tell(TEXT.capped);
    if (isCapped || !canAfford(price)) this.setRunning(false);
    else kind.raise.lv(piece.uid);
  };

  /** Goes on when the last step has come, and with no other piece than the player saw. */
  protected override change(changed: readonly Piece[] = []): void {
    const { uid, lv = 0 } = this.piece;
    super.change(changed);
    if (this.piece.uid !== uid) this.setRunning(false);
    else if ((this.piece.lv ?? 0) > lv) this.flash();
    if (this.isRunning && changed.some(piece => piece.uid === uid)) this.waitForStep();
  }

  protected override leave(): void {
    this.setRunning(false);
    super.leave();
  }

  /** A level was gained. */
  private flash(): void {
    this.ndFlash.runAction(sequence(fadeTo(FLASH.rise, FLASH.opacity), fadeOut(FLASH.fall)));
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.patience) return;
    this.patience = Math.max(0, this.patience - dt);
    if (!this.patience) this.setRunning(false);
  }
}

register(card_autohorse_pop);
