import { type Holder, type Label, type Node, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { inFrame } from '../../../kit/full';
import { breathing } from '../../../kit/scenery/breathing';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { steed_scene } from './steed_scene';

interface SteedProps extends Pick<NodeProps, 'top'>, Holder {
  bind: Slot<steed_scene>;
  /** Leaves more room below. */
  low?: boolean;
}

/** Where mounts graze and where divine weapons glow. */
const PLACES = ['pasture', 'armoury'];
/** A high window brings the piece nearer. */
const NEARER = 1.4;
const HIGH = { height: 476, size: 448, growthPlace: { left: 16 }, cut: '' };
const LOW = { height: 360, size: 330, growthPlace: { right: 16 }, cut: '-low' };

/** Where mounts graze and where divine weapons glow, behind a frame. */
export const Places = ({ nodes, cut = '' }: { nodes: readonly Slot<Node>[]; cut?: string }) => (
  <>
    <node node={nodes[0]} frame={`scene/pasture${cut}`} {...inFrame} />
    <node node={nodes[1]} frame={`scene/armoury${cut}`} {...inFrame} active={false} />
  </>
);

/** The piece that a page is about, in a golden frame, with its name upright and how far it was raised. */
export const Steed = ({ bind, low, children, ...rest }: SteedProps) => {
  const { height, size, growthPlace, cut } = low ? LOW : HIGH;
  const piece = ref<Sprite>();
  const places = [ref(), ref()];
  const [glow, plate, pill, all] = [ref(), ref(), ref(), ref()];
  const [name, growth] = [ref<Label>(), ref<Label>()];
  return (
    <FramedScene
      places={PLACES.map((place, i) => ({ picture: `scene/${place}${cut}`, node: places[i] }))}
      zoom={NEARER}
      width={696}
      height={height}
      centerX={0}
      {...rest}
      front={
        <>
          <node node={plate} frame="row" left={20} top={18} width={62}>
            <label
              bind={name}
              {...look.heading}
              fontSize={40}
              lineHeight={48}
              width={50}
              align="center"
              overflow="resize"
            />
          </node>
          <layout
            node={pill}
            frame="pill"
            type="horizontal"
            padLeft={34}
            padRight={34}
            padTop={7}
            padBottom={9}
            bottom={14}
            {...growthPlace}
          >
            <label bind={growth} {...look.scene} />
          </layout>
          {children}
        </>
      }
    >
      {use(steed_scene, {
        bind,
        ndPlaces: places,
        spPiece: piece,
        ndGlow: glow,
        lbName: name,
        ndName: plate,
        lbGrowth: growth,
        ndPiece: [all, plate, pill],
      })}
      <node node={all}>
        <node node={glow} frame="glow" width={size * 1.1} height={size * 1.1} />
        <sprite bind={piece} sizeMode="custom" width={size} height={size}>
          {use(breathing)}
        </sprite>
      </node>
    </FramedScene>
  );
};
