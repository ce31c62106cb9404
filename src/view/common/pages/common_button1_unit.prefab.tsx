/*
 * Draws a row with a check mark at its right, hidden until `setData` gets a choice that is
 * `dressed`.
 */
import { prefab } from '../../../engine';
import { common_button1_unit } from './common_button1_unit';
import { TabButton } from './tab_button';

export default prefab(common_button1_unit, ui => (
  <TabButton ui={ui} kind="row" width={200} click={ui.didClickBtn}>
    <node node={ui.ndDress} frame="check-on" right={8} centerY={0} width={36} height={36} active={false} />
  </TabButton>
));
