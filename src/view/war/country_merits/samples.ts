import { CURRENCY, ITEM } from '../../../../content/names';
import type { Samples } from '../../dev/kit/sample';
import { countryWar } from '../country/samples';

const spoils = [
  { id: CURRENCY.gold, count: 12 },
  { id: CURRENCY.armyPay, count: 105 },
  { id: ITEM.soulEssence, count: 8 },
];

export const samples: Samples = {
  fight_camp_sys: { data: { camp: 2 } },
  fight_reward_sys: { messages: countryWar },
  fight_huangjin_sys: {
    opened: () => kivra.NewStore.dispatchData(Proto_MAP.CountryFight.MsgLookYellowRewardRsp.id, { list: spoils }),
  },
  fight_box_unit: {
    rows: [2, 1, 0].map((status, place) => ({ boxCfg: { id: place + 1, num: 50 * (place + 1) }, status })),
  },
  fight_reward_unit: {
    messages: countryWar,
    rows: ['won', 'turban'].map(picture => ({ warCfg: { dec: '攻下或守住一座城池得15功勋', picture } })),
  },
  fight_hjreward_unit: { rows: spoils },
  fight_newgroup_sys: { data: { groupKey: 1 } },
};
