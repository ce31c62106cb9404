import type { CruiseRow } from '../../../../content/tables/war/war.rows';
import { Config } from '../../../tables/config';

/** Tasks of a day. The harder twin of each has a number that is so much higher. */
export const TASKS = 4;

const [PLAIN, HARDER] = [1, 2];

export interface PatrolTask extends CruiseRow {
  /** The end of it, where it runs. */
  status?: { id: number; expired: number };
  isDone?: boolean;
}

export const overlords = () => Object.values(Config('cruiseboss') ?? {});

/** What there is to do today: once all overlords are beaten, the harder tasks, but for what was begun before. */
export function tasksOfDay(): PatrolTask[] {
  const { list = [], dctask = [] } = kivra.NewStore.getData('CruiseTaskInfo');
  const { bossLv } = kivra.NewStore.getData('CruiseInfo');
  const rows = Object.values(Config('cruise') ?? {});
  const kind = bossLv === overlords().length ? HARDER : PLAIN;
  const isFor =
    ({ id }: CruiseRow) =>
    (other: number) =>
      id === other || id === other + TASKS;
  return rows
    .filter(({ type }) => type === kind)
    .map(row => {
      const running = list.find(({ id }) => isFor(row)(id));
      const done = dctask.find(isFor(row));
      const taken = rows.find(({ id }) => id === (running?.id ?? done)) ?? row;
      return { ...taken, status: running, isDone: !running && !!done };
    });
}
