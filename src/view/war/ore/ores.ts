import { countText } from '../../../../content/rules/terms';
import type { DigoreRow } from '../../../../content/tables/war/trials.rows';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';

export interface OreKind extends DigoreRow {
  id: number;
}

/** All kinds of ore, by rising quality. */
export const oreKinds = (): OreKind[] =>
  Object.entries(Config('digore') ?? {}).map(([id, row]) => ({ ...row, id: Number(id) }));

/** What an ore brings that nobody robs, as names and counts. */
export const yieldOf = ({ reward0 }: DigoreRow): [name: string, count: string][] =>
  getItemDataAtStr(reward0).map(({ id, count }) => [Config('item')?.[id]?.name ?? '', countText(count)]);
