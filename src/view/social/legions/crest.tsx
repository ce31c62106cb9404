/*
 * Draws a legion's flag as a cloth with a sign over it, and attaches the script that later sets
 * both through the two refs.
 */
import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { full } from '../../../kit/full';
import { legion_crest } from './legion_crest';

/** As it is drawn. */
const [WIDTH, HEIGHT] = [120, 140];

/**
 * The height is left out because it follows from the width.
 */
interface CrestProps extends Omit<NodeProps, 'height'> {
  bind: Slot<legion_crest>;
  width?: number;
}

/** The flag of a legion. The script gives it with `setLegion`. */
export const Crest = ({ bind, width = WIDTH, ...rest }: CrestProps) => {
  const [cloth, sign] = [ref<Sprite>(), ref<Label>()];
  // A width of 60 gives 0.5, thus a height of 70 and a font size of 31.
  const size = width / WIDTH;
  return (
    <node width={width} height={HEIGHT * size} {...rest}>
      {use(legion_crest, { bind, spCloth: cloth, lbSign: sign })}
      <sprite bind={cloth} frame="legion-crest" sizeMode="custom" {...full} />
      <label
        bind={sign}
        y={4 * size}
        font="title"
        fontSize={62 * size}
        color="#fff3d0"
        outline={{ width: 3.5 * size, color: 0x192041 }}
      />
    </node>
  );
};
