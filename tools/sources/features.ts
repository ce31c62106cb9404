import { type Reference, rowOf, type Tables, thingsIn } from '../check/tables';
import type { Saying } from './sayings';

/** What gives something to players. */
export interface Source {
  /** The functions that lead there. */
  buttons: readonly number[];
  gives: readonly number[];
  /** The currency that it asks for. */
  price?: number;
  /** Few get it there, or seldom. */
  isRare?: boolean;
}

/** What these tables hold is given by whoever names their rows. */
const SHARED = ['item', 'mall', 'reward'];
/** Of the rows that give a column's commonest thing: what fewer give is rare there, and so is all that is drawn. */
const MANY = 0.25;

/** All that features of the server say that they give. */
export function featureSources(sayings: readonly Saying[], references: readonly Reference[], tables: Tables): Source[] {
  const gifts = giftsByColumn(references, tables);
  return sayings.flatMap(({ buttons, things, columns }) => [
    { buttons, gives: things },
    ...columns.flatMap(column => {
      const { often = [], seldom = [] } = gifts.get(column) ?? {};
      return [
        { buttons, gives: often },
        { buttons, gives: seldom, isRare: true },
      ];
    }),
  ]);
}

/** What each column gives in many rows of its table, and what in few. */
export function giftsByColumn(references: readonly Reference[], tables: Tables) {
  const columns = new Map<string, Map<number, Set<string>>>();
  const drawn = new Set(references.flatMap(({ form, table, column }) => (form === 'Gift' ? `${table}.${column}` : [])));
  for (const reference of references) {
    const { table, column = '', row } = reference;
    for (const id of SHARED.includes(table) ? [] : giftIn(reference, tables)) {
      const name = `${table}.${column}`;
      const things = columns.get(name) ?? new Map<number, Set<string>>();
      columns.set(name, things.set(id, (things.get(id) ?? new Set()).add(row)));
    }
  }
  return new Map(
    [...columns].map(([name, things]) => {
      const many = MANY * Math.max(...[...things.values()].map(({ size }) => size));
      const isOften = (id: number) => !drawn.has(name) && things.get(id)!.size >= many;
      const ids = [...things.keys()];
      return [name, { often: ids.filter(isOften), seldom: ids.filter(id => !isOften(id)) }];
    }),
  );
}

/** The ids of what players get where a table says so. */
function giftIn({ form, of, value }: Reference, tables: Tables): number[] {
  if (form === 'Gift') return [Number(value)];
  if (form === 'RewardName' || of === 'reward') return rewardsIn(tables, rowOf(value));
  return form === 'Rewards' ? idsIn(value, tables) : [];
}

export const rewardsIn = (tables: Tables, row: number): number[] =>
  idsIn(tables.get('reward')?.[row]?.rewardDefs ?? [], tables);

export const idsIn = (rewards: unknown, tables: Tables): number[] =>
  thingsIn(rewards, tables).map(({ id }) => Number(id));
