import { type Label, type NodeProps, type RichText, ref, type Slot, type Sprite, use } from '../../engine';
import { look } from '../text';
import { skill_row } from './skill_row';

interface SkillProps extends Omit<NodeProps, 'frame' | 'height'> {
  bind: Slot<skill_row>;
  /** What sort of skill it is. */
  sort: string;
}

/** A hero's skill, as high as its text. The script gives it with `setSkill`. */
export const Skill = ({ bind, sort, width = 540, ...rest }: SkillProps) => {
  const medal = ref<Sprite>();
  const name = ref<Label>();
  const text = ref<RichText>();
  return (
    <node frame="row" width={width} height={84} {...rest}>
      {use(skill_row, { bind, spMedal: medal, lbName: name, rtText: text })}
      <sprite bind={medal} sizeMode="custom" left={10} centerY={0} width={68} height={68} />
      <label bind={name} left={94} top={7} {...look.name} fontSize={26} color={look.heading.color} />
      <label right={16} top={10} {...look.note} fontSize={22} string={sort} />
      <rich bind={text} left={94} top={42} {...look.body} fontSize={22} lineHeight={30} maxWidth={width - 106} />
    </node>
  );
};
