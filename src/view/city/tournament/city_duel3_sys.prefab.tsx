/*
 * Lays out the tournament page: two scenes that fill the same place, plates over them and a bar of
 * buttons below. The tree binds its parts to the slots of `city_duel3_sys`, which shows one scene
 * at a time and writes the texts. The seats and the bracket are not in the tree: their prefabs are
 * handed over in `pfSeat` and `pfChild`, and the class puts what it makes of them into `ndSeats`
 * and `ndChild`.
 */
import { type Holder, type Label, type Node, type NodeProps, prefab, type Slot, set } from '../../../engine';
import { DESIGN } from '../../../global/limits';
import { RoundIcon, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { HEADER, LowerBar, WIDTH } from '../../../kit/window';
import seat from './city_duel_unit.prefab';
import { city_duel3_sys } from './city_duel3_sys';
import bracket from './city_duel7_unit.prefab';

/** Title bar and tabs of the hub: scenes go on behind them. */
const ABOVE = HEADER + 94;

/** Of the pictures: a higher window shows more of their sky. */
const HIGH = 1700;

interface SceneProps extends Holder {
  picture: string;
  node: Slot<Node>;
  /** What stands in it counts from the upper left corner of a screen 1280 high. */
  holder: Slot<Node>;
}

/**
 * `node` is the whole scene with its picture, which the class switches on and off; `holder` is the
 * corner from which the children are placed. Without the shift by half of `WIDTH` and by
 * `DESIGN.height`, the positions that the class gives would no longer fit the picture.
 */
const Scene = ({ picture, node, holder, children }: SceneProps) => (
  <node node={node} {...full}>
    <Landscape picture={picture} height={HIGH}>
      <node node={holder} x={-WIDTH / 2} y={DESIGN.height}>
        {children}
      </node>
    </Landscape>
  </node>
);

const FLAG = { y: -428, font: 'title', fontSize: 40, color: '#fff6df' } as const;

/**
 * `rest` comes after the defaults, so a caller may give a side, a `node` slot or another `top`.
 */
const Winner = ({ name, ...rest }: Omit<NodeProps, 'name'> & { name: Slot<Label> }) => (
  <node frame="pill" width={232} height={44} top={284} {...rest}>
    <label bind={name} {...look.accent} left={14} right={14} height={34} align="center" overflow="shrink" />
  </node>
);

/**
 * `ndScenes` goes by index: 0 has to stay the seats and 1 the final, since the class picks the
 * scene by it.
 */
export default prefab(city_duel3_sys, ui => (
  <node {...full}>
    {set(ui.pfSeat, seat)}
    {set(ui.pfChild, bracket)}
    <node width={WIDTH} centerX={0} top={-ABOVE} bottom={0}>
      <Scene picture="scene/tourney" node={ui.ndScenes[0]} holder={ui.ndSeats}>
        <label {...FLAG} x={72} string="比" />
        <label {...FLAG} x={648} string="武" />
      </Scene>
      <Scene picture="scene/finals" node={ui.ndScenes[1]} holder={ui.ndChild} />
      <Plate label={ui.txtTitle} fontSize={28} width={470} height={64} top={188} centerX={0} />
      <label bind={ui.txtDetail} {...look.scene} fontSize={22} top={249} centerX={0} />
      <Winner node={ui.ndLastWin} name={ui.txtLastWin} left={12} />
      <Winner name={ui.txtNowWin} right={12} />
    </node>
    <LowerBar>
      <RoundIcon icon="icon-dice" text="竞猜" scale={0.9} left={18} centerY={4} click={ui.didClickBuyCheer} />
      <RoundIcon icon="icon-chest" text="奖励" scale={0.9} left={122} centerY={4} click={ui.didClickBox} />
      <RoundIcon icon="icon-rank" text="排行" scale={0.9} left={226} centerY={4} click={ui.didClickShowRank} />
      <RoundIcon icon="icon-shop" text="商店" scale={0.9} left={330} centerY={4} click={ui.didClickOpenShop} />
      <TextButton
        text="助威"
        width={220}
        right={14}
        bottom={16}
        label={ui.txtCheerButton}
        node={ui.ndCheer}
        click={ui.didClickCheer}
      />
    </LowerBar>
  </node>
));
