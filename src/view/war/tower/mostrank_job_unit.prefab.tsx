/*
 * Puts the icon of a job, fitted to 58 by 58, into the common tab button, whose taps go to
 * `didClickThisBtn`.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { mostrank_job_unit } from './mostrank_job_unit';

export default prefab(mostrank_job_unit, ui => (
  <TabButton ui={ui} kind="group" width={136} height={112} click={ui.didClickThisBtn}>
    <sprite bind={ui.spJob} sizeMode="custom" y={14} width={58} height={58} />
  </TabButton>
));
