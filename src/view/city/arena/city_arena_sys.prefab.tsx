import { type Label, prefab, type Slot, set } from '../../../engine';
import { DESIGN } from '../../../global/limits';
import { RoundIcon } from '../../../kit/button';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { LowerBar, RuleButton, Window } from '../../../kit/window';
import { TriesLeft } from '../../common/counts/tries_left';
import { city_arena_sys } from './city_arena_sys';
import rival from './city_arena_unit.prefab';

/** Of the picture: a higher window shows more of its sky. */
const HIGH = 1700;

/** The middles of both flags. */
const FLAGS = [-312, 311];

/** A number of the player's own, which the drums show of each rival. */
const Fact = ({ name, value, x }: { name: string; value: Slot<Label>; x: number }) => (
  <node x={x}>
    <label {...look.onDark} y={22} string={name} />
    <label
      bind={value}
      {...look.accent}
      fontSize={32}
      y={-18}
      width={150}
      align="center"
      height={44}
      overflow="shrink"
    />
  </node>
);

export default prefab(city_arena_sys, ui => (
  <Window view={ui} title="竞技场" corner={<RuleButton click={ui.didClickRule} />}>
    {set(ui.pfRival, rival)}
    <Landscape picture="scene/race" height={HIGH}>
      {FLAGS.map(x => (
        <label x={x} y={1154} font="title" fontSize={33} color="#fff6df" string="武" />
      ))}
      <node node={ui.ndRivals} y={DESIGN.height / 2} />
    </Landscape>
    <node frame="panel-lacquer" width={696} height={124} bottom={128} centerX={0}>
      <Fact name="我的名次" value={ui.txtRank} x={-258} />
      <fill left={180} width={2} top={20} bottom={20} color="#c99a3e" opacity={150} />
      <ItemRow bind={ui.rewards} size={84} left={202} centerY={0} />
      <Fact name="我的战力" value={ui.txtPower} x={142} />
      <RoundIcon icon="icon-rank" text="奖励" scale={0.9} right={20} centerY={4} click={ui.didClickReward} />
    </node>
    <LowerBar>
      <TriesLeft bind={ui.tries} left={30} centerY={-4} />
      <label bind={ui.txtTips} {...look.scene} right={30} centerY={-4} />
    </LowerBar>
  </Window>
));
