import { BATTLE, VIEW } from '../../../../content/names';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { against, type BattleKinds, kindAndBrackets } from '../../../mgrs/battle/kinds';

const LEGION = { view: VIEW.legion, protectTab: 4, warTab: 5 };

export const battles: BattleKinds = {
  [BATTLE.legionProtect]: {
    title: kindAndBrackets(1001470),
    ended: () => kivra.Net.request(Proto_MAP.Alliance.MsgProtectCacheReq),
    back: () => openDesignatedUI(LEGION.view, { typeBtn: LEGION.protectTab }),
  },
  [BATTLE.legionWar]: {
    title: against(1001217),
    back() {
      kivra.Net.request(Proto_MAP.AllianceWar.MsgEndBattleReq);
      openDesignatedUI(LEGION.view, { typeBtn: LEGION.warTab, enterSceneId: EnterSceneId });
    },
  },
};
