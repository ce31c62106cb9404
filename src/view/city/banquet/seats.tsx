import { type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { breathing } from '../../../kit/scenery/breathing';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { banquet_peo_unit } from './banquet_peo_unit';

const [WIDTH, HEIGHT] = [692, 700];
/** Of who sits at a table of its full size. */
const GUEST = 0.3;
/** How far below the node the pictures of table and seat end, and above it that of a guest, who has no legs. */
const EDGE = { table: -23, seat: -6, guest: 22 };
/** Of the pictures of guests. */
const PICTURE = 0.524;
const TABLES = 3;

/** From the upper left corner of the scene. */
const at = (x: number, y: number) => ({ x: x - WIDTH / 2, y: HEIGHT / 2 - y });

type Place = readonly [x: number, y: number, size: number];

/** The first guests sit in front. */
const GARDEN: readonly Place[] = [
  [118, 676, 0.39],
  [574, 676, 0.39],
  [140, 500, 0.34],
  [552, 500, 0.34],
];
const HALL: readonly Place[] = [
  [100, 690, 0.335],
  [592, 690, 0.335],
  [116, 582, 0.3],
  [576, 582, 0.3],
  [136, 482, 0.27],
  [556, 482, 0.27],
  [156, 390, 0.24],
  [536, 390, 0.24],
];

interface DinerProps extends Omit<NodeProps, 'name' | 'scale'> {
  /** Of three tables. */
  number: number;
  inGarden?: boolean;
  /** Against the drawing of who sits there. */
  size: number;
  /** To the left. */
  mirrored?: boolean;
  /** A hero or one of the people; without it the script tells who has come. */
  name?: string;
  bind?: Slot<banquet_peo_unit>;
}

/** A laid table, and somebody at it. */
export const Diner = ({ number, inGarden, size, mirrored, name, bind, ...rest }: DinerProps) => {
  const [empty, guest, picture] = [ref(), ref(), ref<Sprite>()];
  const scale = size / GUEST;
  return (
    <node scale={[mirrored ? -scale : scale, scale]} {...rest}>
      {bind && use(banquet_peo_unit, { bind, ndEmpty: empty, ndAnim: guest, spHead: picture })}
      {bind && <node node={empty} frame="feast-seat" anchor={[0.5, 0]} y={EDGE.seat} />}
      <node node={guest} active={!bind}>
        <sprite bind={picture} frame={name && `guest/${name}`} anchor={[0.5, 0]} y={EDGE.guest} scale={GUEST / PICTURE}>
          {use(breathing, { after: 0.35 * number })}
        </sprite>
      </node>
      <node frame={`feast-table-${1 + (number % TABLES)}${inGarden ? '-wood' : ''}`} anchor={[0.5, 0]} y={EDGE.table} />
    </node>
  );
};

interface FeastProps extends NodeProps {
  seats: readonly Slot<banquet_peo_unit>[];
}

/** Whoever sits in front covers those behind. */
const backToFront = (places: readonly Place[], seats: FeastProps['seats'], inGarden = false) =>
  places
    .map(([x, y, size], number) => (
      <Diner
        bind={seats[number]}
        number={number}
        inGarden={inGarden}
        {...at(x, y)}
        size={size}
        mirrored={x > WIDTH / 2}
      />
    ))
    .reverse();

/** The small banquet: in a garden. */
export const GardenFeast = ({ seats, ...rest }: FeastProps) => (
  <FramedScene picture="scene/feast-garden" height={HEIGHT} {...rest}>
    <node width={WIDTH} height={HEIGHT} clips>
      {backToFront(GARDEN, seats, true)}
    </node>
  </FramedScene>
);

/** The grand one: in a hall, with a dancer on a drum. */
export const HallFeast = ({ seats, ...rest }: FeastProps) => (
  <FramedScene picture="scene/feast-hall" height={HEIGHT} {...rest}>
    <node frame="race-drum" {...at(346, 616)} scale={0.92} />
    <Figure name="dancer" {...at(346, 586)} size={0.44} />
    <node width={WIDTH} height={HEIGHT} clips>
      {backToFront(HALL, seats)}
    </node>
  </FramedScene>
);
