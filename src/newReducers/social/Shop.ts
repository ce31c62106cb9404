import type { Reducers } from '../../newReducer';
import { keepIn } from '../shared/slices';

export const Shop: Reducers<'Shop'> = {
  MsgShopRsp: keepIn('shopInfo'),
};
