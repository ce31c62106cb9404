import type { Holder, NodeProps, Slot, Sprite } from '../../../engine';

/** What lies there is drawn so much larger; treasures themselves are smaller by the other. */
const LARGE = 1.2;
const TREASURE = 0.65;

const GOLD = '#ffd56a';
const RIM = 9;

interface PedestalProps extends Omit<NodeProps, 'frame' | 'width' | 'scale'>, Holder {
  picture: Slot<Sprite>;
  scale?: number;
  height: number;
}

/** A treasure or a seal in the light, with room at its right for what is told of it. */
export const Pedestal = ({ picture, scale = TREASURE, height, children, ...rest }: PedestalProps) => (
  <node frame="showcase" width={546} height={height} {...rest}>
    <node frame="showcase-light" color={GOLD} left={RIM} top={RIM} width={232} height={height - 2 * RIM - 2} />
    <node left={118} centerY={2} scale={LARGE}>
      <sprite bind={picture} scale={scale} />
    </node>
    {children}
  </node>
);
