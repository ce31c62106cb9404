/*
 * Puts the activity list, the page functions and the configuration functions together, so that
 * callers ask one object for everything about activities.
 */
import { ActivityConfigs } from './active/activity_configs';
import { ActivityList } from './active/activity_list';
import * as badges from './active/badges';
import * as conditions from './active/conditions';
import * as offers from './active/offer_pages';
import * as welfare from './active/welfare_pages';
import { answering } from './data_class';

/** Questions about the activities that run for a time. */
export class active_data extends answering(ActivityList, { ...badges, ...conditions, ...offers, ...welfare }) {
  /**
   * Must stay above the fields below: class fields are set in order, and those read `this.configs`
   * at once.
   */
  private readonly configs = new ActivityConfigs(this);
  readonly updateAct = this.configs.update;
  readonly getActCfgs = this.configs.download;
  readonly getActCacheCfgs = this.configs.find;
  readonly getActCacheCfgsById = this.configs.findById;
}
