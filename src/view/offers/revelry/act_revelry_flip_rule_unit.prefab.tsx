/*
 * Draws one stage as a row: the chapter picture, with a stamp and a pennant on it, above a centred
 * line of awards. Stamp, pennant and award start inactive, and act_revelry_flip_rule_unit.initData
 * decides which of them show.
 */
import { type Label, prefab, ref, use } from '../../../engine';
import { fit_width } from '../../../kit/fit_width';
import { full } from '../../../kit/full';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { act_revelry_flip_rule_unit } from './act_revelry_flip_rule_unit';
import { award_link } from './award_link';

export default prefab(act_revelry_flip_rule_unit, ui => {
  // Made anew for each row, because award_link is handed the name, the count and the underline
  // before the labels that fill these refs are drawn below it.
  const [name, count, line] = [ref<Label>(), ref<Label>(), ref()];
  return (
    <node width={534} height={172}>
      <sprite bind={ui.spFrame} frame="row" {...full} />
      <FramedScene sprite={ui.spChapter} width={508} height={90} top={12} centerX={0}>
        <node node={ui.ndDone} frame="stamp-sign" right={6} scale={0.9} active={false} />
        <node node={ui.ndCurrent} frame="pennant" scale={0.8} right={-8} top={-16} active={false}>
          <label string="当前" y={8} {...look.scene} fontSize={22} />
        </node>
      </FramedScene>
      <node bottom={16} height={34} centerX={0}>
        {use(fit_width, { room: 496 })}
        <layout type="horizontal" align="center" spacingX={18}>
          <layout node={ui.ndAward} type="horizontal" align="center" active={false}>
            {use(award_link, { lbName: name, lbCount: count, ndLine: line })}
            <label bind={name} {...look.value}>
              <fill node={line} left={0} right={0} bottom={-2} height={2} />
            </label>
            <label bind={count} {...look.value} />
          </layout>
        </layout>
      </node>
    </node>
  );
});
