/*
 * Builds the siege window: a landscape with the wall and the duel, a banner of forces on either
 * side, two lists of teams and a bar of buttons. Small local components make the paired parts, and
 * each gets its own slots of the script, so attack and defence differ only in props. The duel has
 * a script of its own, wired up here. The lists start hidden, and the buttons below open them.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import {
  type Label,
  type Members,
  type NodeProps,
  prefab,
  ref,
  type Slot,
  type Sprite,
  set,
  use,
} from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Digits } from '../../../kit/digits';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Battlefield } from '../../../kit/scenery/battlefield';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { LowerBar, TitleBar, WIDTH } from '../../../kit/window';
import { CityWall } from './city_wall';
import { fight_battle_sys } from './fight_battle_sys';
import type { fight_name_unit } from './fight_name_unit';
import row from './fight_name_unit.prefab';
import { siege_duel } from './siege_duel';

/** Of the landscape: its upper edge, from the lower one. */
const TOP = 1280;
/**
 * One label for each country that can appear in a banner; the numbers index `txtAttack` and
 * `txtDefence`.
 */
const THREE = [0, 1, 2];
const BUTTON = { width: 208, height: 82 };

interface BannerProps extends Pick<NodeProps, 'left' | 'right'> {
  frame: string;
  forces: Readonly<Record<number, Slot<Label>>>;
}

/**
 * `rest` brings the frame and the edge to hang from. The lines go down by 30: y is 8, -22 and -52.
 */
const Banner = ({ forces, ...rest }: BannerProps) => (
  <node top={94} {...rest}>
    {THREE.map(place => (
      <label bind={forces[place]} {...look.scene} fontSize={26} y={8 - 30 * place} />
    ))}
  </node>
);

interface QueueProps extends Pick<NodeProps, 'node' | 'left' | 'right'> {
  title: string;
  list: Slot<ScrollView<fight_name_unit>>;
}

/**
 * Inactive at first, because `showQueue` opens a list by flipping its state. The other props are
 * spread last and carry the node that the script switches.
 */
const Queue = ({ title, list, ...rest }: QueueProps) => (
  <node frame="panel-lacquer" width={560} height={504} bottom={130} active={false} {...rest}>
    <label {...look.plate} top={20} centerX={0} string={title} />
    <List bind={list} item={row} spacing={6} width={524} height={396} top={82} centerX={0} />
  </node>
);

/**
 * Left and right of the clash. The index is the side, 0 and 1, and picks the matching entry of
 * `words` and `texts`.
 */
const WORD_PLACES = [-70, 70];

/** The two who fight before the wall. */
const Duel = ({ ui }: { ui: Members<fight_battle_sys> }) => {
  // These refs join the `siege_duel` component to nodes made further down in the same tree. The
  // window's script holds just `ui.duel` and needn't know the nodes.
  const [teams, clash] = [ref(), ref()];
  const words = WORD_PLACES.map(() => ref<Sprite>());
  const texts = WORD_PLACES.map(() => ref<Label>());
  return (
    <node y={TOP - 972}>
      {use(siege_duel, { bind: ui.duel, ndTeams: teams, ndClash: clash, spWords: words, txtWords: texts })}
      <node node={teams} />
      <node node={clash} y={82} active={false}>
        <node frame="war-clash" width={150} height={150} />
        {WORD_PLACES.map((x, side) => (
          <node x={x} y={0}>
            <sprite bind={words[side]} frame="war-word-edge" />
            <label bind={texts[side]} {...look.windowTitle} fontSize={40} y={2} />
          </node>
        ))}
      </node>
    </node>
  );
};

/**
 * Heights in the landscape are counted from its lower edge, so `TOP - 650` puts the foot of the
 * wall at 630 and `TOP - 972` the duel at 308. The order of children matters: the full-size ground
 * button comes after the landscape and before the lists, so it lies over the scene but under an
 * open list, and a click beside the list closes it.
 */
export default prefab(fight_battle_sys, ui => (
  <node {...full}>
    {set(ui.hideMain, true)}
    <node width={WIDTH} top={0} bottom={0} centerX={0}>
      <Landscape front={<Duel ui={ui} />}>
        <Battlefield bind={ui.land} />
        <CityWall foot={TOP - 650} name={ui.txtCity} />
        <node node={ui.ndBegin} y={TOP - 890}>
          <Digits bind={ui.seconds} look="rate" />
        </node>
      </Landscape>
      <button {...full} quick click={ui.didClickGround} />
      <Banner frame="siege-attack" forces={ui.txtAttack} left={4} />
      <Banner frame="siege-defend" forces={ui.txtDefence} right={4} />
      <node frame="pill" width={356} height={46} centerX={0} bottom={143}>
        <layout type="horizontal" spacingX={12}>
          <label {...look.onDark} fontSize={24} string="我的队伍" />
          <label bind={ui.txtState} {...look.accent} />
          <node width={16} />
          <label {...look.onDark} fontSize={24} string="胜场" />
          <label bind={ui.txtWins} {...look.accent} />
        </layout>
      </node>
      <Queue node={ui.ndAttack} title="攻方队伍" list={ui.svAttack} left={12} />
      <Queue node={ui.ndDefence} title="守方队伍" list={ui.svDefence} right={12} />
    </node>
    <LowerBar>
      <node width={WIDTH} top={0} bottom={0} centerX={0}>
        <TextButton text="攻方队伍" role="jade" {...BUTTON} left={16} centerY={0} click={ui.didClickAttack} />
        <TextButton text="观看战斗" {...BUTTON} width={236} centerX={0} centerY={0} click={ui.didClickDetail} />
        <TextButton text="守方队伍" role="jade" {...BUTTON} right={16} centerY={0} click={ui.didClickDefence} />
      </node>
    </LowerBar>
    <TitleBar title="攻城战" back={ui.close} />
  </node>
));
