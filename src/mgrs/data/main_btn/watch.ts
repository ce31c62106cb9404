import { Config } from '../../../tables/config';
import type { main_btn_data } from '../main_btn_data';
import { ButtonCalls } from './calls';

type Flags = Record<number, boolean>;

/** Buttons looked at in one frame. */
const SLICE = 10;

/** Tells buttons when they open and close, and asks for the data behind them the first time that they are open. */
export class ButtonWatch {
  /** All there are; `isAsking` when there are data to ask for. */
  private all: { id: number; isAsking: boolean }[] = [];
  /** Buttons to look at before it may rest. */
  private readonly waiting = new Set<number>();
  private seen: { messages?: number; second?: number } = {};
  /** What this frame has found out already. */
  private readonly looked = new Map<number, boolean>();
  private readonly calls = new ButtonCalls<(isOpen: boolean) => void>();

  constructor(private readonly buttons: Pick<main_btn_data, 'getBtnOpen' | 'getGatherBtnCfgs'>) {}

  /** Looks at all of them again. */
  begin(): void {
    this.seen = {};
    this.all = Object.values(Config('buttonsort') ?? {}).map(({ id, protoid }) => ({
      id,
      isAsking: !!protoid?.length,
    }));
  }

  /** Of several callbacks of one button only the earliest is told. */
  add(btnId: number, call: (isOpen: boolean) => void): number {
    this.seen = {};
    return this.calls.add(btnId, call);
  }

  remove(id: number): void {
    this.calls.remove(id);
  }

  /** Whether all buttons were looked at, and nothing can have changed since. */
  isResting(second: number): boolean {
    if (this.hasNews(second)) {
      for (const { id, isAsking } of this.all) {
        // for the others there is nobody to tell, and nothing to ask for
        if (this.calls.has(id) || (isAsking && !reqProtoIds[id])) this.waiting.add(id);
      }
    }
    return !this.waiting.size;
  }

  /** Only messages and the time open or close a function. */
  private hasNews(second: number): boolean {
    const { messages } = kivra.NewStore;
    if (messages === this.seen.messages && second === this.seen.second) return false;
    this.seen = { messages, second };
    return true;
  }

  /** Looks at the next few buttons. */
  update(flags: Flags | undefined): void {
    this.looked.clear();
    let left = SLICE;
    for (const id of this.waiting) {
      if (!left--) return;
      this.waiting.delete(id);
      this.look(id, flags);
    }
  }

  /** A group is open as long as one of its members is. */
  private look(id: number, flags: Flags | undefined): boolean {
    const known = this.looked.get(id);
    if (known !== undefined) return known;
    let isOpen = this.buttons.getBtnOpen(id, flags);
    this.looked.set(id, isOpen);
    const members = isOpen ? this.buttons.getGatherBtnCfgs(id) : undefined;
    if (members?.length) {
      // each member hears of its state, so all are looked at
      isOpen = members.filter(member => this.look(member.id, flags)).length > 0;
      this.looked.set(id, isOpen);
    }
    this.setOpenState(id, isOpen);
    return isOpen;
  }

  /** Tells the button; the first time that it is open, the data behind it are asked for. */
  setOpenState(btnId: number, isOpen: boolean): void {
    if (isOpen && !reqProtoIds[btnId]) {
      reqProtoIds[btnId] = true;
      for (const id of Config('buttonsort')?.[btnId]?.protoid ?? []) kivra.NewStore.requestByProtoId(id);
    }
    this.calls.first(btnId)?.(isOpen);
  }
}
