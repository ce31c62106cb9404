/*
 * Sample data that lets the workshop views open without a server: each entry of `samples` is keyed
 * by a view and gives it messages, with opening data or rows. The entries share one `messages`
 * record, so stove, paper list and material cells draw on the same bag and papers. The stove goes
 * one step further and has a paper selected once it is open.
 */
import type { Replies } from '../../../../content/made/messages';
import { GEAR, ITEM } from '../../../../content/names';
import { Config } from '../../../tables/config';
import { ownRole, type Samples } from '../../dev/kit/sample';
import { stacks } from '../../dev/kit/things';

const things = stacks(
  [ITEM.ironOre, 360],
  [ITEM.mulberry, 480],
  [ITEM.hide, 150],
  [ITEM.brocade, 90],
  [ITEM.bamboo, 520],
);
const STOVE = 17;
const places = [1, 2, 3].map(quality => ({ quality, itemId: 0, paperId: 0, expired: 0 }));

/**
 * `ownRole` is spread first, so a message listed below it wins over one of the same name.
 */
const messages: Partial<Replies> = {
  ...ownRole,
  MsgBagDataRsp: { mapBag: things },
  MsgStoveInfoRsp: { swLv: 9, swExp: 2460, worker: places },
  MsgPaperRsp: { paper: [ITEM.ringSwordPlan, 4502, 4511, ITEM.refinedBladePlan, 4513, ITEM.tigerHalberdPlan] },
};

const SWORD = [{ type: 'item', value: '31201:1' }];

/**
 * The two material rows show both colours of `stove_item_unit`: 36 needed of 360 is enough, 2
 * needed of 1 is short.
 */
export const samples: Samples = {
  city_stove_sys: {
    data: { buildId: STOVE },
    messages,
    opened: view => {
      const paper = Object.values(Config('paper') ?? {}).find(({ id }) => id === ITEM.tigerHalberdPlan);
      if (paper) view.showSelectInfo(paper);
    },
  },
  city_paper_sys: { data: { buildId: STOVE }, messages },
  city_paper_unit: {
    messages,
    rows: [{ title: '1品图纸', papers: [{ paperCfg: { id: 1, reward: SWORD }, havePaper: true, isHave: true }] }],
  },
  stove_item_unit: {
    messages,
    rows: [
      { itemData: { id: ITEM.ironOre, count: 36 }, count: 360, num: 1 },
      { itemData: { id: GEAR.refinedBlade, count: 2 }, count: 1, num: 1 },
    ],
  },
};
