/*
 * A single rich text for one line, wrapped at 500, the width of the scroll area.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { login_agreement_unit } from './login_agreement_unit';

export default prefab(login_agreement_unit, ui => (
  <rich bind={ui.rtLine} {...look.body} lineHeight={40} maxWidth={500} />
));
