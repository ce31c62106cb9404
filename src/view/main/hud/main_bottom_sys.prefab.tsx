/*
 * Lays out the lower end of the main screen and binds it to main_bottom_sys: from the bottom up
 * the seven tabs, the row of small buttons and the chat line. Presses go straight to the didClick
 * methods of the component, which answers by switching parts of this tree. It finds the two faces
 * of a tab by the names ndNomal and ndLight directly below the button, so these names and their
 * depth must stay. Hiding ndChat takes away the chat line and the small buttons together, while
 * the tabs remain.
 */
import { BUTTON } from '../../../../content/names';
import { RichTextEvents } from '../../../core/texts/rich_text_events';
import { Block, type Node, prefab, type Slot, set, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import type { Click } from '../../../kit/button';
import { full } from '../../../kit/full';
import { CrossedSwords } from '../../../kit/scenery/swords';
import { look } from '../../../kit/text';
import { TEAM } from '../../heroes/team/badges';
import { WELFARE } from '../../offers/welfare/badges';
import { UNREAD } from '../../social/chat/badges';
import { CALLS } from '../../social/friends/badges';
import redPackets from '../../social/red_packets/common_redbag_unit.prefab';
import { LITTLE_WIDTH, main_bottom_sys } from './main_bottom_sys';

/**
 * Both rows add up to it: the small buttons 6 × 120, the tabs 6 × 98 + 132 for the battle. One
 * more entry, or a wider one, makes its row longer than this.
 */
const WIDTH = 720;
const TABS = 120;
const LITTLE = 72;
/**
 * Height of the chat line. With LITTLE it gives ndChat 116, standing at 118, so the chat line
 * takes the heights from 190 to 234 above the bottom edge.
 */
const CHAT = 44;
/** How far the tabs' rim covers the small buttons. */
const LAP = 2;
/**
 * Drawn at low opacity, as the thin line over the chat and between the small buttons.
 */
const GOLD = '#e2b04c';
/** Keeps the many icons quieter than the chosen one. */
const DIMMED = '#ebe5e6';

/**
 * The small buttons use it as it is; the two states of a tab are derived from it, so a change here
 * reaches all three.
 */
const label = { ...look.scene, fontSize: 25 };
/**
 * Takes the outline alone from the shared style of a chosen tab, and resting below takes the
 * colour alone. Size and the rest stay equal, so the text does not jump when a tab changes its
 * state.
 */
const chosen = { ...label, outline: look.tabOn.outline };
const resting = { ...label, color: look.tabOff.color };

interface PlaceProps {
  /**
   * A tab needs two frames for it, the name itself and the name with "-on", such as ico-bag and
   * ico-bag-on. The small buttons draw the first only.
   */
  icon: string;
  text: string;
  click: Click;
  /**
   * Needed only where the component must reach the button later; the mail button, for one, does
   * without.
   */
  node?: Slot<Node>;
  /**
   * Compared with undefined, so an id of 0 would still get its badge.
   */
  badge?: number;
}

/** Icons stand close here. */
const SmallBadge = ({ id, right, top }: { id: number; right: number; top: number }) => (
  <node right={right} top={top} width={36} height={36} scale={0.8}>
    <Badge id={id} right={0} top={0} />
  </node>
);

/** A tab: on a red plate while it is chosen. */
const Tab = ({ icon, text, click, node, badge }: PlaceProps) => (
  <button node={node} width={98} height={TABS} anchor={[0.5, 0]} quick click={click}>
    <node name="ndNomal">
      <node frame={icon} y={83} width={54} height={54} color={DIMMED} />
      <label y={26} {...resting} string={text} />
    </node>
    <node name="ndLight" active={false}>
      <node frame="nav-on" anchor={[0.5, 0]} width={96} height={126} />
      <node frame={`${icon}-on`} y={87} width={61} height={61} />
      <label y={26} {...chosen} string={text} />
    </node>
    {badge !== undefined && <SmallBadge id={badge} right={4} top={2} />}
  </button>
);

/** The tab in the middle: without the plate a round emblem that wants to be pressed. */
const BattleTab = ({ node, lure, click }: { node: Slot<Node>; lure: Slot<Node>; click: PlaceProps['click'] }) => (
  <button node={node} width={132} height={TABS} anchor={[0.5, 0]} quick click={click}>
    <node name="ndNomal" active={false}>
      <node frame="btn-round" y={88} scale={1.1} />
      <node node={lure} y={88}>
        <CrossedSwords y={-6} scale={0.44} />
      </node>
      <label y={26} {...resting} fontSize={27} string="战斗" />
    </node>
    <node name="ndLight">
      <node frame="nav-on" anchor={[0.5, 0]} width={124} height={134} />
      <node frame="ico-battle-on" y={89} width={76} height={76} />
      <label y={26} {...chosen} fontSize={27} string="战斗" />
    </node>
  </button>
);

/**
 * A small button can call for several reasons: the chat passes two ids, and both badges take the
 * same place, so they look like one.
 */
interface LittleProps extends Omit<PlaceProps, 'badge'> {
  /** They lie on one another. */
  badges?: readonly number[];
}

/**
 * The width given here is only the first one: showQQ sets it to 100 on every child of the row but
 * ndQQ once there is a number, and 6 × 100 + 120 is again 720. Whatever else is put into that row
 * gets resized as well.
 */
const LittleButton = ({ icon, text, click, node, badges = [] }: LittleProps) => (
  <button node={node} width={LITTLE_WIDTH} height={LITTLE} quick click={click}>
    <node frame={icon} x={-26} width={40} height={40} color={DIMMED} />
    <label x={23} y={-2} {...label} string={text} />
    {badges.map(id => (
      <SmallBadge id={id} right={50} top={5} />
    ))}
    <fill right={-2} centerY={0} width={2} height={40} color={GOLD} opacity={70} />
  </button>
);

/**
 * The order of the siblings matters, for later ones lie on top: the bar of the tabs covers the
 * lower edge of ndChat, and the arrow covers both. The lacquer starts below the chat line and
 * reaches down behind the tabs to 2 under the screen's edge (118 + 72 - 192). The arrow sits in an
 * empty node that holds its place, because showTipsArrow sets the arrow's own y to 0 and moves it
 * from there. The battle starts lit and the other tabs dark, which fits a main screen without an
 * open view.
 */
export default prefab(main_bottom_sys, ui => (
  <node {...full}>
    {set(ui.prefabs, [redPackets])}
    <node node={ui.ndChat} left={0} right={0} bottom={TABS - LAP} height={LITTLE + CHAT}>
      {use(Block)}
      <fill left={0} right={0} top={0} height={CHAT} color="#0f2440" opacity={240} />
      <fill left={0} right={0} top={0} height={2} color={GOLD} opacity={80} />
      <button centerX={0} top={0} width={WIDTH} height={CHAT} zoom={1} quick click={ui.didClickChat}>
        <label left={14} centerY={-1} {...look.scene} fontSize={22} color="#8fd8ff" string="[世界]" />
        <rich bind={ui.rtChat} left={80} centerY={-1} {...look.scene} fontSize={23} string="与天下英雄畅谈">
          {use(RichTextEvents)}
        </rich>
      </button>
      <node frame="lacquer" left={0} right={0} top={CHAT} height={TABS + LITTLE} />
      <layout node={ui.ndBotLitBtn} type="horizontal" centerX={0} bottom={0}>
        <LittleButton node={ui.ndRank} icon="icon-rank" text="排行" click={ui.didClickRank} badges={[BUTTON.ranks]} />
        <LittleButton icon="icon-mail" text="邮件" click={ui.didClickEmail} badges={[BUTTON.mail]} />
        <LittleButton icon="icon-chat" text="聊天" click={ui.didClickChat} badges={[UNREAD.all, CALLS.all]} />
        <LittleButton icon="icon-gallery" text="图鉴" click={ui.didClickBook} />
        <LittleButton icon="icon-settings" text="设置" click={ui.didClickSet} />
        <LittleButton icon="icon-guide" text="攻略" click={ui.didClickStrategy} />
        <node node={ui.ndQQ} width={120} height={LITTLE}>
          <label y={13} {...look.scene} fontSize={20} string="客服QQ" />
          <label bind={ui.txtQQNumber} y={-13} {...look.accent} fontSize={20} />
        </node>
      </layout>
    </node>
    <sprite frame="nav" type="tiled" left={0} right={0} bottom={0} height={TABS}>
      {use(Block)}
    </sprite>
    <layout type="horizontal" centerX={0} bottom={0}>
      <Tab node={ui.ndCity} icon="ico-city" text="主城" click={ui.didClickMainCity} badge={BUTTON.city} />
      <Tab node={ui.ndCard} icon="ico-hero" text="武将" click={ui.didClickCard} badge={TEAM} />
      <Tab node={ui.ndBag} icon="ico-bag" text="背包" click={ui.didClickBag} />
      <BattleTab node={ui.ndBattle} lure={ui.ndAnim} click={ui.didClickBattle} />
      <Tab node={ui.ndLegion} icon="ico-legion" text="军团" click={ui.didClickLegion} badge={BUTTON.legion} />
      <Tab node={ui.ndCopy} icon="ico-dungeon" text="副本" click={ui.didClickCopy} badge={BUTTON.dungeons} />
      <Tab node={ui.ndWelfare} icon="ico-welfare" text="福利" click={ui.didClickWelfare} badge={WELFARE} />
    </layout>
    <node centerX={0} bottom={185} width={0} height={0}>
      <node node={ui.ndArrow} active={false}>
        <node frame="ico-arrow" rotation={90} scale={1.4} />
      </node>
    </node>
  </node>
));
