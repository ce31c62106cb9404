import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { flag_item_unit } from './flag_item_unit';
import { flag_skill_unit } from './flag_skill_unit';

interface SkillCellProps extends Omit<NodeProps, 'frame' | 'width' | 'height'> {
  bind: Slot<flag_skill_unit>;
}

/** The skill of a flag as a tablet. The script tells it with `setData`. */
export const FlagSkillCell = ({ bind, ...rest }: SkillCellProps) => {
  const ground = ref<Sprite>();
  const [kind, name, level] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <button width={144} height={196} {...rest}>
      {use(flag_skill_unit, { bind, spGround: ground, lbKind: kind, lbName: name, lbLevel: level })}
      <sprite bind={ground} frame="flag-skill-qinglong" {...full} />
      <node frame="caption" width={84} height={34} top={-4} centerX={0}>
        <label bind={kind} y={1} {...look.scene} fontSize={22} />
      </node>
      <label bind={name} y={14} {...look.plate} fontSize={52} />
      <label bind={level} y={-66} {...look.accent} fontSize={22} />
    </button>
  );
};

interface ItemCellProps extends Omit<NodeProps, 'frame' | 'width' | 'height'> {
  bind: Slot<flag_item_unit>;
  size?: number;
}

/** A skill that was given to a flag, or the place for one. */
export const FlagItemCell = ({ bind, size = 104, ...rest }: ItemCellProps) => {
  const frame = ref<Sprite>();
  const [lock, add] = [ref(), ref()];
  const name = ref<Label>();
  return (
    <button width={size} height={size * 1.1} {...rest}>
      {use(flag_item_unit, { bind, spFrame: frame, ndLock: lock, ndAdd: add, lbName: name })}
      <sprite bind={frame} frame="slot-soul-off" {...full} />
      <node node={lock} frame="slot-lock" />
      <label node={add} {...look.buttonSilk} font="body" bold={900} fontSize={56} string="+" />
      <label bind={name} width={size - 14} height={40} align="center" overflow="shrink" {...look.scene} fontSize={26} />
    </button>
  );
};
