/*
 * Lays out the page of the player's own legion, from top to bottom: a scene with crest, name,
 * level and growth bar, the declaration row, the member list and three buttons. It holds no logic:
 * legion_member_sys fills the widgets through the bound slots and handles the clicks. Each list
 * row is built from the legion_member_unit prefab.
 */
import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { look } from '../../../kit/text';
import { Crest } from '../legions/crest';
import { Scene } from '../legions/scene';
import { CALLS } from './badges';
import { legion_member_sys } from './legion_member_sys';
import row from './legion_member_unit.prefab';

/**
 * Three buttons of 220 with two gaps of 18 make 696, the width of the declaration row and the
 * list. A wider button would stick out past them.
 */
const ACTION = { width: 220, height: 82 };

/**
 * The heights depend on each other. The scene ends at 252, the declaration row spans 260 to 334
 * and the list starts at 340. Below, the buttons reach 30 + 82 = 112, so the list stops at 118.
 */
export default prefab(legion_member_sys, ui => (
  <node {...full}>
    <Scene picture="legion-fort" height={252} top={0}>
      <fill left={4} right={4} bottom={4} height={56} color="#192041" opacity={170} />
      <Crest bind={ui.crest} width={150} left={18} top={4} />
      <label bind={ui.lbName} left={196} top={26} {...look.plate} fontSize={42} />
      <label bind={ui.lbLevel} left={196} top={80} {...look.accent} fontSize={26} />
      <label string="成员" left={30} bottom={16} {...look.onDark} fontSize={24} />
      <label bind={ui.lbMembers} left={100} bottom={16} {...look.scene} />
      <label string="军团经验" left={248} bottom={16} {...look.onDark} fontSize={24} />
      <ProgressBar bind={ui.growth} width={316} right={20} bottom={17} />
    </Scene>
    <button frame="row" width={696} height={74} top={260} centerX={0} zoom={1} click={ui.didClickndChangeAmount}>
      <label string="宣言" left={26} centerY={0} {...look.heading} fontSize={28} />
      <fill left={96} centerY={0} width={2} height={34} color="#c99a5c" />
      <label bind={ui.lbDeclaration} left={114} right={70} height={36} centerY={0} overflow="clamp" {...look.body} />
      <node node={ui.ndQuill} frame="icon-declaration" width={44} height={44} right={18} centerY={0} />
    </button>
    <List bind={ui.svMembers} item={row} spacing={6} width={696} top={340} bottom={118} centerX={0} />
    <layout type="horizontal" spacingX={18} bottom={30} height={82} centerX={0}>
      <TextButton role="silk" text="退出军团" {...ACTION} click={ui.didClickQuit} />
      <TextButton role="jade" text="军团排行" {...ACTION} click={ui.didClickRank} />
      <TextButton node={ui.ndRequests} text="入团申请" {...ACTION} click={ui.didClickRequstList}>
        <Badge id={CALLS.requests} />
      </TextButton>
    </layout>
  </node>
));
