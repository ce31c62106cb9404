import { ActivityConfigs } from './active/activity_configs';
import * as badges from './active/badges';
import * as offers from './active/offer_pages';
import * as welfare from './active/welfare_pages';

/** What pages and badges ask for by name, as members of the data class. */
const answers = { ...badges, ...offers, ...welfare };
class Configs extends ActivityConfigs {}
Object.assign(Configs.prototype, answers);
const WithAnswers = Configs as new () => Configs & typeof answers;

/** Questions about the activities that run for a time. */
export class active_data extends WithAnswers {}
