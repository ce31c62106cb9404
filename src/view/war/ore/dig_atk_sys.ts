/*
 * Shows whom the player is about to rob and starts the battle if he is still there. The target is
 * kept as it was when the popup opened, and a click compares it with the current `DigInfo`. The
 * same gains are shown in the popup and passed on to the question before the battle.
 */
import type { DigOre } from '../../../../content/made/messages';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getLvName } from '../../../helpers/texts/colors';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import { minerOf } from './ores';

interface Target {
  digInfo: DigOre.Ore;
  /** Among the player's targets, from 1. */
  pos: number;
}

const SAME_LEGION = 1001971;

/** Asks before somebody is robbed. */
export class dig_atk_sys extends view_base {
  spMiner!: Sprite;
  spHeap!: Sprite;
  txtName!: Label;
  txtLegion!: Label;
  txtLevel!: Label;
  rewards!: item_row;
  private target!: Target;

  override initData(target: Target): void {
    this.target = target;
    const { id, name, aname, lv } = target.digInfo;
    this.autoSetSprite(this.spMiner, minerOf(target.digInfo));
    this.spHeap.spriteFrame = frameByName(`ore-heap-${id}`);
    const own = kivra.DataMgr.getDataInst('Role').getRoleData()?.aname;
    this.txtName.string = name;
    // The test for `own` comes first, so two players without a legion are not marked as being in
    // the same one.
    this.txtLegion.string = (aname || lang.NotHave) + (own && own === aname ? `(${i18n(SAME_LEGION)})` : '');
    this.txtLevel.string = getLvName(lv);
    this.rewards.setItems(this.gains);
  }

  private get gains() {
    return getItemDataAtStr(Config('digore')?.[this.target.digInfo.id]?.robreward, false);
  }

  didClickAtkDig(): void {
    if (isBattleOpen()) return;
    const { digInfo, pos } = this.target;
    // `pos` counts from 1, so 3 reads index 2. The request carries only `pos`, not the player,
    // which is why the `roleId` is compared first. An emptied place differs too and closes the
    // popup.
    const { tarList = [] } = kivra.NewStore.getData('DigInfo');
    // somebody else may have come to that place meanwhile
    if (tarList[pos - 1]?.roleId !== digInfo.roleId) {
      kivra.ViewMgr.getUIJsByName('dig_copy_sys')?.showOres();
      this.close();
      return;
    }
    askForBattle({ name: digInfo.name, gains: this.gains }, Proto_MAP.DigOre.MsgOreBattleReq, { pos });
  }
}

register(dig_atk_sys);
