import { type Label, type NodeProps, type RichText, ref, type Slot, type Sprite, use } from '../../engine';
import { fit_height } from '../fit_height';
import { look } from '../text';
import { skill_row } from './skill_row';
import { skill_words } from './skill_words';

const LOWEST = 84;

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
    <node frame="row" width={width} height={LOWEST} {...rest}>
      {use(skill_row, { bind, spMedal: medal, lbName: name, rtText: text })}
      {use(fit_height, { text, margins: 52, lowest: LOWEST })}
      <sprite bind={medal} sizeMode="custom" left={10} centerY={0} width={68} height={68} />
      <label bind={name} left={94} top={7} {...look.name} fontSize={26} color={look.heading.color} />
      <label right={16} top={10} {...look.note} fontSize={22} string={sort} />
      <rich bind={text} left={94} top={42} {...look.body} fontSize={22} lineHeight={30} maxWidth={width - 106} />
    </node>
  );
};

interface SkillWordsProps extends Omit<NodeProps, 'height'> {
  bind: Slot<skill_words>;
  /** Without it the row is as high as its text. */
  height?: number;
}

/** A skill in words, without its picture. The script gives it with `setSkill`. */
export const SkillWords = ({ bind, width = 532, height, frame = 'row', ...rest }: SkillWordsProps) => {
  const title = ref<Label>();
  const text = ref<RichText>();
  return (
    <node frame={frame} width={width} height={height ?? LOWEST} {...rest}>
      {use(skill_words, { bind, lbTitle: title, rtText: text })}
      {!height && use(fit_height, { text, margins: 54, lowest: LOWEST })}
      <label bind={title} left={20} top={10} {...look.name} fontSize={24} color={look.heading.color} />
      <rich bind={text} left={20} top={44} {...look.body} fontSize={22} lineHeight={30} maxWidth={width - 36} />
    </node>
  );
};
