import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { look } from '../../../kit/text';
import { city_duel7_sys } from './city_duel7_sys';
import score from './city_duel8_unit.prefab';
import place from './city_duel9_unit.prefab';
import { Stages } from './stages';

const HEAD = { top: 14, width: 150, align: 'center' } as const;

export default prefab(city_duel7_sys, ui => (
  <Stages ui={ui} title="大会排行">
    <List bind={ui.vexaScoll} item={score} spacing={8} {...full} active={false} />
    <node node={ui.ndFinals} frame="panel-lacquer" {...full} active={false}>
      <label {...HEAD} centerX={-190} {...look.onDark} string="名次" />
      <label {...HEAD} centerX={-14} {...look.onDark} string="玩家" />
      <label bind={ui.txtFact} {...HEAD} centerX={170} {...look.onDark} />
      <List bind={ui.vexaScollFinals} item={place} width={512} spacing={10} top={52} bottom={16} centerX={0} />
    </node>
    <Empty node={ui.ndTips} picture="drum" text="大会正酣，名次未定" onSilk y={60} active={false} />
  </Stages>
));
