/*
 * Draws one painting card and answers clicks on it, for the player's own painting as well as for
 * others. `setData` stores the message and sets what stays the same until the next one; `update`
 * then refreshes what depends on time, choosing between a countdown and a guiding state by whose
 * painting it is. `canGuide` comes out of that state and decides what a click does.
 */
import type { TongQueTan } from '../../../../content/made/messages';
import { Component, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { refuse } from '../../../helpers/tell';
import { getColorCfg, setTxtItemColor } from '../../../helpers/texts/colors';
import {
  getCountDownByTimeStamp,
  getTimeDownStrAtSecond,
  getTimeDownStrAtTimeStamp,
  isTimeStampEffective,
} from '../../../helpers/time';
import { Config } from '../../../tables/config';
import type { painting_stand } from './painting_stand';

const TEXT = { own: 1001856, guided: 1001367, free: 1001857, closed: 1001858 };
/** Rows of `color`. */
const COLOUR = { free: 7, plain: 8, closed: 9 };

/** A painting of the terrace: the player's own one, or one of somebody else. */
export class city_center_unit extends Component {
  stand!: painting_stand;
  txtTitle!: Label;
  txtName!: Label;
  txtTime!: Label;
  /** How long a guide is still there; the own painting does without. */
  txtCold: Label | undefined;
  /** Who guides it. */
  ndDrive2!: Node;
  /** Sends him away. */
  ndDrive: Node | undefined;
  private painting: TongQueTan.Painting | undefined;
  private index = 0;
  /**
   * False until `showState` has run, and so it stays on the own card, where a click has no effect.
   */
  private canGuide = false;

  override onLoad(): void {
    this.node.on('click', this.didClickBtn, this);
    this.ndDrive?.on('click', this.didClickDriveAway, this);
  }

  /** One of somebody else, by its place among all that are shown. */
  initData(index: number, painting: TongQueTan.Painting): void {
    this.index = index;
    this.setData(painting);
  }

  setData(painting: TongQueTan.Painting): void {
    this.painting = painting;
    const { id, name, curRob } = painting;
    this.stand.setKind(id);
    setTxtItemColor(this.txtTitle, Config('tongque')?.[id] ?? {});
    this.txtName.string = this.isOwn ? i18n(TEXT.own) : name;
    // The own card keeps this until the next message. For others `showState` overrides it at once,
    // and hides the guide when his time is up.
    this.ndDrive2.active = !!curRob;
    if (this.ndDrive) this.ndDrive.active = !!curRob;
    // Fills the time labels right away instead of leaving the old ones until the next frame.
    this.update();
  }

  private get isOwn(): boolean {
    return this.painting?.roleId === RoleId;
  }

  override update(): void {
    if (!this.painting) return;
    if (this.isOwn) this.countDown(this.painting);
    else this.showState(this.painting);
  }

  private countDown({ expired }: TongQueTan.Painting): void {
    const left = getCountDownByTimeStamp(expired);
    this.txtTime.string = `(${getTimeDownStrAtSecond(left)})`;
  }

  private showState({ id, robList = [], curRob }: TongQueTan.Painting): void {
    // The last entry of `curRob` decides; without one the result is undefined.
    const until = curRob?.at(-1)?.expired;
    const isGuided = isTimeStampEffective(until);
    const { limit = 0 } = Config('tongque')?.[id] ?? {};
    // Open when nobody guides now and fewer have guided than the row allows. With a limit of 2,
    // two entries in `robList` close it. A row without a limit counts as 0 and is never open.
    this.canGuide = !isGuided && robList.length < limit;
    this.ndDrive2.active = isGuided;
    // `until` is certain to be set here, since `isGuided` was derived from it.
    if (this.txtCold) this.txtCold.string = isGuided ? i18n(TEXT.guided, getTimeDownStrAtTimeStamp(until!)) : '';
    this.txtTime.string = isGuided ? '' : i18n(this.canGuide ? TEXT.free : TEXT.closed);
    getColorCfg(this.txtTime, this.canGuide ? COLOUR.free : isGuided ? COLOUR.plain : COLOUR.closed);
  }

  didClickBtn(): void {
    const { painting: item, index } = this;
    // During a guiding `txtTime` is empty, so the refusal falls back to the guiding text without a
    // time.
    if (item && this.canGuide) kivra.ViewMgr.showUI('city_center2_pop', null, 0, { item, index });
    else if (item && !this.isOwn) refuse(this.txtTime.string || i18n(TEXT.guided, ''));
  }

  didClickDriveAway(): void {
    kivra.Net.request(Proto_MAP.TongQueTan.MsgDriveAwayReq);
  }
}

register(city_center_unit);
