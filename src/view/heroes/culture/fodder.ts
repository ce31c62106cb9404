import type { Common } from '../../../../content/made/messages';
import type { Hero } from '../../../mgrs/data/card/hero_lists';
import type { HeroRecord } from '../detail/hero_record';
import { qualityOf, type Track } from './tracks';

/** Tracks on which heroes are used up for others. */
export type Hungry = Exclude<Track, 'Study'>;

const STAND_INS = { Rank: 'SUPERCARDRANK', Star: 'SUPERCARDSTAR' };

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** An item that saves a hero from being used up. */
export const standInFor = (track: Hungry, hero: HeroRecord): Common.Reward | undefined =>
  heroes()._getItemUp(STAND_INS[track], hero);

/** Heroes of the same quality or name who have gained nothing here yet. */
export function candidatesFor(track: Hungry, hero: HeroRecord): Hero[] {
  return track === 'Rank' ? heroes().getCardByQuality(qualityOf(hero), true) : heroes().getCardById(hero.id, true);
}

/** Who has studied or woken is too good for it. */
export const canBeEaten = ({ lv, rank, star, study, awaken }: Hero) => lv === 1 && !rank && !star && !study && !awaken;
