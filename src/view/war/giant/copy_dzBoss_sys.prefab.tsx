/*
 * Builds the giant's window and binds its nodes to copy_dzBoss_sys, which fills them and switches
 * between two states. While the giant can be fought, both ndLive nodes are there: the life bars in
 * the upper panel and the row with inspiring, fighting and buying tries. Otherwise ndClosed takes
 * the place of that row with the opening hours. The life bars are a part of their own, run by
 * giant_life, to which the view only passes numbers.
 */
import { type Label, type Node, prefab, ref, type Slot, use } from '../../../engine';
import { PlusButton, RoundIcon, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Seal } from '../../../kit/offers/stamps';
import { Backdrop } from '../../../kit/scenery/backdrop';
import { breathing } from '../../../kit/scenery/breathing';
import { ENOUGH_ON_DARK, look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { Window } from '../../../kit/window';
import { copy_dzBoss_sys } from './copy_dzBoss_sys';
import row from './copy_dzPeo_unit.prefab';
import { giant_life } from './giant_life';

/** Of the giant, over the screen's lower edge. */
const FEET = 444;
/**
 * Shared by the live row and the closed one, which lie on the same spot; the view must show just
 * one of them at a time.
 */
const ACTIONS = { left: 0, right: 0, bottom: 0, height: 142 };
/**
 * Both bars take this place, so the red one covers the golden one exactly. The width also goes to
 * giant_life as that of a full bar; with 54 left free on either side it fills the 600 of the
 * frame.
 */
const BAR = { left: 54, top: 14, width: 492 };

/**
 * What the window gets out of the life part: the component to call and the node to hide.
 */
interface LifeProps {
  bind: Slot<giant_life>;
  /** Is there only while the giant is. */
  board: Slot<Node>;
}

/**
 * The two seals are siblings of the board and not its children, so the one for a beaten giant
 * still shows after the view has hidden the bars. They share one place, which works because
 * giant_life shows one for life above zero and the other for none. The golden bar comes before the
 * red one, so it is drawn beneath.
 */
const Life = ({ bind, board }: LifeProps) => {
  const [fill, next, wounded, killed] = [ref(), ref(), ref(), ref()];
  const [life, percent, bars] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <>
      {use(giant_life, {
        bind,
        width: BAR.width,
        txtLife: life,
        txtPercent: percent,
        txtBars: bars,
        ndFill: fill,
        ndNext: next,
        ndWounded: wounded,
        ndKilled: killed,
      })}
      <Seal node={wounded} text="负伤" onDark left={186} top={8} scale={0.8} />
      <Seal node={killed} text="已击败" onDark left={186} top={8} scale={0.8} />
      <node node={board} {...full}>
        <node frame="boss-bar" left={6} top={62} width={600} height={64}>
          <node node={next} frame="bar-gold" {...BAR} height={36} />
          <node node={fill} frame="bar-red" {...BAR} height={36} />
          <label bind={life} {...look.scene} left={78} centerY={0} />
          <label bind={percent} {...look.scene} right={66} centerY={0} />
        </node>
        <label bind={bars} {...look.accent} fontSize={36} bold={900} right={16} top={68} />
      </node>
    </>
  );
};

/**
 * The fight button exists twice with the same handler. The grey one stays interactable, so that a
 * tap outside the hours reaches didClickBattle and the player is told that the giant rests.
 */
export default prefab(copy_dzBoss_sys, ui => (
  <Window view={ui} title="巨象来袭" tabbed back={ui.close}>
    <Backdrop
      picture="scene/jungle"
      front={
        <node x={-18} y={FEET}>
          <sprite frame="scene/elephant" anchor={[0.5, 0]} y={-42} scale={[-0.7, 0.7]}>
            {use(breathing)}
          </sprite>
          <node node={ui.ndTaunt} x={-178} y={526} width={276} height={100}>
            <node frame="guide-bubble" width={276} height={100} scale={[-1, 1]} />
            <label
              bind={ui.txtTaunt}
              {...look.body}
              fontSize={24}
              width={222}
              height={66}
              x={-4}
              y={7}
              overflow="shrink"
            />
          </node>
        </node>
      }
    />
    <node node={ui.ndBoard} frame="panel-lacquer" width={692} height={134} top={8} centerX={0}>
      <label bind={ui.txtName} {...look.scene} fontSize={29} color="#ff5a4a" left={24} top={14} />
      <label bind={ui.txtTime} {...look.accent} right={22} top={18} />
      <Life bind={ui.life} board={ui.ndLive[0]} />
    </node>
    <node frame="panel-lacquer" width={692} height={154} bottom={149} centerX={0}>
      <List bind={ui.svRanks} item={row} width={386} height={136} left={18} top={10} />
      <label {...look.onDark} left={440} top={24} string="我的排名" />
      <layout type="horizontal" align="center" spacingX={4} left={436} top={64}>
        <sprite bind={ui.spOwn} sizeMode="custom" width={36} height={42} />
        <label bind={ui.txtOwn} {...look.scene} />
      </layout>
      <RoundIcon icon="chest" text="排名奖励" right={24} top={24} click={ui.didClickReward} />
    </node>
    <node node={ui.ndLive[1]} {...ACTIONS}>
      <layout type="horizontal" align="center" spacingX={10} left={24} top={8}>
        <label bind={ui.txtInspire} {...look.scene} color={ENOUGH_ON_DARK} />
        <Price onDark bind={ui.inspirePrice} size={32} />
      </layout>
      <TextButton role="jade" text="鼓舞" width={204} height={78} left={12} top={46} click={ui.didClickInspire} />
      <TextButton role="main" text="挑战" width={264} height={98} top={14} centerX={0} click={ui.didClickBattle} />
      <layout type="horizontal" align="center" spacingX={10} right={74} top={8}>
        <label {...look.scene} string="次数" />
        <label bind={ui.txtCount} {...look.accent} fontSize={28} />
      </layout>
      <PlusButton right={90} top={46} click={ui.didClickAddCount} />
    </node>
    <node node={ui.ndClosed} {...ACTIONS}>
      <label bind={ui.txtOpenTime} {...look.accent} top={4} centerX={0} />
      <TextButton
        role="off"
        interactable
        text="挑战"
        width={264}
        height={88}
        top={42}
        centerX={0}
        click={ui.didClickBattle}
      />
    </node>
  </Window>
));
