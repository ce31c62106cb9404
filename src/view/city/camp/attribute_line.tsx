/*
 * Puts an attribute's name and gain in a row that starts at the left edge, with the line's width
 * as the room given to `fit_width`.
 */
import { type Members, use } from '../../../engine';
import { fit_width } from '../../../kit/fit_width';
import { look } from '../../../kit/text';
import type { city_campattr_unit } from './city_campattr_unit';

/**
 * Three of these with two gaps of 8 make 652, the width of the camp's list.
 */
const WIDTH = 212;

/** Name and gain, as wide as a third of a page. */
export const AttributeLine = ({ ui }: { ui: Pick<Members<city_campattr_unit>, 'txtAttrAdd' | 'txtAttrValue'> }) => (
  <node width={WIDTH} height={38}>
    <node left={0} centerY={0} width={0} height={0}>
      {use(fit_width, { room: WIDTH })}
      <layout type="horizontal" align="center" spacingX={8} anchor={[0, 0.5]}>
        <label bind={ui.txtAttrAdd} {...look.note} />
        <label bind={ui.txtAttrValue} {...look.value} />
      </layout>
    </node>
  </node>
);
