import { type Node, prefab, type Slot, type Sprite, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import { cover_screen } from '../../../kit/scenery/cover_screen';
import { main_scene_sys } from './main_scene_sys';

const TILE = 720;
/** Of all windows at this height; taller ones see the landscape larger. */
const WIDEST = 960;
/** Both sides together stand in the middle of the screen. */
const UNITS = { centerX: -75, centerY: -350 };

interface RowProps {
  node?: Slot<Node>;
  sprites: { readonly [index: number]: Slot<Sprite> };
  /** Upper edge, from the top of the screen. */
  top: number;
  height: number;
}

/** Three equal pictures side by side: wide windows see the outer ones too. */
const Row = ({ node, sprites, top, height }: RowProps) => (
  <node top={top} centerX={0} width={TILE} height={height}>
    <node node={node}>
      {[-1, 0, 1].map((place, i) => (
        <sprite bind={sprites[i]} x={place * TILE} width={TILE} height={height} sizeMode="custom" />
      ))}
    </node>
  </node>
);

export default prefab(main_scene_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <node width={WIDEST} height={1280} anchor={[0.5, 0]}>
      {use(cover_screen)}
      <Row sprites={ui.spMap1} top={0} height={700} />
      <Row node={ui.ndGrove} sprites={ui.spMap3} top={236} height={240} />
      <Row node={ui.ndTopThree} sprites={ui.spMap2} top={470} height={200} />
      <Row node={ui.ndMidThree} sprites={ui.spMap4} top={640} height={320} />
      <Row node={ui.ndBotThree} sprites={ui.spMap5} top={930} height={350} />
    </node>
    <node node={ui.ndAddPar} {...UNITS} />
    <node node={ui.ndAddAnim} {...UNITS} />
  </node>
));
