/*
 * Sets the skill of the present level beside that of the next, with the costs and a button below.
 * Skill draws both frames, which differ in caption, colour and place; the handler supplies the
 * texts and costs.
 */
import { type Label, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { ENOUGH, look } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { palacekings_bookup_pop } from './palacekings_bookup_pop';

interface SkillProps {
  frame: string;
  caption: string;
  text: Slot<Label>;
  /**
   * Left out, it is the usual colour of a value.
   */
  color?: string;
  /**
   * At -156 and 156 the frames stand 312 apart; each is 234 wide, so 78 remain between them for
   * the arrow.
   */
  x: number;
}

/** What the skill brings, before or after. */
const Skill = ({ frame, caption, text, color = look.value.color, x }: SkillProps) => (
  <node frame={frame} x={x} top={62} width={234} height={150}>
    <label top={14} centerX={0} {...look.note} string={caption} />
    <label
      bind={text}
      y={-18}
      width={212}
      height={80}
      align="center"
      lineHeight={34}
      overflow="shrink"
      {...look.value}
      color={color}
    />
  </node>
);

export default prefab(palacekings_bookup_pop, ui => (
  <Popup view={ui} title="" titleLabel={ui.lbName} height={440}>
    <Skill frame="panel-well" caption="当前" text={ui.lbNow} x={-156} />
    <node frame="arrow-next" top={114} centerX={0} />
    <Skill frame="panel-gain" caption="下一级" text={ui.lbNext} color={ENOUGH} x={156} />
    <Costs bind={ui.costs} top={236} centerX={0} />
    <TextButton text="升级" width={280} height={92} bottom={38} centerX={0} click={ui.didClickRaise} />
  </Popup>
));
