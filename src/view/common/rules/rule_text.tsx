/*
 * Builds the scroll area for a text of rules, together with the two rows that rule_list copies for
 * its lines. One has a seal for the number, with its text starting at 70; the other centres its
 * text block. Both stay inactive as models, and only their copies are switched on.
 */
import { ref, type Slot, use } from '../../../engine';
import { look } from '../../../kit/text';
import { rule_list } from './rule_list';

const WIDTH = 540;
const text = { ...look.body, lineHeight: 38 };

interface RuleTextProps {
  bind: Slot<rule_list>;
}

/** A text of rules. The script gives it with `setText`. */
export const RuleText = ({ bind }: RuleTextProps) => {
  // addLine fills the first rich text and the first label of a copy, so another one placed before
  // them would get the words instead.
  const [content, rule, line] = [ref(), ref(), ref()];
  return (
    <scroll width={WIDTH}>
      {use(rule_list, { bind, ndContent: content, ndRule: rule, ndLine: line })}
      <layout node={content} type="vertical" spacingY={24} />
      <node node={rule} width={WIDTH} active={false}>
        <node frame="seal-number" left={8} top={-3}>
          <label
            y={1}
            width={36}
            height={34}
            align="center"
            overflow="shrink"
            {...look.buttonSilk}
            color="#fff3d0"
            fontSize={28}
          />
        </node>
        <rich {...text} left={70} top={0} maxWidth={462} />
      </node>
      <node node={line} width={WIDTH} active={false}>
        <rich {...text} centerX={0} top={0} maxWidth={524} />
      </node>
    </scroll>
  );
};
