import { type Children, type Holder, type Node, type NodeProps, ref, type Slot, type Sprite, use } from '../../engine';
import { full } from '../full';
import { high_scene } from './high_scene';

/** How far the frame reaches over the picture. */
const RIM = 6;

interface FramedSceneProps extends Omit<NodeProps, 'frame'>, Holder {
  picture?: string;
  /** Of several places the script shows one. */
  places?: readonly { picture: string; node: Slot<Node> }[];
  /** For a script that chooses the picture. */
  sprite?: Slot<Sprite>;
  /** How much nearer one comes in the highest window, to whoever stands in the middle. */
  zoom?: number;
  /** Who stands there is cut off at the edges, as the place is. */
  isWindow?: boolean;
  /** Stands before the rest, and keeps its size. */
  front?: Children;
}

/**
 * A place in a golden frame. Whoever stands in it counts from its middle, or from its edges. In a high window it grows
 * by itself, as far as its picture goes on above.
 */
export const FramedScene = ({
  picture,
  places,
  sprite,
  zoom,
  isWindow,
  front,
  width = 692,
  height,
  children,
  ...rest
}: FramedSceneProps) => {
  const [place, stage] = [ref(), ref()];
  const foot = { anchor: [0.5, 0], bottom: 0 } as const;
  return (
    <node width={width} height={height} {...rest}>
      {use(high_scene, { ndPlace: place, ndStage: stage, zoom })}
      <node node={place} {...full} clips>
        {!!picture && <node frame={picture} {...foot} />}
        {places?.map(({ picture, node }, i) => (
          <node node={node} frame={picture} {...foot} active={!i} />
        ))}
        {sprite && <sprite bind={sprite} sizeMode="raw" width={width} height={height} {...foot} />}
      </node>
      <node {...full} clips={isWindow}>
        <node node={stage} {...full}>
          {children}
        </node>
      </node>
      <sprite frame="frame-scene" left={-RIM} right={-RIM} top={-RIM} bottom={-RIM} />
      {front && <node {...full}>{front}</node>}
    </node>
  );
};
