import { type Holder, type Label, type NodeProps, ref, type Slot, use } from '../../engine';
import { look } from '../text';
import { ItemCell } from './item';
import type { item_cell } from './item_cell';
import { item_showcase } from './item_showcase';

interface ShowcaseProps extends Omit<NodeProps, 'width' | 'height' | 'frame'>, Holder {
  bind: Slot<item_showcase>;
}

const TEXT_LEFT = 182;
const TEXT_WIDTH = 340;

/** The item that a popup is about, in the light of its quality. The script gives it with `setItem`. */
export const Showcase = ({ bind, children, ...rest }: ShowcaseProps) => {
  const light = ref();
  const cell = ref<item_cell>();
  const name = ref<Label>();
  const text = ref<Label>();
  return (
    <node frame="showcase" width={540} height={168} {...rest}>
      {use(item_showcase, { bind, ndLight: light, cell, lbName: name, lbText: text })}
      <node node={light} frame="showcase-light" left={9} top={9} width={232} height={148} />
      {/* the popup already tells what a tap would */}
      <ItemCell bind={cell} size={124} interactable={false} left={24} top={20} />
      <label bind={name} left={TEXT_LEFT} {...look.scene} width={TEXT_WIDTH} height={48} overflow="shrink" />
      <label
        bind={text}
        left={TEXT_LEFT}
        y={-4}
        anchor={[0, 1]}
        {...look.onDark}
        color="#fff3d0"
        fontSize={24}
        lineHeight={32}
        width={TEXT_WIDTH}
        overflow="resize"
      />
      {children}
    </node>
  );
};
