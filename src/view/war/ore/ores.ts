import type { DigOre } from '../../../../content/made/messages';
import { countText } from '../../../../content/rules/terms';
import type { DigoreRow } from '../../../../content/tables/war/trials.rows';
import { paintingOf } from '../../../helpers/things/figures';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';

/** Pictures of those who wear no outfit. */
const MINERS = 5;

export interface OreKind extends DigoreRow {
  id: number;
}

/** All kinds of ore, by rising quality. */
export const oreKinds = (): OreKind[] =>
  Object.entries(Config('digore') ?? {}).map(([id, row]) => ({ ...row, id: Number(id) }));

/** What an ore brings that nobody robs, as names and counts. */
export const yieldOf = ({ reward0 }: DigoreRow): [name: string, count: string][] =>
  getItemDataAtStr(reward0).map(({ id, count }) => [Config('item')?.[id]?.name ?? '', countText(count)]);

/** The picture of who digs an ore: in an outfit, whoever wears one. */
export function minerOf({ roleId, head, outfit }: DigOre.Ore): string {
  const isShown = roleId === RoleId || (outfit && Config('card')?.[head]?.lead);
  return (isShown ? paintingOf(head, outfit) : undefined) ?? `art/bookfigure/miner-${1 + (roleId % MINERS)}`;
}
