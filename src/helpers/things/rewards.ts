import { type Definition, definitionsIn, thingOf } from '../../../content/rules/rewards';
import { countText } from '../../../content/rules/terms';
import type { RewardRow } from '../../../content/tables/common/basis.rows';
import type { Rewards } from '../../../content/tables/forms';
import { MoneyId } from '../../global/currency';
import { Config } from '../../tables/config';
import { getConfigData } from '../data';
import { formatNumToBig } from '../texts/numbers';

const MARKS = ['expire', 'ENHANCE', 'ADD', 'LUCKY', 'BAPTIZERE', 'BAPTIZEREFAIL', 'CAST'] as const;
type Marks = Partial<Record<(typeof MARKS)[number], number>>;

interface Marked extends Definition, Marks {
  EXCELLENCEID?: number;
}

export type RewardDefinition = Rewards | readonly Marked[] | Record<string, Marked> | null;

/** One thing of a reward list or a price. Counters and tries come without an id. */
export interface RewardEntry<Count = number | string> extends Marks {
  id: number;
  count: Count;
  lv?: number;
  EXCELLENCE?: string;
  hideName?: boolean;
}

/** Counts of rewards are written in full up to here. */
const LONG_COUNT = 100_000;

/** Only counts that were not made short for sure are numbers. */
type CountOf<Format> = Format extends false ? number : number | string;

/** The things of a reward list or a price. Long counts become short texts, unless they are to be reckoned with. */
export function getItemDataAtStr<Format extends boolean = true>(
  rewards?: RewardDefinition,
  format = true as Format,
  names = true,
): RewardEntry<CountOf<Format>>[] {
  const entries = definitionsIn<Marked>(rewards).map(definition => readEntry(definition, !names));
  return (format ? shorten(entries, 0, LONG_COUNT) : entries) as RewardEntry<CountOf<Format>>[];
}

/** The things of a row of `reward`. */
export function getRewardItemData<Format extends boolean = true>(
  reward: number | RewardRow,
  format?: Format,
  names?: boolean,
): RewardEntry<CountOf<Format>>[] {
  return getItemDataAtStr(getConfigData(reward, 'reward')?.rewardDefs, format, names);
}

/** Does what `getItemDataAtStr` and `getRewardItemData` do, with options by name. */
export function getItemsAtStr(options?: {
  /** Row of `reward`. */
  id?: number;
  /** Wins over `id`. */
  reward?: RewardDefinition;
  showname?: boolean;
  /** Writes long counts short, from `myriad` on, with `decimal` decimals. */
  convert?: boolean;
  myriad?: number;
  decimal?: number;
}): RewardEntry[] | undefined {
  if (!options) return undefined;
  const { id = 0, reward, showname, convert, myriad = LONG_COUNT, decimal = 0 } = options;
  const entries = reward ? getItemDataAtStr(reward, false, showname) : getRewardItemData(id, false, showname);
  return convert ? shorten(entries, decimal, myriad) : entries;
}

/** So many times each thing; once where the server tells no multiple. */
export const multiplied = <Thing extends { count: number }>(things: readonly Thing[], multiple?: number): Thing[] =>
  things.map(thing => ({ ...thing, count: thing.count * (multiple || 1) }));

/** A thing with its count, in words: "招募令×5". */
export function thingText({ id, count }: Pick<RewardEntry, 'id' | 'count'>): string {
  const shown = typeof count === 'number' ? formatNumToBig(count, 1, LONG_COUNT) : count;
  return `${Config('item')?.[id]?.name ?? ''}${countText(shown)}`;
}

const currencyOf = (name: string) => Number(MoneyId[name.toLowerCase()]);

function readEntry(definition: Marked, hideName: boolean): RewardEntry<number> {
  const entry = { ...thingOf(definition, currencyOf), hideName } as RewardEntry<number>;
  for (const mark of MARKS) if (definition[mark]) entry[mark] = definition[mark];
  const { EXCELLENCEID } = definition;
  if (EXCELLENCEID) entry.EXCELLENCE = Config('excellencerate')?.[EXCELLENCEID]?.text1;
  return entry;
}

const shorten = (entries: RewardEntry<number>[], decimals: number, from: number): RewardEntry[] =>
  entries.map(entry =>
    entry.count === undefined ? entry : { ...entry, count: formatNumToBig(entry.count, decimals, from) },
  );
