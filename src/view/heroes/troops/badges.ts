import { BUTTON } from '../../../../content/names';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getCountDownByTimeStamp } from '../../../helpers/time';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { Config } from '../../../tables/config';

/** A draw costs nothing now. */
export const FREE_DRAW = 10 * BUTTON.troops;

const isDrawFree = () => !getCountDownByTimeStamp(kivra.NewStore.getData('CorpDraw').freeCd ?? 0);

function canTrain(): boolean {
  const { cost, nextlv } = Config('corps')?.[kivra.NewStore.getData('CorpsData').corpsLv || 1] ?? {};
  const [price] = nextlv ? getItemDataAtStr(cost, false) : [];
  return hasAll(price);
}

const draws = ['MsgCorpsDrawInfoRsp', 'MsgRoleAttrUpdate'] as const;

export const badges: Badges = {
  [BUTTON.troops]: {
    value: () => isDrawFree() || canTrain(),
    events: [...draws, 'MsgMapBagItemDataUpdate', 'MsgUpdateCorpslvRsp'],
  },
  [FREE_DRAW]: { value: isDrawFree, events: draws },
};
