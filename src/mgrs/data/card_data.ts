import * as badges from './card/badges';
import * as gear from './card/gear';
import * as growth from './card/hero_growth';
import * as lists from './card/hero_lists';
import { answering, DataClass } from './data_class';

/** The player's heroes, and what they wear. Copies are given, free to be changed. */
export class card_data extends answering(DataClass, { ...lists, ...growth, ...gear, ...badges }) {}
