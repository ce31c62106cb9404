import { BUTTON } from '../../../../content/names';
import { dataOf } from '../../../helpers/data';
import type { Badges } from '../../../mgrs/redpoint/keys';
import { Config } from '../../../tables/config';

const ACTIVE = 2;

/** All heroes of a group are there. The server tells only who asks, so the player's heroes are looked at. */
function isAnyReady(): boolean {
  const cards = kivra.DataMgr.getDataInst('Card');
  const heroes = [...(cards.getGroupData().list ?? []), ...cards.getCardData()];
  const owned = new Set(heroes.map(({ id }) => id));
  const { list } = kivra.NewStore.getData('FamousCard');
  return Object.values(Config('fetter') ?? {}).some(
    ({ id, card = [] }) => dataOf(list, 'id', id)?.status !== ACTIVE && card.every(hero => owned.has(hero)),
  );
}

export const badges: Badges = {
  [BUTTON.generals]: {
    value: isAnyReady,
    events: ['MsgFamousCardRsp', 'MsgUpdateCardBagRsp', 'MsgUpdateCardDataRsp'],
  },
};
