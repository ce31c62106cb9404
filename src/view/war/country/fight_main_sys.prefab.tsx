import { MapMove } from '../../../core/map/map_move';
import { prefab, ref, type Sprite, set, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { RoundIcon } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { look } from '../../../kit/text';
import { RuleButton, TitleBar } from '../../../kit/window';
import { WAR } from '../../social/chat/chat_channels';
import { ChatBar } from '../maps/chat';
import { city_mark } from './city_mark';
import team from './fight_groupleft_unit.prefab';
import { fight_main_sys } from './fight_main_sys';

const FLAGS = ['wei', 'shu', 'wu'];
/** Badge of exploits whose box waits. */
const BOXES = 11_081;
const SMALL = { width: 196, height: 147 };
const [mark, spoils] = [ref<Sprite>(), ref<Sprite>()];

export default prefab(fight_main_sys, ui => (
  <node {...full}>
    {set(ui.hideMain, true)}
    <fill {...full} color="#a9d197" />
    <node node={ui.ndMap} {...full}>
      {use(MapMove)}
    </node>

    <node frame="panel-lacquer" left={8} top={108} width={338} height={122}>
      <label bind={ui.txtCamp} {...look.scene} fontSize={26} left={104} top={12} />
      <label bind={ui.txtServers} {...look.scene} right={20} top={12} />
      <label bind={ui.txtRaid} {...look.accent} fontSize={22} left={104} top={48} />
      <label {...look.onDark} fontSize={22} left={104} top={80} string="每日8点至23点开启" />
    </node>
    <sprite bind={ui.spStandard} left={8} top={88} />

    <Few bind={ui.svTeams} item={team} left={8} top={252} width={200} spacingY={8} />

    <button right={10} top={108} {...SMALL} click={ui.didClickSmallMap}>
      <sprite bind={ui.spSmall} sizeMode="custom" {...SMALL} />
      <fill {...SMALL} color="#fff6dc" opacity={70} />
      <node {...SMALL} anchor={[0, 0]} x={-SMALL.width / 2} y={-SMALL.height / 2}>
        <node node={ui.ndMark} active={false}>
          {use(city_mark, { spMark: mark, spSpoils: spoils })}
          <sprite bind={mark} />
          <sprite bind={spoils} sizeMode="custom" width={26} height={26} />
        </node>
      </node>
      <node frame="frame-scene" left={-6} right={-6} top={-6} bottom={-6} />
    </button>
    <node frame="pill" right={4} top={264} width={220} height={42}>
      {FLAGS.map((flag, place) => (
        <node x={68 * (place - 1)}>
          <node frame={`war-seal-${flag}`} width={30} height={30} x={-16} />
          <label bind={ui.txtCounts[place]} anchor={[0, 0.5]} x={2} y={1} {...look.scene} fontSize={26} />
        </node>
      ))}
    </node>

    <RoundIcon icon="icon-war-merit" text="" right={18} top={324} click={ui.didClickExploits}>
      <label bind={ui.txtExploits} y={-42} {...look.scene} />
      <Badge id={BOXES} />
    </RoundIcon>
    <RoundIcon icon="icon-war-teams" text="队伍" right={18} top={430} click={ui.didClickTeams} />
    <RoundIcon icon="ico-turban" text="黄巾" right={18} top={536} click={ui.didClickRaiders} />

    <ChatBar part={WAR} most={3} />
    <TitleBar title="国战" back={ui.close}>
      <RuleButton click={ui.didClickRule} />
    </TitleBar>
  </node>
));
