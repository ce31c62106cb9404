import type { Replies } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { festivalBoxes } from '../../../../content/rules/activities/festivals';
import { ruleOf } from '../../../mgrs/data/active/rules';

export type Floor = NonNullable<Replies['MsgOpenBoxInfoRsp']['boxStatus']>[number];

const FINISHED = -1;

/** Where the player looks for the great prize; nowhere when all are found. */
export const currentFloor = (): Floor | undefined =>
  kivra.NewStore.getData('OpenBox').boxStatus?.find(({ status }) => status !== FINISHED);

/** The keys that open a box. */
export function boxPrice(): { id: number; count: number } {
  const { id = 0, count = 0 } = ruleOf(ACTIVITY.festivalBoxes, festivalBoxes.price);
  return { id, count };
}
