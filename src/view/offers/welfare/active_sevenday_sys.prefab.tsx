import { prefab } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Speech } from '../../../kit/scenery/speech';
import { Window } from '../../../kit/window';
import { StandingHero } from '../../city/recruit/hero_stands';
import last from './active_lastday_unit.prefab';
import { active_sevenday_sys } from './active_sevenday_sys';
import day from './active_sevenday_unit.prefab';

export default prefab(active_sevenday_sys, ui => (
  <Window view={ui} title="七日签到">
    <Panel top={8} bottom={12} centerX={0}>
      <FramedScene
        picture="scene/mountains"
        width={652}
        height={176}
        top={18}
        centerX={0}
        zoom={2.3}
        front={
          <>
            <Speech node={ui.ndWords} text="第七日，末将必来相投！" width={330} centerX={125} bottom={14} />
            <TimeRibbon bind={ui.time} right={14} top={12} />
          </>
        }
      >
        <node {...full} clips>
          <StandingHero bind={ui.guest} size={1.2} centerX={-95} bottom={-40} />
        </node>
      </FramedScene>
      <layout type="vertical" spacingY={-6} top={202} centerX={0}>
        <List bind={ui.svDays} item={day} columns={3} spacing={[8, 10]} padding={8} width={680} height={684} />
        <List bind={ui.svLast} item={last} padding={8} width={680} height={278} />
      </layout>
    </Panel>
  </Window>
));
