import { prefab } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full, inFrame } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { StandingHero } from '../../city/recruit/hero_stands';
import last from './active_lastday_unit.prefab';
import { active_sevenday_sys } from './active_sevenday_sys';
import day from './active_sevenday_unit.prefab';

export default prefab(active_sevenday_sys, ui => (
  <Window view={ui} title="七日签到">
    <Panel top={8} bottom={12} centerX={0}>
      <node width={664} height={188} top={12} centerX={0}>
        <node {...inFrame} clips>
          <sprite frame="scene/mountains" {...full} />
          <StandingHero bind={ui.guest} size={1.2} x={210} y={-136} />
        </node>
        <node frame="frame-scene" {...full} />
        <TimeRibbon bind={ui.time} left={26} centerY={0} />
      </node>
      <List
        bind={ui.svDays}
        item={day}
        columns={3}
        spacing={[8, 10]}
        padding={8}
        width={680}
        top={202}
        height={684}
        centerX={0}
      />
      <List bind={ui.svLast} item={last} padding={8} width={680} height={278} top={880} centerX={0} />
    </Panel>
  </Window>
));
