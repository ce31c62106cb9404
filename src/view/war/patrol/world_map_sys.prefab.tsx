import { CURRENCY } from '../../../../content/names';
import { MapMove } from '../../../core/map/map_move';
import { prefab, set, use } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { full } from '../../../kit/full';
import { CurrencyPill } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { RuleButton, TitleBar } from '../../../kit/window';
import { AStar, AStarType } from '../../../lib/path_finder/a_star';
import { ABROAD } from '../../social/chat/chat_channels';
import { ChatBar } from '../maps/chat';
import { TaskPanel } from './task_panel';
import { world_map_sys } from './world_map_sys';

export default prefab(world_map_sys, ui => (
  <node {...full}>
    {set(ui.hideMain, true)}
    <fill {...full} color="#bfe09a" />
    <node node={ui.ndMap} {...full}>
      {use(MapMove)}
      {use(AStar, { bind: ui.finder, AStarType: AStarType.EIGHT_DIRECTION })}
    </node>
    <CurrencyPill icon={`itemicon/${CURRENCY.armyPay}`} amount={ui.txtCoin} left={26} top={112} width={168} />
    <RoundIcon icon="icon-patrol-walk" text="自动巡游" right={18} top={530} click={ui.didClickAuto}>
      <node node={ui.ndAuto} frame="select" width={104} height={104} active={false} />
    </RoundIcon>
    <RoundIcon node={ui.ndHome} icon="icon-patrol-home" text="回城" right={18} top={636} click={ui.didClickBackCity}>
      <label bind={ui.txtRest} y={8} {...look.accent} fontSize={30} />
    </RoundIcon>
    <RoundIcon icon="icon-patrol-lock" text="地图锁" right={18} top={742} click={ui.didClickMapLock} />
    <RoundIcon icon="icon-patrol-log" text="日志" right={18} top={848} click={ui.didClickLog} />
    <TaskPanel left={8} bottom={130} />
    <ChatBar part={ABROAD} />
    <TitleBar title="九州巡行" back={ui.close}>
      <RuleButton click={ui.didClickRule} />
    </TitleBar>
  </node>
));
