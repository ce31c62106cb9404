/*
 * Runs a figure on the patrol map, either the player's own or that of somebody else.
 * `initRoleData` comes first and decides by the way given which of the two it is; `onLoad` then
 * sets up rings, tapping, speed and listeners accordingly. Messages refresh the role, its health
 * and the tries, while `update` handles the clock of a fight and the strolling of others. A tap on
 * another one stops him and opens his orders, and each order closes them again before it sends or
 * refuses its request.
 */
import type { Cruise } from '../../../../content/made/messages';
import { COUNTER, SETTING } from '../../../../content/names';
import { type Label, type Node, type Point, register } from '../../../engine';
import { entity_cityPlayer } from '../../../entities/map/entity_cityPlayer';
import type { MapObject } from '../../../entities/map/map_entity';
import { showTitle } from '../../../entities/titles';
import { tell } from '../../../helpers/tell';
import { getNetCount, getOneTypeCount } from '../../../helpers/things/counts';
import { characterOf } from '../../../helpers/things/figures';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getClockAtTimeStamp, isTimeStampEffective } from '../../../helpers/time';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import type { world_map_sys } from './world_map_sys';

const TEXT = { noTries: 1001492, robbedOften: 1001493, expelled: 2200006 };
/** Pixels a second of the others. */
const STROLL = 50;
/** Larger than in the town, where houses are smaller, too. */
const SCALE = 290;
/** How high the name floats. */
const NAME = { usual: 152, overFight: 196 };
/** Beyond this there is no room for orders at the right of somebody. */
const RIGHT_END = 2100;
/** Whoever was chosen stands before all others, with his orders. */
const IN_FRONT = 20_000;

/** Somebody on the map of the patrol: the player, or another one, who can be looked at, robbed and driven away. */
export class entity_worldPlayer extends entity_cityPlayer implements MapObject {
  /** With the title over it. */
  ndName!: Node;
  txtName!: Label;
  ndTitle!: Node;
  /**
   * Marks the player's own figure.
   */
  ndOwnRing!: Node;
  /**
   * Its visibility is the state of being chosen: `isChosen`, `update` and `hideCircleAndBtn` all
   * read it.
   */
  ndRing!: Node;
  /** What can be done to him. */
  ndOrders!: Node;
  orders!: Node[];
  txtRob!: Label;
  /** Is shown while he fights. */
  ndFight!: Node;
  health!: progress_bar;
  ndTap!: Node;
  /**
   * True for the others, who have a way to stroll, and false for the player's own figure.
   */
  isPlayer = false;
  private role!: Cruise.PatrolRole;
  private way: Point[] = [];
  /**
   * Index in `way` of the point last headed for.
   */
  private next = 0;

  /**
   * Has to run before `onLoad`, which reads the role and `isPlayer`. The way is copied because
   * `stroll` reverses it in place, and the caller's list must keep its order.
   */
  initRoleData(role: Cruise.PatrolRole, way: readonly Point[]): void {
    this.role = role;
    this.way = [...way];
    this.isPlayer = way.length > 0;
  }

  override onLoad(): void {
    super.onLoad();
    const { role, isPlayer } = this;
    this.txtName.string = role.name;
    this.ndOwnRing.active = !isPlayer;
    this.ndTap.active = isPlayer;
    if (isPlayer) this.RUNSPEED = STROLL;
    this.addStateLister(({ list = [] }) => this.takeNews(list), 'MsgEnterHomeRsp');
    this.followState(() => this.showTries(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.followState(() => this.showTitle(), 'MsgTitleUpdate');
    this.showTries();
    this.showTitle();
    this.showRole();
    if (!isPlayer) this._mapCp?.bindCameraOnNode(this.node);
  }

  override _setDefaultCardPath(): void {
    const model = characterOf(this.role, this.role.outfit);
    if (model) this.dress({ model, scale: SCALE });
  }

  // ---- what is known of him

  private takeNews(list: readonly Cruise.PatrolRole[]): void {
    // The message lists many roles; one that does not name this figure changes nothing.
    const role = list.find(({ roleId }) => roleId === this.role.roleId);
    if (!role) return;
    this.role = role;
    this.showRole();
  }

  /**
   * Sums health over the whole team: 30 of 100 and 50 of 100 give 80 / 200 = 0.4. An empty team
   * gives 0 / 0, which is NaN, and `|| 0` turns that into an empty bar. Whoever is away is hidden;
   * if it is the player himself, he is told so and the map closes.
   */
  private showRole(): void {
    const { hp = [], leaveTime } = this.role;
    const sum = (name: 'hp' | 'maxHp') => hp.reduce((all, each) => all + each[name], 0);
    this.health.setProgress(sum('hp') / sum('maxHp') || 0, '');
    const isAway = isTimeStampEffective(leaveTime);
    this.node.active = !isAway;
    if (!isAway || this.isPlayer) return;
    tell(TEXT.expelled);
    kivra.ViewMgr.closeUI('world_map_sys');
  }

  private showTries(): void {
    this.txtRob.string = `掠夺${getNetCount(COUNTER.patrolRobbery)}`;
  }

  /**
   * The title of others comes with their role, the player's own from the store, so that a change
   * of it shows at `MsgTitleUpdate`.
   */
  private showTitle(): void {
    showTitle(this.ndTitle, this.isPlayer ? this.role.title : kivra.NewStore.getData('titleInfo').currentDress);
  }

  override update(dt: number): void {
    super.update(dt);
    const { bossTime } = this.role;
    const isFighting = isTimeStampEffective(bossTime);
    this.ndFight.active = isFighting;
    this.ndName.y = isFighting ? NAME.overFight : NAME.usual;
    // The bar carries no text of its own from `showRole`; in a fight the clock is written over it,
    // anew at each update.
    if (isFighting) this.health.lbText.string = getClockAtTimeStamp(bossTime);
    // Somebody chosen does not set off again while his orders are open, and a new stretch begins
    // only from state 'F', which `move` takes for standing.
    if (this.isPlayer && !this.ndRing.active && this._stateMachine.state === 'F') this.stroll();
  }

  // ---- walking

  /** To the end of the way, and back. */
  private stroll(): void {
    // With three points `next` runs 1, 2 and then 3, which is past the end. The way is reversed
    // and `next` set to 1, the middle point, since he already stands at point 0 of the reversed
    // way. A way of one point gives no target, so he stays.
    this.next++;
    if (this.next >= this.way.length) {
      this.way.reverse();
      this.next = 1;
    }
    const target = this.way[this.next];
    // A blocked point is skipped: `next` has moved on already, so a later update tries the one
    // after it.
    if (target && !this._mapCp?.isBlock(target)) this.moveTo(target, undefined, true);
  }

  override move(): void {
    // Read before `super.move()`, which may change the state. The screen is called to follow only
    // when the player's own figure starts from standing.
    const hasStood = this._stateMachine.state === 'F';
    super.move();
    const screen = this._mapCp?._curScene as world_map_sys | undefined;
    if (hasStood && this.isMainRole) screen?.followOwn();
  }

  // ---- being chosen

  didClickPeople(): void {
    // The map gets the click first, at the place of this figure. Choosing comes last, so he ends
    // up chosen whatever that click did to his ring.
    const { node, _mapCp: map } = this;
    map?.didClickMap({ x: node.x, y: node.y });
    this.stop();
    const side = node.x > RIGHT_END ? -1 : 1;
    // `Math.abs` makes this repeatable: an order at 104 goes to -104 beyond the right end and back
    // to 104 elsewhere, however often he is tapped.
    for (const order of this.orders) order.x = side * Math.abs(order.x);
    node.zIndex = IN_FRONT;
    this.choose(true);
  }

  get isChosen(): boolean {
    return this.ndRing.active;
  }

  private choose(isChosen: boolean): void {
    this.ndRing.active = isChosen;
    this.ndOrders.active = isChosen;
  }

  /**
   * Does nothing for somebody not chosen, so it can be called for all without running `_posChange`
   * in vain.
   */
  hideCircleAndBtn(): void {
    if (!this.ndRing.active) return;
    this.choose(false);
    this._posChange();
  }

  didClickLook(): void {
    this.hideCircleAndBtn();
    kivra.Net.request(Proto_MAP.OtherPeople.MsgOtherPeopleDataReq, { roleId: this.role.roleId });
  }

  /**
   * The player's tries are checked before how often the other has been robbed. If a battle is open
   * already, the orders stay as they are.
   */
  didClickRob(): void {
    if (isBattleOpen()) return;
    this.hideCircleAndBtn();
    const { robCount } = this.role;
    // A missing count is treated like none left.
    if (!getOneTypeCount(COUNTER.patrolRobbery)?.today) tell(TEXT.noTries);
    else if (robCount >= Number(setting(SETTING.mostSuffered, 0))) tell(TEXT.robbedOften);
    else this.fight('reward', Proto_MAP.Cruise.MsgCruiseRobReq);
  }

  didClickOut(): void {
    if (isBattleOpen()) return;
    this.hideCircleAndBtn();
    this.fight('expelreward', Proto_MAP.Cruise.MsgCruiseExpelReq);
  }

  private fight(spoils: 'reward' | 'expelreward', request: typeof Proto_MAP.Cruise.MsgCruiseRobReq): void {
    const { name, homeId, roleId: tarRoleId } = this.role;
    const gains = getItemDataAtStr(Config('cruiserob')?.[1]?.[spoils], false);
    askForBattle({ name, gains }, request, { homeId, tarRoleId });
  }
}

register(entity_worldPlayer);
