import { ActivityConfigs } from './active/activity_configs';

/** Questions about the activities that run for a time. */
export class active_data extends ActivityConfigs {}
