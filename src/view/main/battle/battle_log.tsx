import type { ScrollView } from '../../../core/list/scroll_view';
import { type NodeProps, ref, type Slot, use } from '../../../engine';
import { List } from '../../../kit/list';
import type { bat_log_unit } from './bat_log_unit';
import row from './bat_log_unit.prefab';
import { battle_lines } from './battle_lines';

interface BattleLogProps extends Omit<NodeProps, 'frame'> {
  bind: Slot<battle_lines>;
}

/** What happens in the battle, in words. */
export const BattleLog = ({ bind, ...rest }: BattleLogProps) => {
  const lines = ref<ScrollView<bat_log_unit>>();
  return (
    <node frame="panel-silk" width={700} height={210} {...rest}>
      {use(battle_lines, { bind, vwBatLog: lines, showOut: false })}
      <List
        bind={lines}
        item={row}
        left={30}
        right={30}
        top={22}
        bottom={22}
        spacing={4}
        maxRefreshCount={8}
        reversed
      />
    </node>
  );
};
