import { SETTING } from '../../../../content/names';
import { Component, type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { lastStage } from '../../../helpers/ways/stages';
import type { item_row } from '../../../kit/things/item_row';
import { setting } from '../../../tables/setting';
import type { Milestone } from './battle_reward_sys';

const STAGE = 1001014;

/** A stage of the campaign that pays once. */
export class battle_reward_unit extends Component {
  txtMissionNum!: Label;
  rtMissionPro!: RichText;
  vwShowItem!: item_row;
  ndGo!: Node;
  ndGet!: Node;
  ndTaken!: Node;
  private id = 0;

  initData(_index: number, { cfgData, canGet, isPass }: Milestone): void {
    const { id, condition = 0, reward } = cfgData;
    const passLv = lastStage();
    const isReached = passLv >= condition;
    const color = setting(isReached ? SETTING.milestoneReached : SETTING.milestoneAhead, '');
    this.id = id;
    this.txtMissionNum.string = i18n(STAGE, condition);
    this.rtMissionPro.string = `${addRtColor(String(passLv), color)}/${condition}`;
    this.vwShowItem.setItems(getItemDataAtStr(reward));
    this.ndGet.active = canGet;
    this.ndGo.active = !isReached;
    this.ndTaken.active = isPass;
  }

  didClickGet(): void {
    kivra.Net.request(Proto_MAP.MainPass.MsgMainPassGetRwdReq, { pos: this.id });
  }

  didClickGo(): void {
    kivra.ViewMgr.closeUI('battle_reward_sys');
  }
}

register(battle_reward_unit);
