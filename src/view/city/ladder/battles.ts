/*
 * Tells, for the battles of ladder, tournament and hegemony, how the title reads and which view to
 * go back to afterwards. Entries are keyed by battle type.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { i18n } from '../../../helpers/i18n';
import { against, type BattleKind, type BattleKinds, rivalIn } from '../../../mgrs/battle/kinds';

const HEGEMONY = 1003023;

/**
 * Both hegemony types share this one object, so a change to it reaches both.
 */
const hegemony: BattleKind = {
  // The text is looked up when a title is asked for, not when the module loads.
  title: report => ({ kind: i18n(HEGEMONY), place: rivalIn(report) }),
  back: VIEW.hegemony,
};

export const battles: BattleKinds = {
  [BATTLE.ladder]: { title: against(1001432), land: 'camp-snow', back: VIEW.contests },
  [BATTLE.tournament]: { title: against(1002158), back: VIEW.tournament },
  [BATTLE.hegemony]: hegemony,
  [BATTLE.hegemonyRank]: hegemony,
};
