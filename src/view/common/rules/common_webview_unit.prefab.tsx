/*
 * Lays out a line of a page: the label keeps its width of 540 and grows in height, and fit_height
 * gets it as its text.
 */
import { prefab, use } from '../../../engine';
import { fit_height } from '../../../kit/fit_height';
import { look } from '../../../kit/text';
import { common_webview_unit } from './common_webview_unit';

const WIDTH = 540;

export default prefab(common_webview_unit, ui => (
  <node width={WIDTH} height={38}>
    {use(fit_height, { text: ui.txtContent })}
    <label bind={ui.txtContent} {...look.body} lineHeight={38} width={WIDTH} overflow="resize" />
  </node>
));
