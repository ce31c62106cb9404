/*
 * Lays out the ladder of overlords: the steps at the top, a stage with six fighters, a panel with
 * name, words and reward, and the bar to fight at the bottom. The script fills the fighters
 * through the slots `figures` and `names`. The index in `PLACES` is the same as in those two
 * lists, so their order must stay in step.
 */
import { type Label, prefab, type Slot, type Sprite } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { Foreroom } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { LowerBar, RuleButton, WIDTH, Window } from '../../../kit/window';
import { global_overlord_sys } from './global_overlord_sys';
import step from './global_overlord_unit.prefab';

/** The stage ends behind the panel. */
const STAGE = { picture: 'scene/overlord-stage', height: 1040, bottom: 340, ground: '#8a7a6c' };
/** From the front to the overlord among his guards. */
const PLACES = [
  { x: -192, y: 162, size: 0.28 },
  { x: 0, y: 162, size: 0.28 },
  { x: 192, y: 162, size: 0.28 },
  { x: -148, y: 360, size: 0.29 },
  { x: 0, y: 365, size: 0.39 },
  { x: 148, y: 360, size: 0.29 },
];
/** Of a figure, as drawn. */
const HEIGHT = 500;

interface FighterProps {
  /**
   * Index in `PLACES`: 0 to 2 are the front, 3 to 5 the back with the overlord at 4.
   */
  place: number;
  sprite: Slot<Sprite>;
  name: Slot<Label>;
}

/**
 * The name is put 8 above the head, whatever the size: the overlord at 0.39 is 500 * 0.39 = 195
 * high, so his name stands at 203. `after` grows by 0.3 with the place, from 0 to 1.5.
 */
const Fighter = ({ place, sprite, name }: FighterProps) => {
  const { x, y, size } = PLACES[place];
  return (
    <Figure sprite={sprite} size={size} mirrored after={0.3 * place} x={x} y={y}>
      <label bind={name} {...look.scene} y={HEIGHT * size + 8} />
    </Figure>
  );
};

/**
 * Anchored at its left end, which lies 12 from the left edge of a window `WIDTH` wide, so a longer
 * text grows to the right.
 */
const SQUAD = { frame: 'plate', anchor: [0, 0.5], x: 12 - WIDTH / 2 } as const;

const Squad = ({ text, y }: { text: string; y: number }) => (
  <layout type="horizontal" {...SQUAD} y={y} padLeft={28} padRight={28} padTop={6} padBottom={8}>
    <label {...look.scene} string={text} />
  </layout>
);

/**
 * One plate for the back row, one for the front.
 */
const squads = [<Squad text="精英小队" y={430} />, <Squad text="小队" y={102} />];

/**
 * The back row is listed before the front one, so that the nearer fighters are drawn over it; the
 * slots still go by `place`, not by this order. The button and `txtHint` share the lower bar: the
 * script hides the button for an overlord out of reach and gives the hint its text.
 */
export default prefab(global_overlord_sys, ui => (
  <Window view={ui} title="霸主台" corner={<RuleButton click={ui.didClickRuleBtn} />}>
    <node width={WIDTH + 20} top={116} bottom={0} centerX={0}>
      <node {...full} clips>
        <Foreroom {...STAGE} front={squads}>
          {[3, 4, 5, 0, 1, 2].map(place => (
            <Fighter place={place} sprite={ui.figures[place]} name={ui.names[place]} />
          ))}
        </Foreroom>
      </node>
      {/* its sides are only to be seen in a wide window */}
      <node frame="frame-scene" left={-6} right={-6} top={-6} bottom={-6} />
    </node>
    <List bind={ui.svSteps} item={step} horizontal width={712} height={112} top={2} centerX={0} />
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
