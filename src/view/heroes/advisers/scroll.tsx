/*
 * Builds the hanging picture of one adviser from a portrait, a scroll and a name, and ties the
 * three to the `adviser_scroll` script, which fills them.
 */
import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { look } from '../../../kit/text';
import { adviser_scroll } from './adviser_scroll';

/**
 * Also sizes the press area in card_adviser_unit.prefab, so the slot and its scroll stay equally
 * large.
 */
export const SCROLL = { width: 160, height: 222 };

/**
 * Takes no width or height, since the parts inside are placed for 160 by 222; the portrait, for
 * one, is centred by 24 + 112 + 24.
 */
interface AdviserScrollProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<adviser_scroll>;
}

/** An adviser as he hangs on a wall. The script gives him with `setAdviser`. */
export const AdviserScroll = ({ bind, ...rest }: AdviserScrollProps) => {
  // The portrait's node comes before the scroll's, so the scroll is drawn over it.
  const [portrait, scroll] = [ref<Sprite>(), ref<Sprite>()];
  const name = ref<Label>();
  return (
    <node {...SCROLL} {...rest}>
      {use(adviser_scroll, { bind, spPortrait: portrait, spScroll: scroll, lbName: name })}
      <sprite bind={portrait} sizeMode="custom" left={24} top={29} width={112} height={130} />
      <sprite bind={scroll} frame="adviser-scroll-0" />
      <label bind={name} {...look.scene} y={-71} width={116} height={30} align="center" overflow="shrink" />
    </node>
  );
};
