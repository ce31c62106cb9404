import { ownRole, type Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  banquet_exchange_sys: { messages: ownRole },
};
