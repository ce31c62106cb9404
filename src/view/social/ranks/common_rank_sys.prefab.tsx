import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Podium, RankHeads, RankRow } from '../../../kit/people/ranks';
import { TabBar } from '../../../kit/tabs';
import { LowerBar, Window } from '../../../kit/window';
import { common_rank_sys } from './common_rank_sys';
import row from './common_rank_unit.prefab';

export default prefab(common_rank_sys, ui => (
  <Window view={ui} title="排行榜" titleLabel={ui.lbTitle}>
    <Podium bind={ui.podium} top={86} centerX={0} click={ui.didClickDetail} />
    <TabBar bind={ui.tabs} tabs={['等级', '关卡', '关隘', '擂台']} choose={ui.chooseBoard} left={12} top={10} />
    <RankHeads texts={['名次', '主公', '军团', '']} last={ui.lbValue} top={522} centerX={0} />
    <List bind={ui.svRanks} item={row} width={696} spacing={6} top={560} bottom={122} centerX={0} />
    <Empty node={ui.ndEmpty} picture="drum" text="虚位以待" y={-230} active={false} />
    <LowerBar>
      <RankRow bind={ui.own} own centerX={0} bottom={14} />
    </LowerBar>
  </Window>
));
