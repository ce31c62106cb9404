import * as badges from './card/badges';
import * as gear from './card/gear';
import * as growth from './card/hero_growth';
import * as lists from './card/hero_lists';
import { DataClass } from './data_class';

/** Each subject is a module of functions; screens ask for all of them as members of the data class. */
const answers = { ...lists, ...growth, ...gear, ...badges };
class Answers extends DataClass {}
Object.assign(Answers.prototype, answers);
const WithAnswers = Answers as new () => Answers & typeof answers;

/** The player's heroes, and what they wear. Copies are given, free to be changed. */
export class card_data extends WithAnswers {}
