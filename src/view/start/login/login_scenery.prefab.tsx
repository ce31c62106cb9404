/*
 * Places the painted landscape and its heroes by picture coordinates; the component then fits them
 * to the window and moves them. Heroes have their own node because the landscape is scaled to
 * cover the window while they keep their size.
 */
import { type Node, prefab, type Slot } from '../../../engine';
import { full } from '../../../kit/full';
import { login_scenery } from './login_scenery';

/**
 * Must agree with PICTURE in the component, which computes the scale from the same 720 by 1280.
 */
const WIDTH = 720;
const HEIGHT = 1280;

interface LayerProps {
  name: string;
  /** Upper edge, from the top of the picture. */
  top: number;
}

/**
 * Tops are measured downwards but y runs up from the lower edge: a top of 810 becomes y 470.
 */
const Layer = ({ name, top }: LayerProps) => <node frame={`login/${name}`} anchor={[0.5, 1]} y={HEIGHT - top} />;

interface DrifterProps {
  name: string;
  /**
   * Needed only for what the component moves singly; the cranes move together through their
   * parent.
   */
  node?: Slot<Node>;
  /**
   * From the picture's left edge: 170 becomes -190 from the middle, and a negative value begins
   * outside the picture.
   */
  x: number;
  top: number;
  scale: number;
  opacity?: number;
}

/** A cloud or a crane, by its upper left corner. */
const Drifter = ({ name, x, top, ...rest }: DrifterProps) => (
  <node frame={`login/${name}`} anchor={[0, 1]} x={x - WIDTH / 2} y={HEIGHT - top} {...rest} />
);

interface HeroProps {
  name: string;
  x: number;
  /** From the ground's far edge. */
  y: number;
  /** Where the feet are in the picture, as a share of its height. */
  feet: number;
  mirrored?: boolean;
}

/**
 * The anchor lies at the feet, so x and y say where the hero stands, whatever the height of the
 * picture.
 */
const Hero = ({ name, x, y, feet, mirrored }: HeroProps) => (
  <node frame={`login/hero-${name}`} x={x - WIDTH / 2} y={y} anchor={[0.5, feet]} scale={[mirrored ? -1 : 1, 1]} />
);

/**
 * Order matters: later nodes cover earlier ones, and a cloud's index sets its drift, from 60 in 14
 * seconds for the first to 120 in 24 for the third.
 */
export default prefab(login_scenery, ui => (
  <node {...full}>
    <node node={ui.ndScenery} anchor={[0.5, 0]} width={WIDTH} height={HEIGHT}>
      <Layer name="sky" top={0} />
      <Drifter node={ui.ndClouds[0]} name="cloud" x={170} top={488} scale={1} />
      <Drifter node={ui.ndClouds[1]} name="cloud" x={470} top={258} scale={0.63} />
      <Drifter node={ui.ndClouds[2]} name="cloud" x={-60} top={300} scale={0.46} opacity={204} />
      <node node={ui.ndCranes}>
        <Drifter name="crane" x={150} top={316} scale={0.8} />
        <Drifter name="crane" x={112} top={348} scale={0.53} />
      </node>
      <Layer name="peaks-far" top={330} />
      <Layer name="peaks-near" top={496} />
      <Layer name="grove" top={530} />
      <Layer name="ground" top={810} />
    </node>
    <node node={ui.ndHeroes}>
      <Hero name="liubei" x={232} y={76} feet={37 / 324} />
      <Hero name="sunshangxiang" x={500} y={76} feet={37 / 311.5} mirrored />
      <Hero name="zhangfei" x={126} y={0} feet={41 / 363} />
      <Hero name="guanyu" x={598} y={0} feet={41 / 363} mirrored />
      <Hero name="zhaoyun" x={368} y={-34} feet={52.5 / 465} />
    </node>
  </node>
));
