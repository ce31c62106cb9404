/*
 * Lays out the page of a workshop, the same for the stove and the school. From top to bottom stand
 * the scene with its people, the row for studies, the tabs for the places, and a panel. The panel
 * holds all states of the work on top of one another, each inactive at first. city_stove_sys
 * decides which of them is seen and answers their buttons.
 */
import { type Label, prefab, ref, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel, Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { RuleButton, Window } from '../../../kit/window';
import tab from '../../common/pages/shop_btn_unit.prefab';
import { city_stove_sys } from './city_stove_sys';
import { CraftPlan, CraftResult, CraftTime } from './craft_pages';
import { StudyRow } from './study';

/** Of the scene, whose people stand where they do in it. */
const SCENE = { width: 688, height: 344 };
/**
 * Half the scene's size, 344 and 172, to turn positions measured from its upper left corner into
 * ones measured from its middle.
 */
const [MIDDLE, TOP] = [SCENE.width / 2, SCENE.height / 2];
/** What its pictures show above that. */
const ABOVE = 240;
/** His title stands at the foot of the scene. */
const master = ref<Label>();

/**
 * The place is given as in the picture: x from the left edge, feet from the top edge down to where
 * the person stands.
 */
interface PersonProps {
  name: string;
  x: number;
  feet: number;
  size: number;
  mirrored?: boolean;
  after?: number;
}

/**
 * Moves the origin to the middle and turns the vertical axis upward. The smith at x 600 with feet
 * at 336 comes to x = 600 - 344 = 256 and y = 172 - 336 = -164.
 */
const Person = ({ x, feet, ...person }: PersonProps) => <Figure x={x - MIDDLE} y={TOP - feet} {...person} />;

/** What stands in the panel while nothing is made there. */
const EMPTY = { size: 0.78, y: 112 };
/**
 * Shared by the shop button and the button that opens the papers, so both stand at one height when
 * the panel turns from one state to the other.
 */
const BUTTON = -172;

/**
 * The names "stove" and "school" are compared with the workshop's scene in initWidget, and only
 * the group whose name matches is shown. Rename one and its people vanish. The label in master is
 * handed to both the plate and the study row, so the row can write to a plate that lies outside
 * it.
 */
export default prefab(city_stove_sys, ui => (
  <Window view={ui} title="百炼炉" titleLabel={ui.txtTitle} corner={<RuleButton click={ui.didClickRule} />}>
    {set(ui.itemWidth, 150)}
    <FramedScene
      sprite={ui.spScene}
      {...SCENE}
      grows={ABOVE}
      top={12}
      centerX={0}
      front={<Plate label={master} fontSize={28} width={260} height={70} bottom={-32} centerX={0} />}
    >
      <node node={ui.ndPeople[0]} name="stove" {...SCENE}>
        <node frame="anvil" left={476} top={262} width={118} height={70} />
        <Person name="smith" x={600} feet={336} size={0.44} mirrored />
        <Person name="smith-helper" x={134} feet={334} size={0.39} after={0.6} />
      </node>
      <node node={ui.ndPeople[1]} name="school" {...SCENE}>
        <Person name="scholar" x={344} feet={290} size={0.41} />
        <Person name="student" x={134} feet={330} size={0.37} after={0.4} />
        <Person name="lady-reader" x={556} feet={330} size={0.37} mirrored after={0.9} />
        <node frame="desk-read" left={46} top={164} width={190} height={162} />
        <node frame="desk-lamp" left={456} top={164} width={190} height={162} />
      </node>
    </FramedScene>
    <StudyRow bind={ui.study} master={master} />
    <List bind={ui.vwTopBtn} item={tab} horizontal spacing={4} width={688} height={76} top={528} centerX={0} />
    <Panel top={600} bottom={14} centerX={0}>
      <Empty node={ui.ndNoLevel} picture="table" text="" label={ui.txtNoLevel} onSilk y={50} active={false} />
      <node node={ui.ndNoStove} {...full} active={false}>
        <Empty picture="table" text="" label={ui.txtNoStove} onSilk {...EMPTY} />
        <TextButton role="main" text="前往商店" y={BUTTON} click={ui.didClickBuyStove} />
      </node>
      <node node={ui.ndHaveStove} {...full} active={false}>
        <Empty picture="table" text="" label={ui.txtMidNoWork} onSilk {...EMPTY} />
        <label bind={ui.rtItemOrNo} y={-76} {...look.note} />
        <TextButton role="main" text="" label={ui.txtBtnSelName} y={BUTTON} click={ui.didClickChoose} />
      </node>
      <CraftPlan bind={ui.plan} choose={ui.didClickChoose} begin={ui.didClickBeginWork} />
      <CraftTime bind={ui.waiting} hurry={ui.didClickQuickWork} />
      <CraftResult bind={ui.result} take={ui.didClickGetOrSure} />
    </Panel>
  </Window>
));
