/*
 * Drives one round button from a row of `buttonsort`: picture and name, badge, countdown and
 * whether it is there at all. Data may come before the component is loaded; it is kept and applied
 * in onLoad. After that the MainBtn model reports whether the function is open, the red point
 * manager reports hints, and both end in refresh, the one place that shows or hides the node. A
 * click goes to the model and takes back the day's first badge.
 */
import { BUTTON } from '../../../../content/names';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { BaseComponent } from '../../../core/component/base_component';
import type { RedPoint } from '../../../core/component/redpoint';
import {
  fadeIn,
  forever,
  frameByName,
  hasFrame,
  type Label,
  type Node,
  OPAQUE,
  register,
  rotateBy,
  type Sprite,
} from '../../../engine';
import { deepCopyObj } from '../../../helpers/data';
import { getServTime, getTimeDownStrAtSecond } from '../../../helpers/time';
import { getBtnOpenMark, nextFunction } from '../../../helpers/ways/gates';
import { callsDaily } from '../../../mgrs/data/main_btn/first_views';
import { Config } from '../../../tables/config';

/**
 * Undefined means no news: setOpenShow and setFunctionHint ignore it and keep their state, while
 * false and 0 switch off.
 */
type Hint = boolean | number | undefined;

const FADE_SECONDS = 0.2;
const HALO_TURN_SECONDS = 12;

/** A function or an activity as a round button of the main screen: there while it is open, with a badge when it calls. */
export class main_btn_unit extends BaseComponent {
  /** Carries all that is seen, and fades in. */
  ndMove!: Node;
  spIcon!: Sprite;
  lbName!: Label;
  redPoint!: RedPoint;
  ndRedPoint!: Node;
  txtTime!: Label;
  /** The round picture, with its light. */
  ndDisk!: Node;
  ndHalo!: Node;
  ndBg!: Node;

  /** Given by a list whose row it is. */
  removeSelf?: () => void;

  private _data: ButtonsortRow | number | undefined;
  private row: ButtonsortRow | undefined;
  private isLoaded = false;
  private _openShow = false;
  private _unfoldShow = true;
  private _functionHint: Hint = false;
  private isShown = false;
  private openCall: number | undefined;
  /** Server second that the countdown shows. */
  private counted = 0;

  private get model() {
    return kivra.DataMgr.getDataInst('MainBtn');
  }

  override onLoad(): void {
    this.isLoaded = true;
    this.ndHalo.runAction(forever(rotateBy(HALO_TURN_SECONDS, 360)));
    // Has to be done here, because refresh does nothing while the state stays the same, and that
    // starts as hidden.
    this.node.active = this.isShown;
    if (this._data) this.reset();
  }

  override onDestroy(): void {
    super.onDestroy();
    this.stopListening();
  }

  /** As a row of a list. */
  initData(_index: number, row: ButtonsortRow | number): void {
    this.node.setAnchor(0, 1);
    this.setData(row);
    this.setUnfoldShow(true);
    // A row of a list has to be shown from here: with removeSelf set, the listener reacts to
    // closing only.
    this.setOpenShow(true);
  }

  /** A row of `buttonsort`, or its id. */
  setData(data: ButtonsortRow | number): void {
    this._data = data;
    if (this.isLoaded) this.reset();
  }

  private reset(): void {
    const row = typeof this._data === 'object' ? this._data : Config('buttonsort')?.[this._data ?? 0];
    if (!row) return;
    // Set before the hints are read, since isNew looks at this row.
    this.row = row;
    this.node._nickName = row.id;
    this.redPoint.setRPCallfunc(value => this.takeHint(value));
    this.redPoint.setRPKey(row.id);
    if (this.isNew) this.model.saveActFirstRed(row.id, true);
    this.takeHint(kivra.RPMgr.getRPData(row.id));
    this.listen(row.id);
    this.draw(row);
  }

  private draw({ id, btnheight, halo, disk, showtime, ...own }: ButtonsortRow): void {
    // This one button keeps its own id and layout but borrows icon and name from the function that
    // opens next.
    const next = id === BUTTON.nextFunction ? nextFunction() : undefined;
    const { icon = '', name = '' } = next ?? own;
    const frame = `icon-${icon}`;
    if (hasFrame(frame)) this.spIcon.spriteFrame = frameByName(frame);
    else this.autoSetSprite(this.spIcon, `art/buttonicon/${icon}`);
    this.lbName.string = name;
    if (btnheight) this.node.height = btnheight;
    this.ndHalo.active = !!halo;
    this.ndBg.active = !disk;
    // Makes the next update write the countdown at once, even within the same second.
    this.counted = 0;
    this.txtTime.string = next ? getBtnOpenMark(next.id) : '';
    this.makeRoom(!!showtime || !!next);
  }

  /** With a second line below its name a button takes no more room than the others. */
  private makeRoom(hasTime: boolean): void {
    this.ndDisk.scale = hasTime ? 0.86 : 1;
    this.ndDisk.y = hasTime ? 8 : 0;
    this.lbName.node.y = hasTime ? -31 : -42;
  }

  /** One button always shows what opens next. */
  setPngChange(): void {
    if (this.row) this.draw(this.row);
  }

  // ---- whether it is to be seen

  private listen(id: number): void {
    this.stopListening();
    this.openCall = this.model.setOpenFunc(id, isOpen => {
      if (!this.removeSelf) this.setOpenShow(isOpen);
      else if (!isOpen) {
        this.stopListening();
        this.removeSelf();
      }
    });
  }

  private stopListening(): void {
    if (this.openCall !== undefined) this.model.delOpenFunc(this.openCall);
    this.openCall = undefined;
  }

  setOpenShow(isOpen: boolean | number): void {
    if (!isHint(isOpen)) return;
    // Reported only on the change from open to closed, so it must stand before the flag is
    // overwritten.
    if (this._openShow && !isOpen && this.row) this.model.callCloseFunc(this.row.id);
    this._openShow = !!isOpen;
    this.refresh();
  }

  setUnfoldShow(isUnfolded: boolean): void {
    this._unfoldShow = isUnfolded;
    this.refresh();
  }

  setFunctionHint(hint: Hint): void {
    if (!isHint(hint)) return;
    this._functionHint = hint;
    this.refresh();
  }

  /** A folded button that calls stays. */
  private refresh(): void {
    // Open and folded with a hint of 0 it goes; with a hint of 2 it stays. A closed one is hidden
    // whatever the hint.
    const isShown = this._openShow && (this._unfoldShow || !!this._functionHint);
    // Without this every new hint would start the fade again.
    if (isShown === this.isShown) return;
    this.isShown = isShown;
    this.node.active = isShown;
    this.ndMove.stopAllActions();
    if (!isShown) return;
    this.ndMove.opacity = 0;
    this.ndMove.runAction(fadeIn(FADE_SECONDS));
  }

  // ---- badge

  private get isNew(): boolean {
    // A missing entry counts as new; only a stored false ends it.
    return !!this.row && callsDaily(this.row) && FirstRedBtnIds[this.row.id] !== false;
  }

  private takeHint(value: Hint): void {
    // The false at the end matters: an undefined hint would be ignored by setFunctionHint, and the
    // old one would keep a folded button on the screen.
    const hint = this.isNew || value || false;
    this.showRed(hint);
    this.setFunctionHint(hint);
  }

  showRed(value: Hint): void {
    this.ndRedPoint.opacity = OPAQUE;
    this.ndRedPoint.active = !!value;
  }

  // ---- countdown

  override update(dt: number): void {
    super.update(dt);
    if (!this.row?.showtime) return;
    const now = getServTime();
    // Runs every frame, but writes the text once a second.
    if (now === this.counted) return;
    this.counted = now;
    this.txtTime.string = this.timeLeft(now);
  }

  /** Of the first activity behind it that has not ended. */
  private timeLeft(now: number): string {
    const active = kivra.DataMgr.getDataInst('Active');
    const ends = this.row?.activityId?.map(actId => active.getActivityOpenTimeEnded(actId));
    // Goes by the order in the row, not by the nearest end. With ends 1 s ago and in 65 s the
    // second is taken and 65 s are shown; with none left the text is empty.
    const end = ends?.find(second => second > now);
    return end ? getTimeDownStrAtSecond(end - now) : '';
  }

  // ---- click

  onClick(): void {
    if (!this.row) return;
    const { id } = this.row;
    // The handler gets a copy, so what it changes does not reach the row kept here.
    this.model.btnClick(id, deepCopyObj(this.row));
    // Must come before takeHint, which would otherwise still find the button new and leave the
    // badge on.
    this.model.saveActFirstRed(id, false);
    if (kivra.RPMgr.getRedCfgs()[id]) kivra.RPMgr.updateRPData(id, kivra.RPMgr.ask(id));
    this.takeHint(kivra.RPMgr.getRPData(id));
  }
}

const isHint = (value: unknown): value is boolean | number => typeof value === 'boolean' || typeof value === 'number';

register(main_btn_unit);
