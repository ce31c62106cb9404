import { type Children, type Holder, type NodeProps, ref, type Slot, type Sprite, use } from '../../engine';
import { cover_screen } from './cover_screen';
import { frame_clip } from './frame_clip';
import { passing_band } from './passing_band';

/** Of every landscape; its layers repeat after the width. */
const WIDTH = 720;
const HEIGHT = 1280;

export interface LandscapeProps extends Holder {
  /** Behind all layers, unless what stands in it has a land of its own. */
  picture?: string;
  /** For a script that changes it. */
  sprite?: Slot<Sprite>;
  /** What stands in it reaches from side to side: in a high window it moves apart, but does not grow with the picture. */
  isFull?: boolean;
  /** The same, where only a part of it does: that stands before the rest. */
  front?: Children;
  /** It grows with a wide window: layers that pass by reach no further than the picture. */
  grows?: boolean;
  /** Of another picture: a lower one for a part of the window, or one that goes on above for high windows. */
  height?: number;
}

/**
 * Covers the window, whatever its shape: beside the content of a wide one the picture goes on as in a mirror. What
 * stands in it counts from the middle of its lower edge.
 */
export const Landscape = ({
  picture,
  sprite,
  isFull,
  front,
  grows = !!sprite,
  height = HEIGHT,
  children,
}: LandscapeProps) => {
  const upright = ref();
  const room = { width: WIDTH, height, anchor: [0.5, 0] } as const;
  return (
    <node {...room}>
      {use(cover_screen, { ndUpright: isFull || front ? upright : undefined, pictures: grows ? 1 : 3 })}
      {!!picture && <sprite bind={sprite} frame={picture} sizeMode="custom" {...room} />}
      {!!picture && !grows && [-WIDTH, WIDTH].map(x => <node frame={picture} {...room} x={x} scale={[-1, 1]} />)}
      {!isFull && children}
      <node node={upright}>{isFull ? children : front}</node>
    </node>
  );
};

/** A picture that goes on at both sides as in a mirror, for wide windows. */
export const Mirrored = ({ picture, ...size }: { picture: string; width: number; height: number }) => (
  <node>
    {[-size.width, 0, size.width].map(x => (
      <node frame={picture} {...size} x={x} scale={[x ? -1 : 1, 1]} />
    ))}
  </node>
);

interface VistaProps extends Holder {
  picture: string;
  height: number;
  /** Colour of what goes on below the picture in a high window. */
  ground?: string;
}

/** A lower picture at the upper end of a window, which goes on in the same way. What stands there counts from its middle. */
export const Vista = ({ picture, height, ground, children }: VistaProps) => (
  <node width={WIDTH} height={height} top={0} centerX={0}>
    {!!ground && <fill width={3 * WIDTH} height={HEIGHT} top={height - 1} centerX={0} color={ground} />}
    <Mirrored picture={picture} width={WIDTH} height={height} />
    {children}
  </node>
);

interface ForeroomProps extends Holder {
  picture: string;
  height: number;
  /** Where the window's lower part begins, from its lower edge. */
  bottom: number;
  /** Colour of what lies there beside a panel. */
  ground?: string;
  /** Stands there, too, and keeps its size. */
  front?: Children;
}

/**
 * A lower picture above the panel of a window. In a high one it grows with what stands in it, down to there: that counts
 * from the middle of its lower edge.
 */
export const Foreroom = ({ picture, height, bottom, ground, front, children }: ForeroomProps) => (
  <>
    {!!ground && <fill width={3 * WIDTH} height={bottom + 1} bottom={0} centerX={0} color={ground} />}
    <node left={0} right={0} top={0} bottom={bottom}>
      <Landscape picture={picture} height={height} front={front}>
        {children}
      </Landscape>
    </node>
  </>
);

/** Of the pictures behind pages. */
const [PAGE_WIDTH, PAGE_HEIGHT] = [960, 1098];

interface PageSceneProps extends Holder {
  picture: string;
  /** How far the mirror above draws the sky out: less where it alone is as high as that. */
  sky?: number;
  /** Of the page, in a window that is as high as the canvas. */
  height: number;
}

/**
 * Behind a page, with what stands in it. In a high window both come to the middle: the sky goes on above and
 * the ground below as in mirrors that draw them out, so that nothing else comes back.
 */
export const PageScene = ({ picture, sky = 40, height, children }: PageSceneProps) => (
  <>
    <node width={PAGE_WIDTH} centerX={0} top={0} bottom={0} clips>
      <node width={PAGE_WIDTH} height={height}>
        <node width={PAGE_WIDTH} height={PAGE_HEIGHT} top={0}>
          <node frame={picture} />
          <node frame={picture} y={-1.5 * PAGE_HEIGHT} scale={[1, -2]} />
          <node frame={picture} y={((1 + sky) / 2) * PAGE_HEIGHT} scale={[1, -sky]} />
        </node>
      </node>
    </node>
    <node width={WIDTH} height={height}>
      {children}
    </node>
  </>
);

interface LayerProps extends Pick<NodeProps, 'color' | 'opacity'> {
  frame: string;
  /** Upper edge, from the top of the landscape. */
  top: number;
  /** How long it takes to pass by once. */
  seconds: number;
}

/** A layer that passes by: the quicker, the nearer. */
export const PassingLayer = ({ frame, top, seconds, ...look }: LayerProps) => (
  <node y={HEIGHT - top}>
    {use(passing_band, { length: WIDTH, seconds })}
    {[-0.5, 0.5].map(place => (
      <node frame={frame} anchor={[0, 1]} x={place * WIDTH} {...look} />
    ))}
  </node>
);

interface WalkerProps extends Omit<NodeProps, 'name'> {
  /** Of a picture with the steps side by side. */
  frame: string;
  /** Steps a second. */
  rate?: number;
}

/** A figure that walks on the spot while the land passes by; its feet stand where the node does. */
export const Walker = ({ frame, rate, ...rest }: WalkerProps) => (
  <node frame={frame} anchor={[0.545, 0.067]} {...rest}>
    {use(frame_clip, { rate })}
  </node>
);
