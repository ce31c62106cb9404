/*
 * Draws a war flag as a cloth with its name on it, always in one size. FlagFace is the bare
 * picture and gets its slots from outside; FlagCell makes the slots itself and joins the picture
 * to a flag_lit_unit, which fills them.
 */
import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { look } from '../../../kit/text';
import { flag_lit_unit } from './flag_lit_unit';

/**
 * Frame and size are left out because FLAG_SIZE fixes them; a cell is made smaller with scale.
 */
interface FlagCellProps extends Omit<NodeProps, 'frame' | 'width' | 'height'> {
  bind: Slot<flag_lit_unit>;
}

interface FlagFaceProps {
  sprite: Slot<Sprite>;
  name: Slot<Label>;
}

export const FLAG_SIZE = { width: 120, height: 132 };

export const FlagFace = ({ sprite, name }: FlagFaceProps) => (
  <node {...FLAG_SIZE}>
    <sprite bind={sprite} frame="flag-none" />
    <label bind={name} y={4} {...look.plate} fontSize={32} lineHeight={34} align="center" />
  </node>
);

/** A war flag that stands in another view. The script tells it with `setData`. */
export const FlagCell = ({ bind, ...rest }: FlagCellProps) => {
  const [sprite, name] = [ref<Sprite>(), ref<Label>()];
  return (
    <node {...FLAG_SIZE} {...rest}>
      {use(flag_lit_unit, { bind, spFlag: sprite, lbName: name })}
      <FlagFace sprite={sprite} name={name} />
    </node>
  );
};
