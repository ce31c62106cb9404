/*
 * Lays out the search for sages: a scene with four of them and three round buttons, above a panel
 * with the finds, the costs and the actions. `Sage` and `Action` make their nodes and pass the
 * refs or slots on, so the scripts can change how things look later. Texts given here are starting
 * values where a label is also bound to the script. The page itself holds no state.
 */
import {
  type Button,
  type Label,
  type Node,
  type NodeProps,
  prefab,
  ref,
  type Slot,
  type Source,
  type Sprite,
  use,
  type WidgetProps,
} from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { Window } from '../../../kit/window';
import item from '../../common/units/common_item2_unit.prefab';
import { city_search_sys } from './city_search_sys';
import { sage_place } from './sage_place';

const SCENE = { width: 692, height: 600 };
/**
 * Measured from the top left corner of the scene to the feet. `Sage` turns this into an offset
 * from the middle with y upwards: 112, 528 becomes 112 - 346 = -234 and 300 - 528 = -228. The
 * order must match `btnFour` in the script, which is bound by index.
 */
const SAGES = [
  { name: 'cuizhouping', text: '崔州平', x: 112, y: 528 },
  { name: 'huangchengyan', text: '黄承彦', x: 280, y: 448 },
  { name: 'pangdegong', text: '庞德公', x: 446, y: 368 },
  { name: 'simahui', text: '司马徽', x: 596, y: 290 },
];
/**
 * Shared by the three round buttons; their left edges are 92 apart, which leaves 22 between them.
 */
const WAYS = { top: 14, width: 70, height: 70 };

interface SageProps extends Pick<NodeProps, 'x' | 'y'> {
  bind: Slot<sage_place>;
  name: string;
  text: string;
  /**
   * All four sages get the same handler, so a press doesn't tell which one was meant.
   */
  click: Source<() => void>;
}

/** A sage with his name below his feet. */
const Sage = ({ bind, name, text, x = 0, y = 0, click }: SageProps) => {
  // These refs go to `sage_place`, which can then reach the button, figure, plate and name of its
  // own sage.
  const [button, sprite, plate, label] = [ref<Button>(), ref<Sprite>(), ref<Sprite>(), ref<Label>()];
  // The button's middle is 90 above the feet, so that it covers the body; the figure is moved down
  // by 90 inside it and stands on the node's origin again. The light comes before the button in
  // the tree, so it is drawn behind the figure.
  const [figure, light] = [ref<Node>(), ref<Node>()];
  return (
    <node x={x - SCENE.width / 2} y={SCENE.height / 2 - y}>
      {use(sage_place, {
        bind,
        btnSage: button,
        ndFigure: figure,
        spFigure: sprite,
        ndLight: light,
        spPlate: plate,
        lbName: label,
      })}
      <node node={light}>
        <node frame="place" scale={0.62} />
        <node frame="glow" y={80} width={300} height={300} />
      </node>
      <button bind={button} y={90} width={130} height={210} click={click}>
        <node node={figure} y={-90}>
          <Figure name={name} size={0.42} sprite={sprite} />
        </node>
      </button>
      <sprite bind={plate} frame="city-plate" sizeMode="custom" y={-38}>
        <label bind={label} y={1} {...look.scene} string={text} />
      </sprite>
    </node>
  );
};

/**
 * Picture and label are bound apart from the button, so the script can restyle them while the
 * button still takes presses.
 */
interface ActionProps extends WidgetProps<Button> {
  sprite: Slot<Sprite>;
  label: Slot<Label>;
  text: string;
  /**
   * Of the font; the button's own width and height come with the other props.
   */
  size: number;
}

/** A button that looks unusable at times. */
const Action = ({ sprite, label, text, size, ...rest }: ActionProps) => (
  <button {...rest}>
    <sprite bind={sprite} frame="btn-jade" sizeMode="custom" {...full} />
    <label bind={label} y={4} {...look.buttonJade} fontSize={size} string={text} />
  </button>
);

/**
 * The search button and the sages in the scene share `didClickPlease`, so both ways start the same
 * action. The scene ends at 14 + 600 = 614 and the panel begins at 632. In the panel, the well for
 * the finds ends at 16 + 508 = 524, and the button to take them stands to its right.
 */
export default prefab(city_search_sys, ui => (
  <Window view={ui} title="访贤">
    <FramedScene picture="scene/sages" {...SCENE} top={14} centerX={0}>
      {SAGES.map((sage, place) => (
        <Sage bind={ui.btnFour[place]} {...sage} click={ui.didClickPlease} />
      ))}
      <RoundIcon icon="icon-notice" text="规则" left={16} {...WAYS} click={ui.didClickDetail} />
      <RoundIcon icon="icon-chest" text="奖励" left={108} {...WAYS} click={ui.didClickReward} />
      <RoundIcon icon="icon-war-soul" text="战魂" left={200} {...WAYS} click={ui.didClickHeart} />
    </FramedScene>
    <Panel width={704} top={632} bottom={12} centerX={0}>
      <node frame="panel-well" left={16} top={18} width={508} height={172}>
        <label bind={ui.txtEmpty} {...look.note} string="寻访所得先放在这里" />
        <List bind={ui.vwItem} item={item} horizontal padding={8} width={500} height={176} centerX={0} centerY={-8} />
      </node>
      <Action
        sprite={ui.spTake}
        label={ui.txtTake}
        text="领取"
        size={34}
        right={14}
        top={58}
        width={156}
        height={88}
        click={ui.didClickGet}
      />
      <Costs bind={ui.costs} width={314} top={222} centerX={0} />
      <label top={284} centerX={0} {...look.note} fontSize={22} string="先用访贤令，没有时花费铜钱" />
      <button frame="btn-jade" left={26} bottom={52} width={312} height={100} click={ui.didClickAuto}>
        <label bind={ui.txtBtnName} y={4} {...look.buttonJade} fontSize={36} />
      </button>
      <Action
        sprite={ui.spSearch}
        label={ui.txtSearch}
        text="寻访"
        size={44}
        right={26}
        bottom={48}
        width={318}
        height={108}
        click={ui.didClickPlease}
      />
    </Panel>
  </Window>
));
