import type { Common } from '../../../../content/made/messages';
import { OPAQUE, type Point } from '../../../engine';
import type { entity_newPlayer } from '../../../entities/entity_newPlayer';
import { Side } from '../../../global/battle';
import { stretch } from '../../../global/limits';
import { LEADER } from '../../../global/team';
import type { IdleUnit } from '../../../mgrs/battle/idle_fight';
import { Config } from '../../../tables/config';
import type { main_scene_sys } from './main_scene_sys';

type Hero = Common.Member;

/** The middle of both sides, and how much further apart their rows may stand in a high window. */
const [MIDDLE, WIDEST] = [209, 1.3];

/** Where a place of the design is in this window. */
export function placeIn({ x, y }: Point): Point {
  return { x, y: MIDDLE + (y - MIDDLE) * stretch(WIDEST) };
}

/** By position: the front column from top to bottom, then the one behind it. */
const PLACES: Record<number, Point> = {
  1: { x: 0, y: 360 },
  2: { x: -28, y: 228 },
  3: { x: -56, y: 96 },
  4: { x: -154, y: 322 },
  5: { x: -182, y: 190 },
  6: { x: -210, y: 58 },
};

/** The player's line-up as units that march over the land. */
export class Formation {
  readonly units: entity_newPlayer[] = [];
  /** Positions whose unit is being loaded. */
  private readonly expected = new Set<number>();

  constructor(private readonly stage: main_scene_sys) {}

  // ---- who marches

  /** Every position of the line-up has its unit, dressed as the hero who stands there. */
  follow(): void {
    const { list = [] } = kivra.NewStore.getData('fightGroupData');
    for (const { pos } of list) {
      const hero = heroAt(pos);
      const unit = this.unitAt(pos) ?? this.units.find(each => !list.some(place => place.pos === each.pos));
      if (unit && hero) {
        this.dress(unit, hero);
        this.station(unit, pos);
      } else if (hero && !this.expected.has(pos)) this.add(pos);
    }
  }

  private unitAt(pos: number): entity_newPlayer | undefined {
    return this.units.find(unit => unit.pos === pos);
  }

  /** On the march it changes over at once, in a fight after its next blow. */
  private station(unit: entity_newPlayer, pos: number): void {
    if (unit.pos === pos) return;
    Object.assign(unit, { pos, beginPos: placeIn(PLACES[pos]) });
    if (!this.stage._stopMove) unit.moveBackPos();
  }

  private add(pos: number): void {
    this.expected.add(pos);
    const failed = () => this.expected.delete(pos);
    kivra.EntityMgr.createNewPlayer(unit => {
      this.stage._addObjList.push(() => {
        this.expected.delete(pos);
        this.place(unit, pos);
      });
    }, failed);
  }

  private place(unit: entity_newPlayer, pos: number): void {
    // the line-up may have changed meanwhile
    const hero = heroAt(pos);
    if (!hero || this.unitAt(pos)) {
      unit.node.destroy();
      return;
    }
    const { stage } = this;
    const beginPos = placeIn(PLACES[pos]);
    const isMain = hero.pos === LEADER;
    Object.assign(unit, { side: Side.own, pos, beginPos, _mapCp: stage, showTop: true, cardInfo: hero, isMain });
    unit.setPosition(beginPos);
    stage.ndAddPar.addChild(unit.node);
    unit.setMarching(!stage._stopMove);
    this.units.push(unit);
  }

  private dress(unit: entity_newPlayer, hero: Hero): void {
    const before = unit.cardInfo as Hero;
    unit.cardInfo = hero;
    if (before.uid === hero.uid && before.id === hero.id) return;
    unit.isMain = hero.pos === LEADER;
    unit._updateTank(hero);
    unit.setTitle();
  }

  // ---- what it does together

  setMarching(on: boolean): void {
    for (const unit of this.units) unit.setMarching(on);
  }

  /** Back to their places, with whoever has fallen. */
  regroup(): void {
    for (const unit of this.units) {
      unit.node.active = true;
      unit.node.opacity = OPAQUE;
      unit.recoverHP();
      unit.moveBackPos();
    }
  }

  /** Ready for a fight: everybody at full strength. */
  muster(): IdleUnit[] {
    return this.units.map(unit => {
      const { maxHP: maxHp, attack, id } = unit.cardInfo as Hero;
      unit.initAttr({ maxHp, attack });
      return {
        hp: maxHp,
        maxHp,
        attack,
        pos: unit.pos,
        side: Side.own,
        skillId: Config('card')?.[id]?.skill?.[1] ?? 0,
      };
    });
  }
}

/** The hero whom the line-up has at a position. */
function heroAt(pos: number): Hero | undefined {
  const { NewStore } = kivra;
  const place = NewStore.getData('fightGroupData').list?.find(each => each.pos === pos);
  return NewStore.getData('groupData').list?.find(({ uid }) => uid === place?.uid);
}
