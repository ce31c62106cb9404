import type { Common, Replies } from '../../../../content/made/messages';
import { BUTTON, VIEW } from '../../../../content/names';
import { moveTo, type Node, type Point, type Prefab, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { view_base } from '../../view_base';
import { Carrying } from './carrying';
import type { flag_board } from './flag_board';
import { main_embattle_unit } from './main_embattle_unit';
import { FEET, PLACES, placeAt, rowOf } from './places';

/** Chat lines with the line-up of whoever sent them. */
const SHARED_LINEUPS = 11;
/** Seconds between two of them. */
const SHARE_REST = 3;
const [TOO_OFTEN, SHARED] = [1001445, 1001468];
const WALK_SECONDS = 0.15;

/** Who stands where in battle: heroes are carried from place to place, or tapped one after the other. */
export class main_embattle_sys extends view_base {
  pfbTank!: Prefab<main_embattle_unit>;
  ndContent!: Node;
  /** The places, those of the front row first. */
  ndAddTank!: Node[];
  ndHeroes!: Node;
  /** Marks the chosen hero, or the place under the one who is carried. */
  ndRing!: Node;
  flags!: flag_board;

  /** By place. */
  private readonly heroes: (main_embattle_unit | undefined)[] = [];
  private carrying!: Carrying<main_embattle_unit>;
  private chosen = -1;
  /** The server has not answered the last move. */
  private isMoving = false;
  private shareRest = 0;

  override initWidget(): void {
    this.carrying = new Carrying(this.ndContent, {
      moved: point => this.mark(placeAt(point)),
      dropped: (hero, point, { touch }) => this.drop(hero, point, !touch.isDrag),
      cancelled: hero => this.settle(hero),
    });
    for (const slot of kivra.NewStore.getData('fightGroupData').list ?? []) this.addHero(slot);
    for (const [place, node] of this.ndAddTank.entries()) node.on('touch-end', () => this.choose(place), this);
    this.addStateLister(move => this.changeOver(move), 'MsgChangeFightPosRsp');
    this.addStateLister(() => this.settleAll(), 'MsgError');
  }

  override update(dt: number): void {
    super.update(dt);
    this.shareRest = Math.max(0, this.shareRest - dt);
  }

  // ---- heroes

  private addHero(slot: Common.Slot): void {
    const node = this.pfbTank.instantiate();
    const hero = node.getComponent(main_embattle_unit) as main_embattle_unit;
    hero.setData(slot, event => {
      // whoever is carried already has to be put down
      if (!this.flags.isOpen || this.carrying.holds(hero)) this.carrying.hear(event, hero);
    });
    this.heroes[hero.place] = hero;
    node.setPosition(PLACES[hero.place].x, PLACES[hero.place].y);
    this.ndHeroes.addChild(node);
  }

  private drop(hero: main_embattle_unit, point: Point, isTap: boolean): void {
    const place = placeAt(point);
    if (isTap || place < 0 || place === hero.place) this.settle(hero);
    if (isTap) this.choose(hero.place);
    else if (place >= 0 && place !== hero.place) this.move(hero.place, place);
  }

  /** The first tap chooses a hero, the second one a place. */
  private choose(place: number): void {
    if (this.flags.isOpen) return;
    const { chosen } = this;
    this.chosen = chosen < 0 && this.heroes[place] ? place : -1;
    this.mark(this.chosen);
    if (chosen >= 0 && chosen !== place) this.move(chosen, place);
  }

  private mark(place: number): void {
    this.ndRing.active = place >= 0;
    if (place >= 0) this.ndRing.setPosition(PLACES[place].x, PLACES[place].y + FEET);
  }

  private move(from: number, to: number): void {
    if (this.isMoving) {
      this.settleAll();
      return;
    }
    this.isMoving = true;
    kivra.Net.request(Proto_MAP.Card.MsgChangeFightPosReq, { pos: from + 1, tarPos: to + 1 });
  }

  private changeOver({ pos, tarPos }: Replies['MsgChangeFightPosRsp']): void {
    const { heroes } = this;
    const [from, to] = [pos - 1, tarPos - 1];
    [heroes[from], heroes[to]] = [heroes[to], heroes[from]];
    this.isMoving = false;
    for (const place of [from, to]) {
      const hero = heroes[place];
      if (!hero) continue;
      hero.place = place;
      this.settle(hero);
    }
  }

  private settleAll(): void {
    this.isMoving = false;
    for (const hero of this.heroes) if (hero) this.settle(hero);
  }

  /** To the middle of the hero's own place. */
  private settle(hero: main_embattle_unit): void {
    if (this.carrying.holds(hero)) return;
    const { x, y } = this.middleOf(hero.place);
    hero.node.stopAllActions();
    hero.node.runAction(moveTo(WALK_SECONDS, x, y));
    this.mark(this.chosen);
  }

  /** Flags move the rows aside. */
  private middleOf(place: number): Point {
    const { isOpen, shifts } = this.flags;
    const { x, y } = PLACES[place];
    return { x: x + (isOpen ? shifts[rowOf(place)] : 0), y };
  }

  // ---- buttons

  didClickFlag(): void {
    if (!isBtnOpen(BUTTON.flags)) {
      showBtnOpenTips(BUTTON.flags);
      return;
    }
    this.chosen = -1;
    this.mark(-1);
    this.flags.open(!this.flags.isOpen);
    for (const hero of this.heroes) if (hero) this.giveWay(hero);
  }

  /** Flags take the place of the heroes, whose names tell whom each of them will strengthen. */
  private giveWay({ node, ndFigure, place }: main_embattle_unit): void {
    const { x, y } = this.middleOf(place);
    ndFigure.active = !this.flags.isOpen;
    node.stopAllActions();
    node.setPosition(x, y);
  }

  didClickFlagUp(): void {
    openDesignatedUI(VIEW.flags);
  }

  didClickCorp(): void {
    openDesignatedUI(VIEW.troops);
  }

  didClickCMecha(): void {
    openDesignatedUI(VIEW.machines);
  }

  didClickShareBtn(): void {
    if (this.shareRest) {
      tell(TOO_OFTEN);
      return;
    }
    this.shareRest = SHARE_REST;
    kivra.Net.request(Proto_MAP.Card.MsgShareGroupReq, { channel: SHARED_LINEUPS });
    tell(SHARED);
  }
}

register(main_embattle_sys);
