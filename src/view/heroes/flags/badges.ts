import { BUTTON } from '../../../../content/names';
import { dataOf } from '../../../helpers/data';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { Config } from '../../../tables/config';
import { feedingRow, levelRow, skillRow } from './flag_rows';

/** The key of a flag's badge. */
export const badgeOf = (id: number) => 10 * BUTTON.flags + id;

/** A next step is paid for with all that the player has. */
function canRaise(id: number): boolean {
  const flag = dataOf(kivra.NewStore.getData('FlagData').list, 'id', id);
  const prices = flag
    ? [
        levelRow(id, flag, 1)?.consumes,
        skillRow(id, flag, 1) && skillRow(id, flag)?.consumes,
        feedingRow(id, flag, 1) && feedingRow(id, flag)?.consumes,
      ]
    : [levelRow(id, flag)?.consumes];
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
  [BUTTON.flags]: { value: () => flags().some(canRaise), events },
  ...Object.fromEntries([1, 2, 3, 4].map(id => [badgeOf(id), { value: () => canRaise(id), events }])),
};
