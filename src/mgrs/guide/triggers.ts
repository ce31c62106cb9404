import type { GuideRow } from '../../../content/tables/main/guide.rows';
import { CONTAINER } from '../../global/views';
import { Config } from '../../tables/config';

/** What a guide may wait for, as `type` has it. */
const Trigger = {
  atOnce: 1,
  taskRuns: 2,
  taskDone: 3,
  otherGuide: 4,
  dice: 5,
  city: 6,
  idle: 7,
  fromLevel: 8,
  belowLevel: 9,
} as const;

/** How far a task is. */
const Task = { none: 0, running: 1, done: 3, unknown: 999 } as const;

type Key = number | string;

const levelOfRole = () => kivra.DataMgr.getDataInst('Role').getRoleData()?.lv ?? 0;
const partsOf = (key: Key) => String(key).split('|');

/** The view that the player sees; of one that only holds pages, the page. */
function frontName(): string | undefined {
  const top = kivra.ViewMgr.topUI();
  if (top?.name !== CONTAINER) return top?.name;
  return kivra.ViewMgr.getUIJsByName(CONTAINER)?.getUINode()?.name;
}

function stateOf(task: Key): number {
  const id = Number(task);
  if (!(id > 0)) return Task.none;
  const entry = kivra.NewStore.getData('taskInfo').list?.find(each => Number(each.id) === id);
  if (!entry) return Task.unknown;
  return entry.value >= (Config('task')?.[id]?.exeVal ?? 0) ? Task.done : Task.running;
}

/** Whether the task that a guide goes with is over; nothing where it goes with none. */
export function taskPassed({ type = [], key = [] }: GuideRow, which: 'first' | 'last'): boolean | undefined {
  const isTask = (kind: number) => kind === Trigger.taskRuns || kind === Trigger.taskDone;
  const at = which === 'first' ? type.findIndex(isTask) : type.findLastIndex(isTask);
  return at < 0 ? undefined : stateOf(key[at]) > type[at];
}

function isIdle(key: Key): boolean {
  const [level, seconds, view] = partsOf(key);
  if (levelOfRole() >= Number(level) || (view && frontName() !== view)) return false;
  return !Number(seconds) || OptionTime > Number(seconds);
}

/** Tells when guides may start. */
export class GuideTriggers {
  /** The last news of their kind, until a guide has taken them up. */
  private dice: number | undefined;
  private city: number | undefined;
  hasRested = false;

  constructor(private readonly isFinished: (guide: Key) => boolean) {}

  noteDice({ type }: { type?: number }): void {
    this.dice = type;
  }

  noteCity({ cityId }: { cityId?: number }): void {
    this.city = cityId;
  }

  clear(): void {
    this.dice = undefined;
    this.city = undefined;
  }

  /** Seconds until the guide starts; nothing while it may not. */
  delayOf({ type = [], key = [], typecheck }: GuideRow): number | undefined {
    let delay: number | undefined;
    for (const [at, kind] of type.entries()) {
      const holds = this.holds(kind, key[at]);
      if (holds === undefined) continue;
      if (typecheck && !holds) return undefined;
      if (holds && kind === Trigger.otherGuide) delay = Number(partsOf(key[at])[1] ?? 0);
      else if (holds && !typecheck) return 0;
    }
    return typecheck ? (delay ?? 0) : delay;
  }

  /** Nothing for a trigger that does not exist. */
  private holds(kind: number, key: Key): boolean | undefined {
    switch (kind) {
      case Trigger.atOnce:
        return true;
      case Trigger.taskRuns:
        return stateOf(key) === Task.running;
      case Trigger.taskDone:
        return stateOf(key) === Task.done;
      case Trigger.otherGuide:
        return this.isFinished(partsOf(key)[0]);
      case Trigger.dice:
        return this.take('dice', key);
      case Trigger.city:
        return this.take('city', key);
      case Trigger.idle:
        return this.noteRest(isIdle(key));
      case Trigger.fromLevel:
        return levelOfRole() >= Number(key);
      case Trigger.belowLevel:
        return levelOfRole() < Number(key);
      default:
        return undefined;
    }
  }

  private noteRest(isResting: boolean): boolean {
    this.hasRested ||= isResting;
    return isResting;
  }

  /** One guide takes up the news, even when something else then keeps it from starting. */
  private take(news: 'dice' | 'city', key: Key): boolean {
    if (this[news] === undefined || this[news] !== Number(key)) return false;
    this[news] = undefined;
    return true;
  }
}
