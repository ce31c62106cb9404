import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { Config } from '../../../tables/config';
import { DataClass } from '../data_class';
import * as badges from './badges';
import { ButtonCalls } from './calls';
import { isShown } from './rules';

export type Buttons = Record<string, ButtonsortRow>;
type Flags = Record<number, boolean>;

/** Buttons looked at in one frame. */
const SLICE = 10;

const byId = (rows: ButtonsortRow[]): Buttons => Object.fromEntries(rows.map(row => [row.id, row]));

/** The red-point manager calls badges by name, as members of the data class. */
class Badges extends DataClass {}
Object.assign(Badges.prototype, badges);
const WithBadges = Badges as new () => Badges & typeof badges;

/** Which buttons there are, and which are open now. */
export abstract class ButtonStates extends WithBadges {
  /** All of them; `isAsking` when there are data to ask for once it is open. */
  private buttons: { id: number; isAsking: boolean }[] = [];
  /** Those that this client shows, by their place on the screen. */
  private placed = new Map<number | undefined, Buttons>();
  private activityRows: Buttons = {};
  /** Of group buttons, also those that are not shown on this client. */
  private members = new Map<number, ButtonsortRow[]>();
  /** Buttons to look at before it may rest. */
  private readonly waiting = new Set<number>();
  private seen: { messages?: number; second?: number } = {};
  /** What this frame has found out already. */
  private readonly looked = new Map<number, boolean>();

  private readonly openCalls = new ButtonCalls<(isOpen: boolean) => void>();
  private readonly closeCalls = new ButtonCalls<() => void>();

  protected sortButtons(): void {
    const rows = Object.values(Config('buttonsort') ?? {});
    const membersOf = ({ id, viewpos }: ButtonsortRow) => rows.filter(row => row.posType === viewpos && row.id !== id);
    const shown = rows.filter(isShown);
    this.seen = {};
    this.buttons = rows.map(({ id, protoid }) => ({ id, isAsking: !!protoid?.length }));
    const places = new Set(shown.map(({ posType }) => posType));
    this.placed = new Map([...places].map(place => [place, byId(shown.filter(({ posType }) => posType === place))]));
    this.activityRows = byId(shown.filter(({ activityId }) => activityId?.length));
    this.members = new Map(rows.filter(({ viewpos }) => viewpos).map(group => [group.id, membersOf(group)]));
  }

  getActBtnCfgs(): Buttons {
    return this.activityRows;
  }

  /** The shown buttons of one place on the screen, by id. */
  getPosBtnCfgs(posType: number): Buttons {
    return this.placed.get(posType) ?? {};
  }

  /** The members of a group button; nothing for other buttons. */
  getGatherBtnCfgs(btnId: number): ButtonsortRow[] | undefined {
    return this.members.get(Number(btnId));
  }

  protected get groupIds(): Iterable<number> {
    return this.members.keys();
  }

  // ---- open or closed

  getBtnOpen(btnId: number | string, flags = kivra.DataMgr.getDataInst('Active').getActOpenBtnBoolList()): boolean {
    const id = Number(btnId);
    if (BtnShowState[id] === false || !kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(id)) return false;
    return !this.activityRows[id] || !!flags[id];
  }

  getOpenBtnIds<Id extends number | string>(ids: readonly Id[]): Id[] {
    return ids.filter(id => this.getBtnOpen(id));
  }

  getCloseBtnIds<Id extends number | string>(ids: readonly Id[], openIds: readonly Id[]): Id[] {
    return ids.filter(id => !openIds.includes(id));
  }

  getFoldBtnIds<Id extends number | string>(ids: readonly Id[]): Id[] {
    return ids.filter(id => Config('buttonsort')?.[String(id)]?.fold);
  }

  /** Whether all buttons were looked at, and nothing can have changed since. */
  protected isResting(second: number): boolean {
    if (this.hasNews(second)) {
      for (const { id, isAsking } of this.buttons) {
        // for the others there is nobody to tell, and nothing to ask for
        if (this.openCalls.has(id) || (isAsking && !reqProtoIds[id])) this.waiting.add(id);
      }
    }
    return !this.waiting.size;
  }

  /** Looks at the next few buttons and tells them what it finds. */
  protected updateSlice(flags: Flags | undefined): void {
    this.looked.clear();
    let left = SLICE;
    for (const id of this.waiting) {
      if (!left--) return;
      this.waiting.delete(id);
      this.look(id, flags);
    }
  }

  /** Only messages and the time open or close a function. */
  private hasNews(second: number): boolean {
    const { messages } = kivra.NewStore;
    if (messages === this.seen.messages && second === this.seen.second) return false;
    this.seen = { messages, second };
    return true;
  }

  /** A group is open as long as one of its members is. */
  private look(id: number, flags: Flags | undefined): boolean {
    const known = this.looked.get(id);
    if (known !== undefined) return known;
    let isOpen = this.getBtnOpen(id, flags);
    this.looked.set(id, isOpen);
    const members = isOpen ? this.members.get(id) : undefined;
    if (members?.length) {
      // each member hears of its state, so all are looked at
      isOpen = members.filter(member => this.look(member.id, flags)).length > 0;
      this.looked.set(id, isOpen);
    }
    this.setOpenState(id, isOpen);
    return isOpen;
  }

  /** Tells the button; the first time that it is open, the data behind it are asked for. */
  protected setOpenState(btnId: number, isOpen: boolean): void {
    if (isOpen && !reqProtoIds[btnId]) {
      reqProtoIds[btnId] = true;
      for (const id of Config('buttonsort')?.[btnId]?.protoid ?? []) kivra.NewStore.requestByProtoId(id);
    }
    this.openCalls.first(btnId)?.(isOpen);
  }

  // ---- who wants to know

  /** Of several callbacks of one button only the earliest is told. */
  setOpenFunc(btnId: number, call: (isOpen: boolean) => void): number {
    this.seen = {};
    return this.openCalls.add(btnId, call);
  }

  delOpenFunc(id: number, _btnId?: number): void {
    this.openCalls.remove(id);
  }

  setCloseFunc(btnId: number, call: () => void): number {
    return this.closeCalls.add(btnId, call);
  }

  /** Runs one close callback, or all of a button, for the last time. */
  callCloseFunc(btnId: number, id?: number): void {
    for (const call of this.closeCalls.take(btnId, id)) call();
  }
}
