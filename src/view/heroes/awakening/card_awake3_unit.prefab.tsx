/*
 * Lays out one awakening level: a star and a title above a rich text, with a height that follows
 * the text.
 */
import { prefab, use } from '../../../engine';
import { fit_height } from '../../../kit/fit_height';
import { look } from '../../../kit/text';
import { card_awake3_unit } from './card_awake3_unit';

/**
 * The margins of 76 are the 60 above the text and 16 below it; 300 is only the height to start
 * with.
 */
export default prefab(card_awake3_unit, ui => (
  <node frame="row" width={540} height={300}>
    {use(fit_height, { text: ui.rtText, margins: 76 })}
    <sprite bind={ui.spStar} sizeMode="custom" width={44} height={44} left={16} top={10} />
    <label bind={ui.lbTitle} {...look.name} left={70} top={14} />
    <rich bind={ui.rtText} {...look.body} fontSize={22} lineHeight={30} maxWidth={500} left={20} top={60} />
  </node>
));
