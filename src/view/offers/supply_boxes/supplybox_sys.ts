import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { GREAT_BOX, supplyBoxes } from '../../../../content/rules/activities/supply_boxes';
import type { ScrollView } from '../../../core/list/scroll_view';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { READY } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import type { item_row } from '../../../kit/things/item_row';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import type { supplybox_unit } from './supplybox_unit';

const TEXTS = { hint: 1002267, left: 1002269, opened: 1002274 };
const CHESTS = { waiting: 'chest-large-qilin', ready: 'chest-large-ready-qilin', got: 'chest-large-open-qilin' };
/** Where a reward comes from. */
const SOURCE = -3;

/** Boxes that come at their hours, and a great reward for who has opened them all. */
export class supplybox_sys extends view_base {
  lbHint!: Label;
  time!: countdown;
  lbLeft!: Label;
  lbOpened!: Label;
  svBoxes!: ScrollView<supplybox_unit>;
  spChest!: Sprite;
  ndGlow!: Node;
  great!: item_row;
  ndClaim!: Node;
  ndNotYet!: Node;
  ndGot!: Node;

  override initWidget(): void {
    const active = kivra.DataMgr.getDataInst('Active');
    this.lbHint.string = i18n(TEXTS.hint);
    this.time.countTo(active.getActivityOpenTimeEnded(ACTIVITY.supplyBoxes));
    const great = rulesOf(ACTIVITY.supplyBoxes, supplyBoxes.box).find(({ box }) => box === GREAT_BOX);
    this.great.setItems(getItemDataAtStr(great?.reward));
    this.showGreat('waiting');
    this.addStateLister(info => this.show(info), 'MsgSpiritBoxInfoRsp');
    this.addStateLister(found => offerVideo(found), 'MsgSpiritBoxGetRwdRsp');
    this.addStateLister(({ type, list = [] }) => {
      if (type === SOURCE) kivra.ViewMgr.showRewardGet(list);
    }, 'MsgRewardUpdate');
    kivra.Net.request(Proto_MAP.Activity.MsgSpiritBoxInfoReq);
  }

  private show({ awdStatus = [], spicount, total, count, status }: Activity.MsgSpiritBoxInfoRsp): void {
    this.svBoxes.showItem(awdStatus);
    this.lbLeft.string = i18n(TEXTS.left, total - count, total);
    this.lbOpened.string = i18n(TEXTS.opened) + spicount;
    this.showGreat(status === READY ? 'ready' : count < total ? 'waiting' : 'got');
  }

  private showGreat(state: keyof typeof CHESTS): void {
    this.spChest.spriteFrame = frameByName(CHESTS[state]);
    this.ndGlow.active = this.ndClaim.active = state === 'ready';
    this.ndNotYet.active = state === 'waiting';
    this.ndGot.active = state === 'got';
  }

  didClickGreat(): void {
    if (!isEndAct(ACTIVITY.supplyBoxes)) kivra.Net.request(Proto_MAP.Activity.MsgSpiritBoxRwdReq, { pos: GREAT_BOX });
  }
}

/** Who watches a video gets more. However the question is closed, the box is emptied. */
function offerVideo({ pos, id, count }: Activity.MsgSpiritBoxGetRwdRsp): void {
  const take = (result: boolean) => kivra.Net.request(Proto_MAP.Activity.MsgSpiritBoxRwdReq, { pos, result });
  const viewBack = (watches: boolean) => {
    if (watches) kivra.SdkMgr.playAdVideo(() => take(true));
    else take(false);
  };
  kivra.ViewMgr.showUI('common_get_sys', null, 0, { itemList: [{ id, count }], viewBack });
}

register(supplybox_sys);
