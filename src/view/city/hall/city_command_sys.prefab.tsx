/*
 * Lays out the hall's window: the council scene above, a row of five ways in the middle, and below
 * it the present level beside the next. Way and Level are local pieces that bind their labels and
 * nodes to the component's slots. The component then fills these, recolours the captions, and
 * hides what belongs to the next level when there is none.
 */
import { BUTTON } from '../../../../content/names';
import { type Label, type Node, type NodeProps, prefab, ref, type Slot, set } from '../../../engine';
import { Badge } from '../../../kit/badge';
import type { Click } from '../../../kit/button';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { Window } from '../../../kit/window';
import { Upgrade } from '../buildings/upgrade';
import { city_command_sys } from './city_command_sys';
import { LEVY } from './levies';

/**
 * PLACES is measured in a scene of this size, so changing it moves the figures too.
 */
const SCENE = { width: 692, height: 452 };
/** Who stands where, from the front to the throne: from the left end, feet from the top, and how large. */
const PLACES: [x: number, y: number, size: number, mirrored?: true][] = [
  [84, 434, 0.39],
  [608, 434, 0.39, true],
  [152, 382, 0.34],
  [546, 382, 0.34, true],
  [208, 338, 0.3],
  [486, 338, 0.3, true],
];

interface WayProps {
  /** The key of its badge. */
  badge?: number;
  /**
   * Name of a picture below itemicon/.
   */
  icon: string;
  text: string;
  /**
   * Given only where the component colours the caption; the levy has none and keeps the colour set
   * here. The ndTopName slots must follow the order of BUTTONS in the component, or a caption
   * shows the state of another function.
   */
  label?: Slot<Label>;
  click: Click;
}

/** The way to something that is done in the hall. */
const Way = ({ badge = 0, icon, text, label = ref<Label>(), click }: WayProps) => (
  <button width={140} height={126} click={click}>
    <node frame="btn-round" y={14} width={98} height={98}>
      <node frame={`itemicon/${icon}`} width={68} height={68} />
      <Badge id={badge} right={0} top={0} />
    </node>
    <label bind={label} y={-47} {...look.scene} fontSize={25} color="#FEDE0F" string={text} />
  </button>
);

interface LevelProps extends Pick<NodeProps, 'x'> {
  /**
   * Picks the role of the attributes as well: panel-gain shows them as a gain, another frame as
   * plain values.
   */
  frame: string;
  /**
   * Lets the component hide the whole box or move it to the middle.
   */
  holder: Slot<Node>;
  name: Slot<Label>;
  gains: Slot<attribute_list>;
}

const Level = ({ frame, holder, name, gains, x }: LevelProps) => (
  <node node={holder} frame={frame} x={x} y={128} width={298} height={208}>
    <label bind={name} top={8} {...look.heading} />
    <Attributes bind={gains} role={frame === 'panel-gain' ? 'gain' : 'plain'} columns={1} width={250} top={56} />
  </node>
);

/**
 * Both colours are set here because the component's own defaults are one and the same red: yellow
 * marks a function that is open, red one that is not.
 */
export default prefab(city_command_sys, ui => (
  <Window view={ui} title="主府">
    {set(ui.openColor, '#FEDE0F')}
    {set(ui.normalColor, '#FE3104')}
    <FramedScene picture="scene/council" height={SCENE.height} top={14} centerX={0}>
      {[4, 5, 2, 3, 0, 1].map(place => {
        // Places run from the back pair to the front one, so nearer figures cover those behind,
        // while spTank keeps its numbering from the front. Scene coordinates become offsets from
        // the centre with y upward: place 0 at (84, 434) lands at x = 84 - 346 = -262 and y = 226
        // - 434 = -208.
        const [x, y, size, mirrored] = PLACES[place];
        return (
          <Figure
            sprite={ui.spTank[place]}
            x={x - SCENE.width / 2}
            y={SCENE.height / 2 - y}
            size={size}
            mirrored={mirrored}
            after={place * 0.3}
          />
        );
      })}
      <node frame="tablet" y={174} scale={0.57} />
      <label bind={ui.txtTopTitle} y={176} {...look.heading} fontSize={42} />
    </FramedScene>
    <layout type="horizontal" spacingX={5} top={476} centerX={0}>
      <Way badge={LEVY} icon="coin-bag" text="征收" click={ui.didClickLevy} />
      <Way badge={BUTTON.sages} icon="sage-order" text="访贤" label={ui.ndTopName[0]} click={ui.didClickSearch} />
      <Way icon="elite-order" text="精英招募" label={ui.ndTopName[1]} click={ui.didClickElite} />
      <Way badge={BUTTON.generals} icon="book-shiji" text="名将谱" label={ui.ndTopName[2]} click={ui.didClickGeneral} />
      <Way icon="wine" text="宴会厅" label={ui.ndTopName[3]} click={ui.didClickBanquet} />
    </layout>
    <Panel width={700} top={608} bottom={14} centerX={0}>
      <Level frame="panel-well" x={-177} holder={ui.ndNowInfo} name={ui.txtNowName} gains={ui.ndNowAdd} />
      <node node={ui.ndArrow} frame="ico-arrow" y={128} />
      <Level frame="panel-gain" x={177} holder={ui.ndNextInfo} name={ui.txtNextName} gains={ui.ndNextAdd} />
      <Upgrade node={ui.ndBotBtn} ui={ui} bottom={60} centerX={0} />
    </Panel>
  </Window>
));
