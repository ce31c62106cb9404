import * as badges from './card/badges';
import * as gear from './card/gear';
import { HeroGrowth } from './card/hero_growth';

/** Screens ask for gear and badges by the same names as for heroes, as members of the data class. */
class Gear extends HeroGrowth {}
Object.assign(Gear.prototype, gear, badges);
const WithGear = Gear as new () => Gear & typeof gear & typeof badges;

/** The player's heroes, and what they wear. Copies are given, free to be changed. */
export class card_data extends WithGear {}
