/*
 * Provides sample data for the gold packs, the two kinds of tabs and both recharge views. The
 * views share one set of messages, in which the pack with id 1 was bought once.
 */
import { ACTIVITY } from '../../../../content/names';
import { ownRole, running, type Samples } from '../../dev/kit/sample';

const bought = {
  ...ownRole,
  ...running(ACTIVITY.firstPurchases),
  MsgDoubleRechargeInfoRsp: { list: [{ id: 1, count: 1 }] },
};
/**
 * Nothing bought of a limit of 1, so the bonus pennant shows on both sample cards.
 */
const pack = { pay: true as const, buyCount: 0, limitCount: 1, bindingTimes: 1, click() {} };

const tabs = {
  rows: ['每日首充', '每日累充', '每周礼包'].map(name => ({ name, clickBack() {} })),
  // Selects the first tab alone, as !place is true just for 0.
  filled: (row: { setSelect(on: boolean): void }, place: number) => row.setSelect(!place),
};

export const samples: Samples = {
  main_recharge_unit: {
    rows: [
      { ...pack, buyid: 1, price: '6', diamond: 60, diamondTimes: 60 },
      { ...pack, buyid: 2, price: '648', diamond: 6480, diamondTimes: 12_960, triple: 1 },
    ],
  },
  recharge_btn2_unit: tabs,
  recharge_btn_unit: tabs,
  recharge_sys: { messages: bought },
  shop_recharge_sys: { messages: bought },
};
