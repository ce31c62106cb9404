import { BUTTON } from '../../../../content/names';
import { dataOf } from '../../../helpers/data';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { Config } from '../../../tables/config';
import { feedingRow, levelRow, skillRow } from './flag_rows';

/** A flag is raised in so many ways, each on a page of its own. */
const WAYS = [1, 2, 3];

/** The key of a flag's badge, or of that of one of its pages. */
export const badgeOf = (id: number, way = 0) => 100 * BUTTON.flags + 10 * id + way;

/** What the next step costs in each way, where there is one. */
function pricesOf(id: number) {
  const flag = dataOf(kivra.NewStore.getData('FlagData').list, 'id', id);
  if (!flag) return [levelRow(id, flag)?.consumes];
  return [
    levelRow(id, flag, 1)?.consumes,
    skillRow(id, flag, 1) && skillRow(id, flag)?.consumes,
    feedingRow(id, flag, 1) && feedingRow(id, flag)?.consumes,
  ];
}

/** A next step is paid for with all that the player has: in one way, or in any. */
function canRaise(id: number, way = 0): boolean {
  const prices = way ? [pricesOf(id)[way - 1]] : pricesOf(id);
  return prices.some(price => hasAll(getItemDataAtStr(price, false)[0]));
}

const flags = () => Object.keys(Config('flagshow') ?? {}).map(Number);

/** What changes a flag, or what the player could raise it with. */
export const CHANGES = [
  'MsgFlagInfoRsp',
  'MsgFlagActiveRsp',
  'MsgFlagLvUpRsp',
  'MsgFlagSkillLvUpRsp',
  'MsgFlagUpdateExpRsp',
  'MsgMapBagItemDataUpdate',
] as const;
const events = [...CHANGES, 'MsgRoleAttrUpdate'] as const;

export const badges: Badges = {
  [BUTTON.flags]: { value: () => flags().some(id => canRaise(id)), events },
  ...Object.fromEntries(
    [1, 2, 3, 4].flatMap(id => [0, ...WAYS].map(way => [badgeOf(id, way), { value: () => canRaise(id, way), events }])),
  ),
};
