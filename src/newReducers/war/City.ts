import type { City as Messages, Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList, Opt } from '../shared/lists';
import { change, copy, merge } from '../shared/slices';

/** Estates of the world, and the market for specialties. The local world sends none of this. */
export const City: Reducers<'City'> = {
  MsgUpdateCityRsp(cities: { list?: Messages.CityRef[] }, { opt, list = [] }) {
    cities.list ??= [];
    for (const city of list) changeList(cities.list, opt === Opt.ADD ? opt : Opt.REPLACE, city, 'cityId');
    return cities;
  },

  MsgGetFoodRsp: (estate: { food?: number }, { foodData: food }) => change(estate, { food }),
  MsgLevyRwdRsp: copy('levyList', 'profitList'),
  MsgSpecLogInfoRsp: merge,

  /** The oldest line makes room. */
  UpdateSpecLogData(market: Slices['SpecLogInfo'], { list = [] }) {
    market.specLog ??= [];
    for (const { opt, data = [] } of list) {
      if (opt === Opt.ADD) market.specLog.push(data[0]);
      if (opt === Opt.REMOVE) market.specLog.shift();
    }
    return market;
  },
};
