/*
 * Dresses the shared hub frame for the rushes, with their title, rules button, tab width and
 * closing text.
 */
import { prefab } from '../../../engine';
import { PageRules } from '../../common/pages/page_rules';
import { HubFrame } from '../welfare/hub_frame';
import { common_rush_sys } from './common_rush_sys';

export default prefab(common_rush_sys, ui => (
  <HubFrame ui={ui} title="冲榜" corner={<PageRules pages={ui.pages} />} tabWidth={229} empty="冲榜已结束" />
));
