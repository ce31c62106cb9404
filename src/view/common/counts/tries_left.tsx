import { type Label, type NodeProps, ref, type Slot, use } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { common_count_unit } from './common_count_unit';

interface TriesLeftProps extends NodeProps {
  bind: Slot<common_count_unit>;
}

/** How many tries are left today, on lacquer, with a way to buy more. The script names the counter with `setData`. */
export const TriesLeft = ({ bind, ...rest }: TriesLeftProps) => {
  const [name, count, add] = [ref<Label>(), ref<Label>(), ref()];
  return (
    <layout type="horizontal" align="center" spacingX={14} {...rest}>
      {use(common_count_unit, { bind, txtName: name, txtCount: count, ndAdd: add })}
      <label bind={name} {...look.onDark} fontSize={24} />
      <label bind={count} {...look.accent} fontSize={32} />
      <MiniButton node={add} text="+" scale={0.9} />
    </layout>
  );
};
