import type { CountryFight } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import {
  type Action,
  call,
  frameByName,
  type Label,
  moveTo,
  type Node,
  type Point,
  register,
  type Sprite,
  sequence,
} from '../../../engine';
import { Act } from '../../../entities/acts';
import { showTitle } from '../../../entities/titles';
import { characterOf } from '../../../helpers/things/figures';
import { getServTime } from '../../../helpers/time';
import type { fight_litpeomove_unit } from '../maps/fight_litpeomove_unit';
import { flagOf } from './flags';
import type { map_battle } from './map_battle';
import { progressOf } from './march_time';
import { showRecovery } from './recovery';

type MapTeam = CountryFight.MapTeam;
type March = Pick<MapTeam, 'to' | 'stime' | 'etime'>;

/** Seconds between two marks on the way of an own team. */
const MARK = 1;

/** Where soldiers stand when their leader goes to the right. */
export const SOLDIERS = [
  { kind: 'spear', x: -66, y: 12 },
  { kind: 'blade', x: -26, y: 20 },
  { kind: 'bow', x: -74, y: -10 },
  { kind: 'spear', x: -34, y: -14 },
];

/** Own teams stand so far from each other in a city, and others who march together go in three columns. */
const APART = 64;
/** Their names stand one below another, the first one's highest. */
const LINE = 26;
const TEAMS = 3;
const COLUMN = { x: 50, y: 28 };

/** A team on the map of the country war. It walks in step with the clock, however late it was seen. */
export class fight_move_unit extends BaseComponent {
  ndName!: Node;
  txtName!: Label;
  ndTitle!: Node;
  /** Turned to the left as a whole. */
  ndGroup!: Node;
  main!: fight_litpeomove_unit;
  soldiers!: Sprite[];
  spFlag!: Sprite;
  ndDust!: Node;
  ndRecover!: Node;
  mapId?: number;
  _mapCp: map_battle | undefined;
  roleId = 0;
  uid = 0;
  private record!: MapTeam;
  private way: readonly number[] = [];
  private step = 0;
  private each = 0;
  private untilMark = MARK;
  private walk: Action | undefined;

  setData(record: MapTeam): void {
    this.record = record;
    const { uid, player } = record;
    const [roleId, server, sex, job, country] = player.info ?? [];
    Object.assign(this, { roleId, uid });
    this.txtName.string = `S${server} ${player.name}(${uid})`;
    this.main.setModel(characterOf({ job, sex }, player.outfit) ?? '');
    for (const [place, { kind }] of SOLDIERS.entries()) {
      this.soldiers[place].spriteFrame = frameByName(`war-troop-${kind}-${flagOf(country)}`);
    }
    this.spFlag.spriteFrame = frameByName(`war-flag-${flagOf(country)}`);
    if (this.isOwn) this.ndName.y += LINE * (TEAMS - uid);
    this.setTitle();
  }

  /** Of the own teams the first one wears it: they often stand together. */
  setTitle(): void {
    showTitle(this.ndTitle, this.isOwn && this.uid > 1 ? null : this.record.player.info?.[5]);
  }

  get isOwn(): boolean {
    return this.roleId === RoleId;
  }

  get isPlayer(): boolean {
    return !this.isOwn;
  }

  override onLoad(): void {
    this.playRecoverAnim(this.isOwn && kivra.DataMgr.getDataInst('Battle').isTeamNowRecover(this.uid));
    this.setMoveTime(this.record);
  }

  playRecoverAnim(isRecovering: boolean): void {
    showRecovery(this.ndRecover, isRecovering);
  }

  /** Walks a way from now on, in place of the one under way. */
  setMoveTime(march: March): void {
    const { to = [], stime, etime } = march;
    this.stand();
    this.way = to;
    if (this.isOwn && to.length && stime === etime) this._mapCp?.moveCameraToMainCity();
    if (!to.length) return;
    const { step, first, each } = progressOf(march, getServTime());
    Object.assign(this, { step, each });
    const passed = this.placeIn(to[step - 1]);
    if (passed) this.node.setPosition(passed.x, passed.y);
    this.goOn(first);
  }

  placeIn(city?: number): Point | undefined {
    const place = this._mapCp?.getCityPos(city);
    if (!place || this.isOwn) return place && { x: place.x + APART * (this.uid - 2), y: place.y };
    const column = ((this.roleId + this.uid) % 3) - 1;
    return { x: place.x + COLUMN.x * column, y: place.y + COLUMN.y * column };
  }

  standIn(city?: number): void {
    this.stand();
    const place = this.placeIn(city);
    if (place) this.node.setPosition(place.x, place.y);
  }

  private stand(): void {
    if (this.walk) this.node.stopAction(this.walk);
    this.walk = undefined;
    this.ndDust.active = false;
    this.main.act(Act.stand);
  }

  private goOn(seconds: number): void {
    const target = this.placeIn(this.way[this.step]);
    if (!target) {
      this.arrive();
      return;
    }
    const { x, y } = target;
    this.ndGroup.setScale(x < this.node.x ? -1 : 1, 1);
    this.main.act(Act.walk);
    this.ndDust.active = true;
    const next = call(() => {
      this.step++;
      this.goOn(this.each);
    });
    this.walk = this.node.runAction(sequence(moveTo(seconds, x, y), next));
  }

  private arrive(): void {
    this.stand();
    if (this.isOwn) this._mapCp?.cleanAllUidWay(String(this.uid));
    else this._mapCp?.forget(this);
  }

  override update(dt: number): void {
    super.update(dt);
    // the nearer before those behind
    this.node.zIndex = -this.node.y;
    if (!this.walk || !this.isOwn) return;
    this.untilMark -= dt;
    if (this.untilMark > 0) return;
    this.untilMark = MARK;
    this._mapCp?.addWayPointMapLayer({ x: this.node.x, y: this.node.y }, String(this.uid));
  }
}

register(fight_move_unit);
