import { basename, dirname } from 'node:path';
import { ACTIVITY, BUTTON } from '../../content/names';
import { memberOf, nameOf, type Syntax, within } from '../check/syntax';
import { type Reference, rowOf, type Tables, thingsIn } from '../check/tables';
import { functions } from '../functions';
import { tradedBy } from './trades';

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

/** A file of the server, as far as its words tell what it is about. */
interface Part {
  file: string;
  words: ReadonlySet<string>;
  /** Those that stand in quotes. */
  texts: ReadonlySet<string>;
  buttons: readonly number[];
}

export const FEATURES = /^server\/game\/(?!commands|goods)\w+\//;
/** What these tables hold is given by whoever names their rows. */
const SHARED = ['item', 'mall', 'reward'];
/** The part of a table's rows that makes something common there. */
const MANY = 0.25;
/** Tables of features that stand behind several functions. */
const FUNCTION_OF: Record<string, number> = { paper: BUTTON.forge, studentpaper: BUTTON.school };

/** All that features of the server give, as far as their text tells: by themselves, and from the tables that they read. */
export function featureSources(
  modules: ReadonlyMap<string, Syntax>,
  references: readonly Reference[],
  tables: Tables,
): Source[] {
  const gifts = giftsByColumn(references, tables);
  // what is also the name of a column means the table only in quotes
  const names = new Set(gifts.map(({ column }) => column));
  const isNamed = ({ words, texts }: Part, table: string) => (names.has(table) ? texts : words).has(table);
  const parts = [...modules].filter(([file]) => FEATURES.test(file)).map(([file, module]) => partOf(file, module));
  return parts.flatMap(part => {
    const buttons = parts.filter(other => other === part || belong(part, other)).flatMap(other => other.buttons);
    const columns = gifts.filter(({ table, column }) => isNamed(part, table) && part.words.has(column));
    return [
      { buttons, gives: [...tradedBy(part.file, modules, 'given')] },
      ...columns.flatMap(({ table, often, seldom }) => {
        const ways = FUNCTION_OF[table] ? [FUNCTION_OF[table]] : buttons;
        return [
          { buttons: ways, gives: often },
          { buttons: ways, gives: seldom, isRare: true },
        ];
      }),
    ];
  });
}

interface Column {
  table: string;
  column: string;
  /** In which rows each thing is given. */
  things: Map<number, Set<string>>;
}

/** What each column gives in many rows of its table, and what in few. */
function giftsByColumn(references: readonly Reference[], tables: Tables) {
  const columns = new Map<string, Column>();
  for (const reference of references) {
    const { table, column = '', row } = reference;
    const things = SHARED.includes(table) ? [] : giftIn(reference, tables);
    if (!things.length) continue;
    const key = `${table} ${column}`;
    const all = columns.get(key) ?? { table, column, things: new Map() };
    columns.set(key, all);
    for (const id of things) all.things.set(id, (all.things.get(id) ?? new Set()).add(row));
  }
  return [...columns.values()].map(({ table, column, things }) => {
    const many = MANY * Object.keys(tables.get(table)!).length;
    const isOften = (id: number) => things.get(id)!.size >= many;
    const ids = [...things.keys()];
    return { table, column, often: ids.filter(isOften), seldom: ids.filter(id => !isOften(id)) };
  });
}

function partOf(file: string, module: Syntax): Part {
  const nodes = within(module);
  const buttons = nodes.flatMap(node => {
    const button = BUTTON[memberOf(node, is('BUTTON')) as keyof typeof BUTTON] ?? [];
    const activity = ACTIVITY[memberOf(node, is('ACTIVITY')) as keyof typeof ACTIVITY];
    return [button, activity ? buttonsOf(activity) : []].flat();
  });
  return {
    file,
    words: new Set(nodes.map(node => nameOf(node) || String(node.value))),
    texts: new Set(nodes.flatMap(({ value }) => (typeof value === 'string' ? value : []))),
    buttons: [...new Set(buttons)],
  };
}

const is = (name: string) => (node: Syntax) => nameOf(node) === name;

const buttonsOf = (activity: number) =>
  Object.values(functions).flatMap(({ id, activityId }) => (activityId?.includes(activity) ? id : []));

/** A part uses another one beside it, or has a folder with it. */
function belong({ file, words }: Part, { file: other }: Part): boolean {
  const folder = dirname(file);
  return folder === dirname(other) && (folder.split('/').length > 3 || words.has(`./${basename(other, '.ts')}`));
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
