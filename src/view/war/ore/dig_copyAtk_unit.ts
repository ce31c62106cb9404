/*
 * Fills one gallery of the board from a place and decides what a click on it does. `initData`
 * keeps the place, and `isOwn` and `canRob` are worked out from it anew at each use, for the marks
 * as well as for the click. The player's own gallery counts down its remaining time in each frame;
 * another's shows the owner's level in the same label.
 */
import type { DigOre } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName, setTxtItemColor } from '../../../helpers/texts/colors';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond } from '../../../helpers/time';
import { Config } from '../../../tables/config';
import { hasTries } from '../../main/battle/launch';
import { minerOf } from './ores';

interface Place {
  /** Nothing for a free place. */
  digData?: DigOre.Ore;
  /** Among the player's targets, from 1. */
  pos: number;
}

/**
 * The ore with this id cannot be robbed, whoever digs it.
 */
const GUARDED = 4;
const MOST_ROBBERS = 3;
const COLUMNS = 3;
const MARK = 68;
const TEXT = { own: 1001250, left: 1001251, guarded: 1001269, robbed: 1001259 };

/** A gallery with the ore that somebody digs there. */
export class dig_copyAtk_unit extends BaseComponent {
  ndContent!: Node;
  /** Mirrored on the right side of the board. */
  ndScene!: Node;
  ndOwn!: Node;
  spMiner!: Sprite;
  spHeap!: Sprite;
  /** Tells whether it can be robbed, over the heap. */
  ndMark!: Node;
  ndFree!: Node;
  ndBlocked!: Node;
  txtOre!: Label;
  txtOwner!: Label;
  txtFacts!: Label;
  private place: Place = { pos: 1 };

  initData(index: number, place: Place): void {
    this.place = place;
    const { digData } = place;
    // A free place hides its content and stops here; the old texts and pictures stay hidden
    // underneath.
    this.ndContent.active = !!digData;
    this.ndOwn.active = this.isOwn;
    if (!digData) return;
    const { name = '', quality } = Config('digore')?.[digData.id] ?? {};
    setTxtItemColor(this.txtOre, { name, quality });
    this.txtOwner.string = this.isOwn ? i18n(TEXT.own) : digData.name;
    this.txtFacts.string = this.isOwn ? '' : getLvName(digData.lv);
    const isBlocked = !this.isOwn && !this.canRob;
    this.ndFree.active = !this.isOwn && !isBlocked;
    this.ndBlocked.active = isBlocked;
    // The last of three columns is mirrored: index 2 gives -1 and puts the mark at x -68, index 3
    // gives 1 and 68. The mark lies outside the mirrored scene, so it has to be moved along by
    // hand.
    const side = index % COLUMNS === COLUMNS - 1 ? -1 : 1;
    this.ndScene.scaleX = side;
    this.ndMark.x = side * MARK;
    this.spHeap.spriteFrame = frameByName(`ore-heap-${digData.id}`);
    this.autoSetSprite(this.spMiner, minerOf(digData));
    // Both states are set each time, so a gallery that is filled again does not keep the look of a
    // blocked one.
    for (const sprite of [this.spMiner, this.spHeap]) sprite.setState(isBlocked ? 1 : 0);
    this.countDown();
  }

  private get isOwn(): boolean {
    return this.place.digData?.roleId === RoleId;
  }

  private get canRob(): boolean {
    const { id, robList = [] } = this.place.digData!;
    // A place is closed to robbers after three of them, or once the player himself is among them.
    // Needs `digData`, so callers rule out a free place first.
    return id !== GUARDED && robList.length < MOST_ROBBERS && !robList.some(({ roleId }) => roleId === RoleId);
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.isOwn) this.countDown();
  }

  private countDown(): void {
    // `initData` calls this for other players' ore too; without the return, their level would be
    // overwritten.
    if (!this.isOwn) return;
    const left = getCountDownByTimeStamp(this.place.digData?.expired);
    this.txtFacts.string = left ? i18n(TEXT.left, getTimeDownStrAtSecond(left)) : '';
  }

  didClickThis(): void {
    const { digData, pos } = this.place;
    if (!digData || this.isOwn) return;
    // Tested before `canRob`, which also refuses this ore and would lead to the wrong message. The
    // tries are looked at last, only for a place that can be robbed.
    if (digData.id === GUARDED) tell(TEXT.guarded);
    else if (!this.canRob) tell(TEXT.robbed);
    else if (hasTries(getOneTypeCount(COUNTER.robbery)?.today)) {
      kivra.ViewMgr.showUI('dig_atk_sys', null, 0, { digInfo: digData, pos });
    }
  }
}

register(dig_copyAtk_unit);
