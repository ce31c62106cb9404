import type { WarfareboxRow } from '../../../../content/tables/war/war.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { READY, TAKEN } from '../../../global/rewards';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { REWARD_CHESTS } from '../../../kit/offers/reward_row';

const PREVIEW = 1001368;
/** Materials of the boxes; the first one is of plain wood. */
const MATERIALS = ['', '-bronze', '-silver', '-gold', '-qilin'];

interface Entry {
  boxCfg: WarfareboxRow;
  status: number;
}

/** A box for exploits: it opens when there are enough of them. */
export class fight_box_unit extends BaseComponent {
  spChest!: Sprite;
  ndGlow!: Node;
  /** It waits for the player. */
  ndPoint!: Node;
  ndClaimed!: Node;
  txtNumber!: Label;
  private entry!: Entry;

  initData(index: number, entry: Entry): void {
    this.entry = entry;
    const { boxCfg, status } = entry;
    this.spChest.spriteFrame = frameByName(REWARD_CHESTS[status] + (MATERIALS[index] ?? ''));
    this.txtNumber.string = String(boxCfg.num ?? 0);
    this.ndClaimed.active = status === TAKEN;
    this.ndGlow.active = status === READY;
    this.ndPoint.active = status === READY;
  }

  didClickThis(): void {
    const { boxCfg, status } = this.entry;
    if (status === READY) kivra.Net.request(Proto_MAP.CountryFight.MsgGetExploitBoxReq, { id: boxCfg.id });
    else {
      const reward = getItemDataAtStr(boxCfg.reward, false);
      kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, { reward, txtNameId: PREVIEW });
    }
  }
}

register(fight_box_unit);
