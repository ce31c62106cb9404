import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../engine';
import { look } from '../text';
import { place_mark } from './place_mark';

/** Of a medal's height, and of a number's letters, against its width. */
const [HIGH, LETTERS] = [1.18, 0.72];

interface PlaceProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<place_mark>;
  size?: number;
}

/** A place on silk: a medal for the first three. The script gives it with `setPlace`. */
export const Place = ({ bind, size = 50, ...rest }: PlaceProps) => {
  const [medal, place] = [ref<Sprite>(), ref<Label>()];
  return (
    <node {...rest}>
      {use(place_mark, { bind, spMedal: medal, lbPlace: place })}
      <sprite bind={medal} frame="medal-1" sizeMode="custom" width={size} height={size * HIGH} />
      <label bind={place} {...look.value} fontSize={Math.round(size * LETTERS)} color={look.heading.color} />
    </node>
  );
};
