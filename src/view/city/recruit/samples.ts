/*
 * Gives sample messages and rows for showing the recruitment views without a server.
 */
import { CURRENCY, HERO } from '../../../../content/names';
import { now, ownRole, type Samples } from '../../dev/kit/sample';

const soon = now + 30_735;
/**
 * Seven counted draws, so the page shows 7/10 and three more to go.
 */
const recruiter = {
  MsgRoleAttrUpdate: { data: [...ownRole.MsgRoleAttrUpdate!.data!, ...points(320)] },
  MsgDrawCardInfoRsp: { lowTimes: 7, drawCD: soon, cLowTimes: 0, fLowTimes: 0 },
};

/**
 * Written to both attributes, so the amount reads the same under either name.
 */
function points(count: number) {
  return ['drawcoin', 'drawpoint'].map(name => ({ name, value: String(count) }));
}

/**
 * Type 12 is the one that `city_tankexc_sys` lists. At 100 each, both offers are within the
 * sample's 320 points.
 */
const offers = [HERO.maChao, HERO.guanYu].map(id => ({
  mallCfg: { id, type: 12, itemModelId: 1_200_000 + id, costtype: CURRENCY.drawPoint, cost: 100 },
}));

export const samples: Samples = {
  city_card_sys: { messages: recruiter },
  city_rate_sys: { data: { topId: 1001095, desId: 1001094 } },
  city_tankexc_sys: { messages: recruiter },
  city_tanklit_unit: { messages: recruiter, rows: offers },
  city_tankpre_sys: {},
  city_tankpre_unit: { rows: [{ cardId: HERO.diaoChan }, { cardId: HERO.pangTong }] },
};
