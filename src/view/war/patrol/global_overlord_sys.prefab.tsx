import { type Label, prefab, type Slot, type Sprite } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { LowerBar, NAVIGATION, RuleButton, WIDTH, Window } from '../../../kit/window';
import { global_overlord_sys } from './global_overlord_sys';
import step from './global_overlord_unit.prefab';

const STAGE = { width: WIDTH, height: 760, top: 116 };
/** Of its sky, behind the steps. */
const HIDDEN = 32;
/** It goes on below the stage in a high window. */
const FLOOR = '#8a7a6c';
/** From the front to the overlord among his guards; y from the top of the stage. */
const PLACES = [
  { x: -207, y: 566, size: 0.28 },
  { x: 0, y: 566, size: 0.28 },
  { x: 210, y: 566, size: 0.28 },
  { x: -148, y: 368, size: 0.29 },
  { x: 0, y: 363, size: 0.39 },
  { x: 148, y: 368, size: 0.29 },
];
/** Of a figure, as drawn. */
const HEIGHT = 500;

interface FighterProps {
  place: number;
  sprite: Slot<Sprite>;
  name: Slot<Label>;
}

const Fighter = ({ place, sprite, name }: FighterProps) => {
  const { x, y, size } = PLACES[place];
  return (
    <Figure sprite={sprite} size={size} mirrored after={0.3 * place} x={x} y={STAGE.height / 2 - y}>
      <label bind={name} {...look.scene} y={HEIGHT * size + 8} />
    </Figure>
  );
};

const Squad = ({ text, top }: { text: string; top: number }) => (
  <layout type="horizontal" frame="plate" left={12} top={top} padLeft={28} padRight={28} padTop={6} padBottom={8}>
    <label {...look.scene} string={text} />
  </layout>
);

export default prefab(global_overlord_sys, ui => (
  <Window view={ui} title="霸主台" corner={<RuleButton click={ui.didClickRuleBtn} />}>
    <fill width={WIDTH} top={STAGE.top + HIDDEN} bottom={NAVIGATION} centerX={0} color={FLOOR} />
    <node width={WIDTH} top={STAGE.top} height={STAGE.height - HIDDEN} centerX={0} clips>
      <node frame="scene/overlord-stage" width={WIDTH} height={STAGE.height} y={HIDDEN / 2} />
    </node>
    <List bind={ui.svSteps} item={step} horizontal width={712} height={112} top={2} centerX={0} />
    <node {...STAGE} centerX={0}>
      {[3, 4, 5, 0, 1, 2].map(place => (
        <Fighter place={place} sprite={ui.figures[place]} name={ui.names[place]} />
      ))}
      <Squad text="精英小队" top={276} />
      <Squad text="小队" top={604} />
    </node>
    <Panel height={256} bottom={134} centerX={0}>
      <label bind={ui.txtName} {...look.heading} fontSize={36} left={34} top={26} />
      <rich bind={ui.rtWords} {...look.body} lineHeight={34} maxWidth={500} left={34} top={88} />
      <RoundIcon icon="icon-chest" text="奖励" right={34} top={70} click={ui.didClickReward} />
    </Panel>
    <LowerBar>
      <TextButton node={ui.ndBattle} role="main" text="挑战" centerX={0} centerY={0} click={ui.didClickBattle} />
      <label bind={ui.txtHint} {...look.scene} fontSize={28} color="#f3ddb0" />
    </LowerBar>
  </Window>
));
