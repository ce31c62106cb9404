import {
  type Children,
  type Holder,
  type Label,
  type Members,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  set,
  use,
} from '../../../engine';
import { Press, RoundIcon } from '../../../kit/button';
import { fit_width } from '../../../kit/fit_width';
import { full } from '../../../kit/full';
import { Battlefield } from '../../../kit/scenery/battlefield';
import { look } from '../../../kit/text';
import { battle_field } from './battle_field';
import { BattleHeader } from './battle_header';
import { BattleLog } from './battle_log';
import type { battle_scene_sys } from './battle_scene_sys';
import { battle_side } from './battle_side';
import { war_machines } from './war_machines';

/** Of the places that fighters and effects count from. */
const FIELD = { centerX: 0, centerY: 0, width: 720, height: 1280, anchor: [0, 0] } as const;
const BUTTON = { width: 88, height: 88 };

interface SideProps extends Pick<NodeProps, 'left' | 'right'> {
  bind: Slot<battle_side>;
}

/** Who leads a side. */
const Side = ({ bind, ...place }: SideProps) => {
  const [frame, head, name] = [ref<Sprite>(), ref<Sprite>(), ref<Label>()];
  return (
    <node top={120} width={84} height={84} {...place}>
      {use(battle_side, { bind, spFrame: frame, spHead: head, txtName: name })}
      <sprite bind={frame} width={84} height={84} sizeMode="custom" />
      <sprite bind={head} width={66} height={66} sizeMode="custom" />
      <label bind={name} {...(place.left === undefined ? { right: 94 } : { left: 94 })} bottom={0} {...look.scene} />
    </node>
  );
};

const field = { lens: ref(), land: ref() };
const machine = { own: ref(), ownPicture: ref<Sprite>(), enemy: ref(), enemyPicture: ref<Sprite>() };

interface BattleScreenProps extends Holder {
  ui: Members<battle_scene_sys>;
  /** Behind the title. */
  plate: Children;
}

/** Where battles of the server are shown. */
export const BattleScreen = ({ ui, plate, children }: BattleScreenProps) => (
  <node {...full}>
    {set(ui.winFull, true)}
    {use(war_machines, {
      bind: ui.machines,
      ndMechaInfo: machine.own,
      spMecha: machine.ownPicture,
      ndMechaInfo2: machine.enemy,
      spMecha2: machine.enemyPicture,
    })}
    <node {...full}>
      {use(battle_field, { bind: ui.field, ndLens: field.lens, ndLand: field.land, ndBars: ui.ndBars })}
      <node node={field.lens} {...full}>
        <Battlefield node={field.land} bind={ui.land} />
        <node node={ui.ndAddPar} {...FIELD} />
        <node node={ui.ndBars} {...FIELD} />
        <node node={ui.ndAddAnim} {...FIELD} />
      </node>
    </node>
    <Side bind={ui.sides[0]} left={16} />
    <Side bind={ui.sides[1]} right={16} />
    {plate}
    <node centerX={0} top={106}>
      {use(fit_width, { room: 256 })}
      <layout type="horizontal" align="center" spacingX={10}>
        <label bind={ui.txtBattleName} {...look.plate} fontSize={26} />
        <label bind={ui.txtMissionName} {...look.plate} fontSize={26} />
      </layout>
    </node>
    <layout type="horizontal" spacingX={14} top={156} centerX={0}>
      <label {...look.scene} string="回合" />
      <label bind={ui.txtCount} {...look.accent} />
      <label node={ui.ndRoundNum} bind={ui.txtRoundNum} active={false} {...look.scene} />
    </layout>
    <BattleHeader bind={ui.header} top={190} centerX={0} />
    <Press name="button_zdbs" frame="btn-round" right={16} bottom={248} {...BUTTON} click={ui.didClickBattleSpeed}>
      <label node={ui.ndSpeed1} y={4} {...look.plate} fontSize={40} string="×1" />
      <label node={ui.ndSpeed2} y={4} {...look.plate} fontSize={40} string="×2" />
      <label y={-42} {...look.scene} string="速度" />
    </Press>
    <Press
      node={ui.ndSkip}
      active={false}
      frame="btn-round"
      left={110}
      bottom={248}
      {...BUTTON}
      click={ui.didClickSkip}
    >
      <node frame="ico-arrow" x={-8} y={5} scale={0.62} />
      <node frame="ico-arrow" x={12} y={5} scale={0.62} />
      <label y={-42} {...look.scene} string="跳过" />
    </Press>
    <RoundIcon {...BUTTON} left={16} bottom={248} icon="icon-quest" text="战报" click={ui.didClickLog} />
    <BattleLog node={ui.ndLog} bind={ui.log} centerX={0} bottom={340} />
    <node node={machine.own} x={-130} active={false}>
      <sprite bind={machine.ownPicture} />
    </node>
    <node node={machine.enemy} x={130} active={false}>
      <sprite bind={machine.enemyPicture} />
    </node>
    <node node={ui.ndRound} {...full} active={false}>
      <node node={ui.ndRoundMove} frame="banner/fight" />
    </node>
    {children}
  </node>
);
