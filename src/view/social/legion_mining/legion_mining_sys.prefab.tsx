import { type Label, type NodeProps, prefab, ref, type Slot, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { PlusButton, RoundIcon } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { RuleButton } from '../../../kit/window';
import { common_count_unit } from '../../common/counts/common_count_unit';
import { CALLS } from '../legion/badges';
import { PageLand } from '../legions/page_land';
import { legion_mining_sys } from './legion_mining_sys';
import small from './legion_mining_unit.prefab';
import middle from './legion_mining2_unit.prefab';
import large from './legion_mining3_unit.prefab';
import { offerProfit } from './mines';

interface SupplyProps extends NodeProps {
  bind: Slot<common_count_unit>;
}

/** What the player has for the war, with a way to get more. */
const Supply = ({ bind, ...rest }: SupplyProps) => {
  const [name, count, add] = [ref<Label>(), ref<Label>(), ref()];
  return (
    <node width={226} height={100} {...rest}>
      {use(common_count_unit, { bind, txtName: name, txtCount: count, ndAdd: add })}
      <label bind={name} x={-38} y={20} {...look.onDark} fontSize={24} />
      <label bind={count} x={-38} y={-15} {...look.accent} fontSize={28} />
      <PlusButton node={add} x={62} />
    </node>
  );
};

export default prefab(legion_mining_sys, ui => (
  <node {...full}>
    <PageLand>
      <Landscape picture="scene/ore-cities" isFull>
        <Few bind={ui.cities[2]} item={large} width={540} y={873} />
        <Few bind={ui.cities[1]} item={middle} width={696} y={603} />
        <Few bind={ui.cities[0]} item={small} width={712} y={364} />
      </Landscape>
    </PageLand>
    <TimeRibbon bind={ui.time} caption="离城倒计时" left={18} top={10} />
    <RuleButton size={72} right={12} top={6} click={ui.didClickRule} />
    <RoundIcon icon="icon-quest" text="战报" right={10} top={98} scale={0.84} click={ui.didClickLog} />
    <RoundIcon node={ui.ndProfit} icon="icon-chest" text="领取" right={10} top={200} scale={0.84} click={offerProfit}>
      <Badge id={CALLS.mines} />
    </RoundIcon>
    <node frame="panel-lacquer" width={692} height={112} bottom={14} centerX={0}>
      <Supply bind={ui.troops} x={-227} />
      <Supply bind={ui.supply} x={0} />
      <Supply bind={ui.attacks} x={227} />
    </node>
  </node>
));
