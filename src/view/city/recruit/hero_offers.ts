import { Config } from '../../../tables/config';

/** The heroes that a type of the table `mall` offers, for the rows of a list. */
export function heroOffers(type: number) {
  const offers = Object.values(Config('mall') ?? {}).filter(offer => offer.type === type);
  offers.sort((one, other) => (one.index ?? 0) - (other.index ?? 0));
  return offers.map(mallCfg => ({ mallCfg }));
}
