/*
 * Lays out the screen on which a player picks a job, a sex and a name for a new role. The tree
 * keeps no choice itself: `bind` puts its nodes into the fields of `role_create`, and its buttons
 * call that class, which writes the result back as sprite indexes, lights, colours and texts. The
 * ring starts empty and is filled by the class with instances of `pfRole`. Nearly everything
 * stands in a column anchored at its lower edge, so that heights count upwards from there.
 */
import { EllipseScroll } from '../../../core/carousel/ellipse_scroll';
import { SpriteList } from '../../../core/pictures/sprite_list';
import {
  type Button,
  frameByName,
  type Holder,
  type Label,
  prefab,
  ref,
  type Slot,
  type SpriteFrame,
  set,
  use,
  type WidgetProps,
} from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { ArrowButton, TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { full } from '../../../kit/full';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { role_create } from './role_create';
import role_create_unit from './role_create_unit.prefab';

const CELL = 112;
/** Where the figure stands, from the lower edge. */
const FEET = 500;
/** Against its size on the stage. */
const FIGURE_SCALE = 3.3;
/** Of the roles around it. */
const RING = { width: 430, height: 110, depth: 0.6, color: '#8f9ab8' };
/**
 * Comes first in the sprite list of each cell, because `role_create` shows index 0 for a resting
 * cell and index 1 for the chosen one. It also looks up the light by the name `ndLight`, so that
 * name must stay.
 */
const RESTING = 'panel-lacquer';
/**
 * The order is a rule: place i gives the slot in `vexaProfession`, the icon and, as i + 1, the job
 * number that the click hands over. The third, 神射, thus sends '3', which the view turns into the
 * number 3.
 */
const JOBS = ['猛将', '铁卫', '神射', '谋士'];

interface ChoiceProps extends WidgetProps<Button>, Holder {
  looks: Slot<SpriteList>;
  /** Of the cell while it is chosen. */
  chosen: string;
}

/** A cell of which one in a group is chosen. */
const Choice = ({ looks, chosen, children, ...rest }: ChoiceProps) => (
  <button frame={RESTING} width={CELL} height={CELL} {...rest}>
    {use(SpriteList, {
      bind: looks,
      spriteList: [{ sprite: [RESTING, chosen].map(name => frameByName(name) as SpriteFrame) }],
    })}
    <node name="ndLight" frame="select" width={CELL + 36} height={CELL + 36} active={false} />
    {children}
  </button>
);

/**
 * The text given here stands only until the login tables are loaded; the view then puts in theirs,
 * unless that is empty.
 */
const Word = ({ label, text }: { label: Slot<Label>; text: string }) => (
  <label bind={label} y={2} {...look.buttonMain} fontSize={52} string={text} />
);

/**
 * Joins the scroll to the node that holds its roles. That node lies at FEET + 210 - 216 = 494,
 * just under the feet of the figure at 500.
 */
const ring = ref();

/**
 * An arrow's `step` of -1 or 1 does double duty: it sets the side, x = -300 or 300, and is the
 * number of places that `didClickSelect` moves on.
 */
export default prefab(role_create, ui => (
  <node {...full}>
    {set(ui.pfRole, role_create_unit)}
    <Landscape picture="loginLogo/bg1" />
    <node frame="journey/shade" left={0} right={0} bottom={0} height={420} />
    <node bottom={0} centerX={0} width={720} height={1280} anchor={[0.5, 0]}>
      <node frame="fx-ring" y={FEET + 2} width={430} height={150} />
      <node y={FEET + 210} width={460} height={660}>
        {use(EllipseScroll, { bind: ui.vexaEllipse, content: ring, sensitivity: 1, ...RING })}
        <node node={ring} y={-216} />
      </node>
      <node y={FEET} scale={FIGURE_SCALE}>
        <node>{use(entity_static_player, { bind: ui.figure })}</node>
      </node>
      {[-1, 1].map(step => (
        <ArrowButton step={step} x={300 * step} y={FEET - 8} click={ui.didClickSelect} data={step} />
      ))}
      {JOBS.map((job, i) => (
        <Choice
          looks={ui.vexaProfession[i]}
          chosen="cell-5"
          x={-290}
          y={1050 - 146 * i}
          click={ui.didClickProfessionBtn}
          data={String(i + 1)}
        >
          <node frame={`icon-job-${i + 1}`} y={6} width={72} height={72} />
          <label y={-48} {...look.scene} string={job} />
        </Choice>
      ))}
      <Choice looks={ui.vexaMan} chosen="cell-3" x={290} y={1050} click={ui.didClickSwordBtn}>
        <Word label={ui.txtMan} text="男" />
      </Choice>
      <Choice looks={ui.vexaWomanMan} chosen="cell-4" x={290} y={904} click={ui.didClickMagBtn}>
        <Word label={ui.txtWoMan} text="女" />
      </Choice>
      <node frame="panel-silk" y={316} width={664} height={124}>
        <label bind={ui.txtJob} left={32} centerY={0} {...look.heading} fontSize={38} />
        <fill left={128} centerY={0} width={2} height={76} color="#c79a5a" />
        <label
          bind={ui.txtDetail}
          left={148}
          right={28}
          centerY={0}
          {...look.value}
          bold={false}
          lineHeight={36}
          overflow="resize"
        />
      </node>
      <Field bind={ui.editName} x={-48} y={200} width={420} placeholder="请输入名字" />
      <button frame="btn-mini" x={212} y={200} width={80} height={80} quick click={ui.randomBtnClick}>
        <node frame="icon-dice" y={3} width={54} height={54} />
      </button>
      <TextButton
        role="main"
        text="确定"
        bind={ui.btnCreate}
        label={ui.txtButton}
        y={92}
        click={ui.didClickCreateRoleBtn}
      />
    </node>
    <node frame="title" top={24} centerX={0}>
      <label y={4} {...look.windowTitle} string="创建角色" />
    </node>
  </node>
));
