/*
 * Builds the line for one skill, a name with its text below, and ties both labels to the
 * `adviser_skill` script. Children are added last and so lie over the labels.
 */
import { type Holder, type Label, type NodeProps, ref, type Slot, use } from '../../../engine';
import { look } from '../../../kit/text';
import { adviser_skill } from './adviser_skill';

interface SkillLineProps extends NodeProps, Holder {
  bind: Slot<adviser_skill>;
  /** Of the text, which may take several lines. */
  width?: number;
  /**
   * Sets the height as 52 + 30 a line: one line gives 82, two give 112. Text beyond that is cut
   * off.
   */
  lines?: number;
}

/** What an adviser can do. The script gives it with `setSkill`. */
export const SkillLine = ({ bind, width = 620, lines = 1, children, ...rest }: SkillLineProps) => {
  // The text is 40 narrower than the line, 24 on its left and 16 on its right; a `height` among
  // the other props replaces the computed one.
  const [name, text] = [ref<Label>(), ref<Label>()];
  return (
    <node width={width} height={52 + 30 * lines} {...rest}>
      {use(adviser_skill, { bind, lbName: name, lbText: text })}
      <label bind={name} {...look.value} fontSize={26} left={24} top={8} />
      <label
        bind={text}
        {...look.body}
        fontSize={22}
        lineHeight={30}
        left={24}
        top={42}
        width={width - 40}
        height={30 * lines}
        overflow="clamp"
        valign="top"
      />
      {children}
    </node>
  );
};
