import { Battle } from '../../../global/battle';
import { i18n } from '../../../helpers/i18n';
import { against, type BattleKind, type BattleKinds, rivalIn } from '../../../mgrs/battle/kinds';

const HEGEMONY = 1003023;

const hegemony: BattleKind = {
  title: report => ({ kind: i18n(HEGEMONY), place: rivalIn(report) }),
  back: 180,
};

export const battles: BattleKinds = {
  18: { title: against(1001432), land: 'camp-snow', back: 74 },
  22: { title: against(1002158), back: 75 },
  [Battle.hegemony]: hegemony,
  32: hegemony,
};
