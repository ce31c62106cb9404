import * as gear from './card/gear';
import { HeroGrowth } from './card/hero_growth';

/** Other screens ask for gear by the same names as for heroes, as members of the data class. */
class Gear extends HeroGrowth {}
Object.assign(Gear.prototype, gear);
const WithGear = Gear as new () => Gear & typeof gear;

/** The player's heroes, and what they wear. Copies are given, free to be changed. */
export class card_data extends WithGear {}
