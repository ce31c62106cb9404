import { farStage, ownRole, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  city_shop_sys: { messages: { ...ownRole, ...farStage } },
};
