import { prefab, type Slot, type Sprite, set, use } from '../../engine';
import { cover_screen } from '../kit/cover_screen';
import { look } from '../kit/text';
import { main_scene_sys } from './main_scene_sys';

const TILE = 720;
/** Of all windows at this height; taller ones see the landscape larger. */
const WIDEST = 960;

interface RowProps {
  sprites: { readonly [index: number]: Slot<Sprite> };
  /** Upper edge, from the top of the screen. */
  top: number;
  height: number;
}

/** Three equal pictures side by side: wide windows see the outer ones too. */
const Row = ({ sprites, top, height }: RowProps) => (
  <node top={top} centerX={0} width={TILE} height={height}>
    {[-1, 0, 1].map((place, i) => (
      <sprite bind={sprites[i]} x={place * TILE} width={TILE} height={height} sizeMode="custom" />
    ))}
  </node>
);

export default prefab(main_scene_sys, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    {set(ui.winFull, true)}
    <node width={WIDEST} height={1280} anchor={[0.5, 0]}>
      {use(cover_screen)}
      <Row sprites={ui.spMap1} top={0} height={700} />
      <Row sprites={ui.spMap2} top={470} height={200} />
      <Row sprites={ui.spMap4} top={640} height={320} />
      <Row sprites={ui.spMap5} top={930} height={350} />
      <node node={ui.ndAddPar} top={800} centerX={0} width={0} height={0}>
        <node scale={0.45}>
          <sprite bind={ui.spHero} anchor={[0.5, 0]} />
        </node>
        <label bind={ui.lbHero} y={290} {...look.scene} />
      </node>
    </node>
  </node>
));
