import { type Node, ref, type Slot, use } from '../../engine';
import { RoundIcon } from '../kit/button';
import { look } from '../kit/text';
import { login_sys } from './login_sys';

const WIDTH = 720;
const HEIGHT = 1280;

interface LayerProps {
  name: string;
  /** Upper edge, from the top of the picture. */
  top: number;
}

const Layer = ({ name, top }: LayerProps) => <node frame={`login/${name}`} anchor={[0.5, 1]} y={HEIGHT - top} />;

interface DrifterProps {
  name: string;
  node?: Slot<Node>;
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

const Hero = ({ name, x, y, feet, mirrored }: HeroProps) => (
  <node frame={`login/hero-${name}`} x={x - WIDTH / 2} y={y} anchor={[0.5, feet]} scale={[mirrored ? -1 : 1, 1]} />
);

interface LoginScreenProps {
  /** The decorations that the root component moves. */
  leftArrow: Slot<Node>;
  rightArrow: Slot<Node>;
  enter: Slot<Node>;
  node: Slot<Node>;
}

export const LoginScreen = ({ node, leftArrow, rightArrow, enter }: LoginScreenProps) => {
  const scenery = ref();
  const heroes = ref();
  const cranes = ref();
  const clouds = [ref(), ref(), ref()];
  return (
    <node node={node} name="login_sys" left={0} right={0} top={0} bottom={0}>
      {use(login_sys, { ndScenery: scenery, ndHeroes: heroes, ndCranes: cranes, ndClouds: clouds })}
      <node node={scenery} anchor={[0.5, 0]} width={WIDTH} height={HEIGHT}>
        <Layer name="sky" top={0} />
        <Drifter node={clouds[0]} name="cloud" x={170} top={488} scale={1} />
        <Drifter node={clouds[1]} name="cloud" x={470} top={258} scale={0.63} />
        <Drifter node={clouds[2]} name="cloud" x={-60} top={300} scale={0.46} opacity={204} />
        <node node={cranes}>
          <Drifter name="crane" x={150} top={316} scale={0.8} />
          <Drifter name="crane" x={112} top={348} scale={0.53} />
        </node>
        <Layer name="peaks-far" top={330} />
        <Layer name="peaks-near" top={496} />
        <Layer name="grove" top={530} />
        <Layer name="ground" top={810} />
      </node>
      <node node={heroes}>
        <Hero name="liubei" x={232} y={76} feet={37 / 324} />
        <Hero name="sunshangxiang" x={500} y={76} feet={37 / 311.5} mirrored />
        <Hero name="zhangfei" x={126} y={0} feet={41 / 363} />
        <Hero name="guanyu" x={598} y={0} feet={41 / 363} mirrored />
        <Hero name="zhaoyun" x={368} y={-34} feet={52.5 / 465} />
      </node>
      <node frame="loginLogo/logo1" top={70} centerX={0} />
      <node frame="plate" top={266} centerX={0} width={320} height={68}>
        <label y={3} {...look.plate} fontSize={26} string="群英问鼎 山河入画" />
      </node>
      <RoundIcon left={12} top={350} icon="icon-notice" text="公告" />
      <RoundIcon right={12} top={350} icon="ico-account" text="账号" />
      <node bottom={0} centerX={0} width={WIDTH} height={300} anchor={[0.5, 0]}>
        <node frame="plate" y={251} width={540} height={76}>
          <label y={3} {...look.plate} string="尚未选服" />
        </node>
        <node frame="login/age" x={-298} y={146} />
        <node node={leftArrow} frame="ico-arrow" x={-226} y={150} />
        <node node={rightArrow} frame="ico-arrow" x={226} y={150} scale={[-1, 1]} />
        <button width={400} height={100} y={150}>
          <node node={enter} frame="btn-red" width={400} height={100}>
            <label y={4} {...look.buttonMain} spacing={8} string="进入游戏" />
          </node>
        </button>
        <label y={66} {...look.onDark} string="抵制不良游戏，拒绝盗版游戏。适度游戏益脑，沉迷游戏伤身。" />
        <label y={30} {...look.onDark} opacity={170} string="版本 1.0.3" />
      </node>
    </node>
  );
};
