/*
 * Shows which war flag stands on which place and turns finger movements into requests. A flag that
 * already stands somewhere comes through Carrying to drop(), while one from the list goes through
 * take(), showTaken() and carryTaken(), with a separate picture under the finger. Neither path
 * changes the stored flags: a request goes out, and the server's answer or an error draws the
 * board from the store again.
 */
import type { Common } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import type { ScrollView } from '../../../core/list/scroll_view';
import { contains, type Node, type Point, register, type Touch, type TouchEvent } from '../../../engine';
import { setting } from '../../../tables/setting';
import { Carrying, watchTouches } from './carrying';
import type { flag_left_unit } from './flag_left_unit';
import type { flag_lit_unit } from './flag_lit_unit';
import { PLACES, placeAt, rowOf, type Shifts } from './places';

/** Of a flag over the middle of its place. */
const RISE = 20;

const allFlags = () => kivra.NewStore.getData('FlagData').list ?? [];

/** The war flags of the line-up. While it is open they are carried onto places, from one to another, and off again. */
export class flag_board extends BaseComponent {
  /** How far the front row moves aside. */
  leftMove = 30;
  ndContent!: Node;
  ndFront!: Node;
  ndBack!: Node;
  /** One on each place. */
  ndFlags!: Node;
  flags!: flag_lit_unit[];
  /** Small ones beside the heroes. */
  badges!: flag_lit_unit[];
  // flags that stand nowhere
  ndLeftView!: Node;
  vwLeftSkill!: ScrollView<flag_left_unit>;
  ndEmpty!: Node;
  ndLeftRect!: Node;
  /** Over the list, which gets the touches, too. */
  noTouch!: Node;
  /** Shows the one that a finger takes off the list. */
  moved!: flag_lit_unit;

  /**
   * The flag on its way from the list and the finger that has it, undefined between two such
   * carries.
   */
  private taken: { id: number; touch: Touch } | undefined;
  private carrying!: Carrying<flag_lit_unit>;

  override onLoad(): void {
    this.carrying = new Carrying(this.ndContent, {
      dropped: (flag, point, { touch }) => this.drop(flag, point, touch),
      cancelled: flag => this.putBack(flag),
    });
    watchTouches(this.noTouch, event => this.carryTaken(event));
    this.addStateLister(() => this.showFlags(), 'MsgFlagInfoRsp');
    this.addStateLister(() => this.showLeft(), 'MsgFlagActiveRsp');
    // Once drop() has sent a request it does not put the flag back itself, so an error has to do
    // it.
    this.addStateLister(() => this.showFlags(), 'MsgError');
    this.showFlags();
  }

  get isOpen(): boolean {
    return this.ndLeftView.active;
  }

  open(on: boolean): void {
    // Comes first, since isOpen reads it and showFlags() hides the badges by isOpen.
    this.ndLeftView.active = on;
    this.ndFlags.active = on;
    const [front, back] = on ? this.shifts : [0, 0];
    this.ndFront.x = front;
    this.ndBack.x = back;
    this.showFlags();
  }

  get shifts(): Shifts {
    return [this.leftMove, setting(SETTING.flagShift, 0)];
  }

  // ---- what stands where

  private showFlags(): void {
    for (const [place, flag] of this.flags.entries()) {
      // groupPos counts from 1 and is 0 for a flag that stands nowhere, so place 4 looks for
      // groupPos 5. Without a match the flag gets id 0 and ignores touches.
      const record = allFlags().find(({ groupPos }) => groupPos === place + 1);
      const badge = this.badges[place];
      badge.node.active = !!record && !this.isOpen;
      badge.setData(record);
      flag.place = place;
      flag.setData(record, event => this.carrying.hear(event, flag));
      this.putBack(flag);
    }
    this.showLeft();
  }

  private putBack({ node, place }: flag_lit_unit): void {
    const { x, y } = PLACES[place];
    node.setPosition(x + this.shifts[rowOf(place)], y + RISE);
  }

  private showLeft(): void {
    const left = allFlags()
      .filter(({ groupPos }) => !groupPos)
      .sort((one, other) => one.id - other.id);
    const clickBack = (event: TouchEvent, flag: Common.Flag) => this.take(event, flag);
    // Each row gets a copy with the callback added, so the stored flags stay as they are.
    this.vwLeftSkill.showItem(left.map(flag => ({ ...flag, clickBack })));
    this.ndEmpty.active = !left.length;
  }

  private put(id: number, groupPos: number): void {
    kivra.Net.request(Proto_MAP.Flag.MsgEquipFlagReq, { id, groupPos });
  }

  private drop(flag: flag_lit_unit, point: Point, { location }: Touch): void {
    const place = placeAt(point, this.shifts);
    // Places are asked before the list. A flag from place 4 that lands on place 5 asks for
    // groupPos 6; one that lands beside both places and list goes back without a request.
    if (place >= 0 && place !== flag.place) this.put(flag.id, place + 1);
    else if (contains(this.ndLeftRect.worldRect, location)) this.put(flag.id, 0);
    else this.putBack(flag);
  }

  // ---- off the list

  private take({ type, touch }: TouchEvent, flag: Common.Flag): void {
    // A second finger cannot take another flag until the first carry has ended.
    if (type !== 'touch-start' || this.taken) return;
    this.taken = { id: flag.id, touch };
    this.moved.setData(flag);
    this.showTaken(touch);
  }

  private showTaken({ location }: Touch): void {
    const { x, y } = this.ndContent.toLocal(location);
    this.moved.node.setPosition(x, y);
    this.moved.node.active = true;
  }

  /** The list takes the touch from its row, but not from here. */
  private carryTaken({ type, touch }: TouchEvent): void {
    const { taken } = this;
    // Only the finger that took the flag counts. Whatever is not a move ends the carry, even a
    // touch-start, so this watcher has to hear a start before the row calls take().
    if (!taken || taken.touch !== touch) return;
    if (type === 'touch-move') {
      this.showTaken(touch);
      return;
    }
    this.taken = undefined;
    this.moved.node.active = false;
    const place = placeAt(this.ndContent.toLocal(touch.location), this.shifts);
    if (place >= 0) this.put(taken.id, place + 1);
  }
}

register(flag_board);
