import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { look } from '../../../kit/text';
import { place_mark } from './place_mark';

interface PlaceProps extends NodeProps {
  bind: Slot<place_mark>;
}

/** A place on silk: a medal for the first three. The script gives it with `setPlace`. */
export const Place = ({ bind, ...rest }: PlaceProps) => {
  const [medal, place] = [ref<Sprite>(), ref<Label>()];
  return (
    <node {...rest}>
      {use(place_mark, { bind, spMedal: medal, lbPlace: place })}
      <sprite bind={medal} frame="medal-1" sizeMode="custom" width={50} height={59} />
      <label bind={place} {...look.value} fontSize={36} color={look.heading.color} />
    </node>
  );
};
