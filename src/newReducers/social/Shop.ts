import type { Reducers } from '../../newReducer';
import { keepIn } from '../shared/slices';

/** The local world sends none of this. */
export const Shop: Reducers<'Shop'> = {
  MsgShopRsp: keepIn('shopInfo'),
};
