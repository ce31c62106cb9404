import { HOUR, WEEK } from '../../../../content/rules/time';
import type { MaincityarrRow, MaincityRow } from '../../../../content/tables/city/city.rows';
import { BaseComponent } from '../../../core/component/base_component';
import type { RedPoint } from '../../../core/component/redpoint';
import { fadeIn, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { getBuildDataById } from '../../../helpers/data';
import { tell } from '../../../helpers/tell';
import { isTimeStampEffective } from '../../../helpers/time';
import { openFunction } from '../../../helpers/ways/functions';
import { getBtnOpenTips, isBtnOpen, showBtnOpenTips } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { followBuildings } from '../buildings/follow_buildings';
import type { building_look } from './building_look';
import type { time_bar } from './time_bar';

const TEXT = { levelNeeded: 1001274, resting: 1001494 };
const [WORLD_GATE, WAR_GATE] = [23, 24];
const APPEARING = 0.25;
/** How long the gate to the world stays barred at most. */
const REST = HOUR;

/** A building of the city. A tap collects what it has, leads to its function, or tells when that opens. */
export class entity_build extends BaseComponent {
  look!: building_look;
  /** Of a closed building. */
  ndLock!: Node;
  txtLockLv!: Label;
  /** Floats over the building while something there calls for the player. */
  ndTopMove!: Node;
  spTopMove!: Sprite;
  redPoint!: RedPoint;
  /** Until the next level, and until the next yield or the next way out. */
  work!: time_bar;
  reward!: time_bar;
  private row: MaincityarrRow = { id: 0 };
  private isOpen = false;
  private isCalling = false;

  initBuild(rowId: number): void {
    this.row = Config('maincityarr')![rowId];
  }

  override onLoad(): void {
    followBuildings(this, () => this._initBuidInfo());
    this.followState(() => this._setLockState(), 'MsgRoleAttrUpdate', 'MsgMainPassLvUpdate');
    this.addStateLister(() => this._setEnterCd(), 'MsgCruiseInfoRsp');
    this.work.timeUp = () => this._initBuidInfo();
    this._setStaticInfo();
    this._setLockState();
    this._initBuidInfo();
    this._setTopIcon();
    this._setEnterCd();
  }

  private _setStaticInfo(): void {
    const { picture, name = '', buildid } = this.row;
    // the tutorial finds a building by its number
    this.node._nickName = buildid;
    // without its picture, name and badge would hang in the air
    this.node.opacity = 0;
    this.look.setPicture(`art/citybuild/${picture}`, name, () => this.node.runAction(fadeIn(APPEARING)));
  }

  private get buttonId(): number {
    return this.row.buttonid ?? 0;
  }

  private _setLockState(): void {
    const isOpen = isBtnOpen(this.buttonId);
    this.look.setOpen(isOpen);
    this.ndLock.active = !isOpen && this.row.buildid !== WORLD_GATE;
    this.txtLockLv.string = isOpen ? '' : getBtnOpenTips(this.buttonId, TEXT.levelNeeded) || '';
    if (isOpen !== this.isOpen) {
      this.isOpen = isOpen;
      this._initBuidInfo();
    }
  }

  // ---- what the server tells

  private get level(): MaincityRow | undefined {
    const { buildid = 0 } = this.row;
    const building = getBuildDataById(buildid);
    return building ? rowWith('maincity', { buildid, lv: building.lv }) : undefined;
  }

  private _initBuidInfo(): void {
    const building = getBuildDataById(this.row.buildid ?? 0);
    const { level } = this;
    if (!building || !level || !this.isOpen) return;
    const { lvcd = 0, type, rwdcd = 0 } = level;
    this.look.setLevel(level);
    this.work.countTo(building.lvExpire, lvcd);
    this.look.setBusy(this.work.isCounting);
    const isPaying = (type === 'CITYHERO' || type === 'CITYTONG') && !this.work.isCounting;
    if (isPaying) this.reward.countTo(building.rwdExpire + WEEK, rwdcd, true);
    else this.reward.hide();
    this.showCall();
  }

  private _setTopIcon(): void {
    const { tips } = this.row;
    if (!tips) return;
    this.autoSetSprite(this.spTopMove, `art/${tips}`);
    this.redPoint.setRPCallfunc(value => {
      this.isCalling = !!value;
      this.showCall();
    });
    this.redPoint.setRPKey(this.buttonId);
  }

  private showCall(): void {
    this.ndTopMove.opacity = this.isCalling && !this.work.isCounting ? OPAQUE : 0;
  }

  private get leaveTime(): number {
    return kivra.NewStore.getData('CruiseInfo').list?.leaveTime ?? 0;
  }

  private _setEnterCd(): void {
    if (this.row.buildid === WORLD_GATE) this.reward.countTo(this.leaveTime, REST);
  }

  // ---- touches

  didClickBuild(): void {
    const { buildid: buildId = 0 } = this.row;
    const building = getBuildDataById(buildId);
    if (!isBtnOpen(this.buttonId)) showBtnOpenTips(this.buttonId);
    else if (this.level?.type === 'CITYTRIPOD' && building && building.itemList?.length) {
      kivra.Net.request(Proto_MAP.MainCity.MsgGetRwdByBuildIdReq, { buildId });
    } else if (buildId === WORLD_GATE) this.enterWorld();
    else if (buildId === WAR_GATE) {
      globalThis.EnterBat = true;
      kivra.Net.request(Proto_MAP.CountryFight.MsgEnterReq);
    } else openFunction(this.buttonId);
  }

  private enterWorld(): void {
    if (isTimeStampEffective(this.leaveTime)) {
      tell(TEXT.resting);
      return;
    }
    globalThis.EnterHome = true;
    kivra.Net.request(Proto_MAP.Cruise.MsgEnterHomeReq);
  }

  didClickUpSpeed(): void {
    kivra.ViewMgr.showUI('build_speedup_sys', null, 0, { buildId: this.row.buildid ?? 0 });
  }
}

register(entity_build);
