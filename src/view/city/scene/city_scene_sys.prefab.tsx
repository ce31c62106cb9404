import {
  type Button,
  type Label,
  type Node,
  prefab,
  ref,
  type Scroll,
  type Slot,
  type Sprite,
  set,
  use,
} from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { AStar } from '../../../lib/path_finder/a_star';
import { building_site } from './building_site';
import { city_scene_sys } from './city_scene_sys';
import { SpeedButton, TimeBar } from './time';
import type { time_bar } from './time_bar';
import { town_view } from './town_view';

const TOWN = { width: 2880, height: 1280 };
const TILE = 720;
/** Is seen until the town has been loaded. */
const MEADOW = { y: -165, width: TOWN.width, height: 950, color: '#a9d197' };

/** Mountains that repeat from the left end on. */
const Peaks = ({ node, frame, top, tiles }: { node: Slot<Node>; frame: string; top: number; tiles: number }) => (
  <node node={node} y={TOWN.height - top}>
    {Array.from({ length: tiles }, (_, i) => (
      <node frame={frame} anchor={[0, 1]} x={i * TILE} />
    ))}
  </node>
);

const Town = ({ holder }: { holder: Slot<Node> }) => {
  const [town, heaven, sky, far, near] = [ref(), ref(), ref(), ref(), ref()];
  const scroll = ref<Scroll>();
  return (
    <>
      <node node={heaven} frame="journey/heaven" anchor={[0.5, 0]} />
      <scroll
        bind={scroll}
        content={town}
        horizontal
        vertical={false}
        elastic={false}
        softEdges={false}
        bottom={0}
        centerX={0}
        anchor={[0.5, 0]}
        width={TILE}
        height={TOWN.height}
      >
        {use(town_view, { scroll, ndHeaven: heaven, ndSky: sky, ndFar: far, ndNear: near })}
        <node node={sky} frame="journey/sky" anchor={[0.5, 1]} y={TOWN.height} />
        <Peaks node={far} frame="journey/peaks-far" top={16} tiles={2} />
        <Peaks node={near} frame="journey/peaks-near" top={96} tiles={3} />
        <node node={town} {...TOWN} y={TOWN.height / 2}>
          <fill {...MEADOW} />
          <node node={holder} />
        </node>
      </scroll>
    </>
  );
};

interface TotalProps {
  icon: string;
  caption: Slot<Label>;
  total: Slot<Label>;
  gain: Slot<Label>;
  left: number;
  width: number;
}

/** How much there is of a currency, and below it the place where gains fly up. */
const Total = ({ icon, caption, total, gain, left, width }: TotalProps) => (
  <node frame="pill" left={left} top={118} width={width} height={44}>
    <node frame={icon} left={-12} centerY={0} width={48} height={48} />
    <layout type="horizontal" spacingX={6} left={42} centerY={-1}>
      <label bind={caption} {...look.scene} fontSize={23} />
      <label bind={total} {...look.scene} fontSize={23} />
    </layout>
    <node x={20} y={-42}>
      <label bind={gain} opacity={0} {...look.accent} />
    </node>
  </node>
);

const Site = () => {
  const panel = ref();
  const [picture, name, time] = [ref<Sprite>(), ref<Label>(), ref<time_bar>()];
  const button = ref<Button>();
  return (
    <node left={8} top={168} width={276} height={70}>
      {use(building_site, { ndTopLVUp: panel, spBuild: picture, txtBuildName: name, time, btnSpeed: button })}
      <node node={panel} active={false}>
        <node frame="panel-lacquer" width={552} height={140} scale={0.5} />
        <sprite bind={picture} sizeMode="custom" x={-86} width={82} height={64} />
        <label bind={name} x={16} y={17} {...look.scene} />
        <TimeBar bind={time} shown={panel} role="gold" width={114} x={16} y={-15} />
        <SpeedButton bind={button} x={104} />
      </node>
    </node>
  );
};

export default prefab(city_scene_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.hideMain, true)}
    {use(AStar, { bind: ui.aStar })}
    <Town holder={ui.ndAddMap} />
    <Total
      icon="ico-support"
      caption={ui.txtGoods}
      total={ui.txtSupport}
      gain={ui.txtAddSupport}
      left={22}
      width={196}
    />
    <Total icon="ico-blessing" caption={ui.txtTec} total={ui.txtBless} gain={ui.txtAddBless} left={248} width={176} />
    <Site />
    <button right={5} top={103} width={72} height={72} click={ui.didClickRule}>
      <node frame="btn-round" width={62} height={62}>
        <label y={2} {...look.accent} fontSize={38} bold={900} string="?" />
      </node>
    </button>
  </node>
));
