import { Battle } from '../../global/battle';
import { i18n } from '../../helpers/i18n';
import { against, type BattleKind, type BattleKinds, rivalIn } from '../../mgrs/battle/kinds';
import { climbed } from './arena/places';

const HEGEMONY = 1003023;

const hegemony: BattleKind = {
  title: report => ({ kind: i18n(HEGEMONY), place: rivalIn(report) }),
  back: 180,
};

export const battles: BattleKinds = {
  13: { title: against(1001473), back: 65 },
  15: { title: against(1001386), land: 'pass-dusk', back: 36 },
  16: { title: against(1001472), land: 'wall-autumn', climbed, back: 47 },
  17: { title: against(1001457), back: 46 },
  18: { title: against(1001432), land: 'camp-snow', back: 74 },
  21: { title: against(1001490), back: 87 },
  22: { title: against(1002158), back: 75 },
  [Battle.hegemony]: hegemony,
  32: hegemony,
};
