import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, prefab, type Slot } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { look } from '../../../kit/text';
import { endless_rank_unit } from './endless_rank_unit';
import type { endless_rank2_unit } from './endless_rank2_unit';
import row from './endless_rank2_unit.prefab';

interface BoardProps {
  title: string;
  list: Slot<ScrollView<endless_rank2_unit>>;
  empty: Slot<Node>;
  own: Slot<Label>;
  click: Click;
  x: number;
}

/** A ranking on lacquer, and below it the player's own place. */
const Board = ({ title, list, empty, own, click, x }: BoardProps) => (
  <node width={330} x={x} top={0} bottom={0}>
    <node frame="panel-lacquer" width={330} top={12} bottom={128}>
      <label top={14} {...look.plate} color="#ffd56a" string={title} />
      <Empty node={empty} picture="drum" text="虚位以待" size={0.8} active={false} />
      <List bind={list} item={row} width={310} spacing={8} top={56} bottom={14} centerX={0} />
    </node>
    <label bind={own} left={8} bottom={48} width={190} height={36} overflow="shrink" {...look.value} />
    <TextButton text="奖励" role="silk" width={122} height={74} right={4} bottom={28} click={click} />
  </node>
);

export default prefab(endless_rank_unit, ui => (
  <node {...full}>
    <Board title="每日榜" list={ui.svDaily} empty={ui.ndNoDaily} own={ui.lbDaily} click={ui.didClickDaily} x={-168} />
    <Board title="总榜" list={ui.svTotal} empty={ui.ndNoTotal} own={ui.lbTotal} click={ui.didClickTotal} x={168} />
  </node>
));
