import { type Label, prefab, ref, type Slot, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full, inFrame } from '../../../kit/full';
import { Heading } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { LabelledCosts } from '../../../kit/things/costs';
import { Attributes } from '../../../kit/values/attributes';
import { ndsublimation } from './ndsublimation';
import { vein_node } from './vein_node';

const SILK = { width: 696, top: 0, bottom: 146, centerX: 0 };
const ROAD = { width: 656, height: 226 };
/** From the middle of the road. */
const NODES = [
  [-252, -23],
  [-126, 21],
  [-2, -25],
  [124, 21],
];
const SUN = { x: 242, y: 23 };
const NODE = { width: 96, height: 96 };
const GAINS = { width: ROAD.width, top: 290, centerX: 0 };

/** The plate with the gain keeps clear of the frame. */
const FIRST_PLATE = -232;

const Vein = ({ bind, x, y }: { bind: Slot<vein_node>; x: number; y: number }) => {
  const [on, off, plate] = [ref(), ref(), ref()];
  const gain = ref<Label>();
  return (
    <node {...NODE} x={x} y={y}>
      {use(vein_node, { bind, ndOn: on, ndOff: off, ndGain: plate, lbGain: gain })}
      <node node={on} frame="vein-on" {...NODE} active={false} />
      <node node={off} frame="vein-off" {...NODE}>
        <node frame="slot-lock" width={40} height={40} />
      </node>
      <node node={plate} frame="pill" width={160} height={38} x={Math.max(0, FIRST_PLATE - x)} y={-56} active={false}>
        <label bind={gain} {...look.accent} fontSize={22} />
      </node>
    </node>
  );
};

export default prefab(ndsublimation, ui => (
  <node {...full}>
    <node frame="panel-silk" {...SILK}>
      <Heading label={ui.lbTitle} top={12} />
      <node {...ROAD} top={54} centerX={0}>
        <node node={ui.ndRoads[0]} frame="scene/road-mount" {...inFrame} />
        <node node={ui.ndRoads[1]} frame="scene/road-weapon" {...inFrame} active={false} />
        <sprite bind={ui.spPiece} sizeMode="custom" width={128} height={128} {...SUN} />
        <node frame="frame-scene" {...full} />
        {NODES.map(([x, y], place) => (
          <Vein bind={ui.nodes[place]} x={x} y={y} />
        ))}
      </node>
      <Attributes bind={ui.next} role="rise" {...GAINS} />
      <Attributes bind={ui.now} role="plate" {...GAINS} />
      <LabelledCosts bind={ui.costs} width={358} top={393} centerX={0} />
    </node>
    <TextButton node={ui.ndRaise} role="main" text="升华" bottom={26} click={ui.didClickRaise}>
      <node node={ui.ndLight} frame="badge" right={-8} top={-8} active={false} />
    </TextButton>
  </node>
));
