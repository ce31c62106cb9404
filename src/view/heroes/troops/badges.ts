import { BUTTON } from '../../../../content/names';
import { hasAll } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { getCountDownByTimeStamp } from '../../../helpers/time';
import { isBtnOpen } from '../../../helpers/ways/gates';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { Config } from '../../../tables/config';

/** A draw costs nothing now. */
export const FREE_DRAW = 10 * BUTTON.troops;

const isDrawFree = () =>
  isBtnOpen(BUTTON.troops) && !getCountDownByTimeStamp(kivra.NewStore.getData('CorpDraw').freeCd ?? 0);

function canTrain(): boolean {
  const { cost, nextlv } = Config('corps')?.[kivra.NewStore.getData('CorpsData').corpsLv || 1] ?? {};
  const [price] = nextlv ? getItemDataAtStr(cost, false) : [];
  return isBtnOpen(BUTTON.troops) && hasAll(price);
}

const draws = ['MsgCorpsDrawInfoRsp', 'MsgRoleAttrUpdate'] as const;

export const badges: Badges = {
  [BUTTON.troops]: {
    value: () => isDrawFree() || canTrain(),
    events: [...draws, 'MsgMapBagItemDataUpdate', 'MsgUpdateCorpslvRsp'],
  },
  [FREE_DRAW]: { value: isDrawFree, events: draws },
};
