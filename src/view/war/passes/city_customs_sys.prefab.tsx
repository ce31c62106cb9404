/*
 * Draws the road with its gates, a title plate above and a bar below that leads to the posts. Each
 * gate creates refs for its own parts and hands them to a pass_gate component, while the player's
 * figure and the fight button are bound to the window, city_customs_sys. That window later decides
 * through the pass_gate which pass a gate stands for.
 */
import { type Label, type Members, type NodeProps, prefab, ref, type Slot, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Figure } from '../../../kit/scenery/figure';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import type { item_row } from '../../../kit/things/item_row';
import { LowerBar, Window } from '../../../kit/window';
import { city_customs_sys } from './city_customs_sys';
import { pass_gate } from './pass_gate';

/** Where the gates stand in the landscape, from below to above. */
const FEET = [
  [196, 202],
  [-196, 386],
  [196, 570],
  [-196, 754],
  [196, 938],
] as const;

/**
 * The place counts from 0 at the bottom and picks the gate picture, the player sprite and the
 * side; position props pass through to the node.
 */
interface GateProps extends NodeProps {
  ui: Members<city_customs_sys>;
  bind: Slot<pass_gate>;
  place: number;
}

/**
 * Taking bind out of the props keeps it off the node: it belongs to the pass_gate component.
 */
const Gate = ({ ui, bind, place, ...rest }: GateProps) => {
  // Made anew for each gate, so the five don't share labels or drops.
  const [name, drops] = [ref<Label>(), ref<item_row>()];
  const [done, fight, dropRow] = [ref(), ref(), ref()];
  // what belongs to a gate stands on the free side of the road
  const side = place % 2 ? 1 : -1;
  // Even places stand at x 196 and have side -1, so their drops grow to the left and the button
  // lands at 196 - 264 = -68. Odd places mirror this: -196 + 264 = 68. The figure is mirrored on
  // the right side. Changing the signs in FEET therefore means changing side as well. The stamp
  // and the fight node start hidden.
  return (
    <node {...rest}>
      {use(pass_gate, { bind, txtName: name, drops, ndDrops: dropRow, side, ndDone: done, ndButton: fight })}
      <node frame={`scene/gate-${place + 1}`} anchor={[0.5, 0]} y={-34} scale={0.74} />
      <node frame="plate" y={-30} width={148} height={44}>
        <label bind={name} y={2} {...look.scene} />
      </node>
      <node node={done} frame="stamp-sign" x={84} y={-30} width={50} height={50} active={false} />
      <layout
        node={dropRow}
        frame="row-dark"
        type="horizontal"
        padLeft={10}
        padRight={10}
        padTop={7}
        padBottom={7}
        anchor={[side > 0 ? 0 : 1, 0.5]}
        y={6}
      >
        <ItemRow bind={drops} size={64} spacingX={6} />
      </layout>
      <node node={fight} active={false}>
        <Figure sprite={ui.spPlayers[place]} size={0.25} x={side * 110} y={-8} mirrored={side > 0} />
        <TextButton text="挑战" width={196} height={90} x={side * 264} y={7} click={ui.didClickBattle} />
      </node>
    </node>
  );
};

/**
 * FEET decides how many gates exist, and its index is the place in ndPass and spPlayers. It has to
 * match the page size in city_customs_sys, which numbers the passes by the same index.
 */
export default prefab(city_customs_sys, ui => (
  <Window view={ui} title="过关斩将">
    <Landscape picture="scene/passes">
      {FEET.map(([x, y], place) => (
        <Gate ui={ui} bind={ui.ndPass[place]} place={place} x={x} y={y} />
      ))}
    </Landscape>
    <node frame="plate" width={410} height={74} top={6} centerX={0}>
      <label
        bind={ui.txtTitle}
        y={3}
        width={350}
        height={40}
        align="center"
        overflow="shrink"
        {...look.scene}
        fontSize={26}
      />
    </node>
    <LowerBar>
      <label bind={ui.txtTips} {...look.scene} left={30} centerY={-4} />
      <TextButton text="争夺关隘" role="jade" width={230} right={12} bottom={12} click={ui.didClickOwn} />
    </LowerBar>
  </Window>
));
