import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type NodeProps, ref, type Slot, use } from '../../../engine';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import type { progress_bar } from '../../../kit/progress_bar';
import { look } from '../../../kit/text';
import { battle_heading } from './battle_heading';
import type { copy_dzRank_unit } from './copy_dzRank_unit';
import row from './copy_dzRank_unit.prefab';

interface FactProps extends Pick<NodeProps, 'left' | 'top'> {
  caption: string;
  value: Slot<Label>;
}

const Fact = ({ caption, value, ...place }: FactProps) => (
  <layout type="horizontal" spacingX={8} {...place}>
    <label {...look.onDark} string={caption} />
    <label bind={value} {...look.scene} />
  </layout>
);

interface BattleHeaderProps extends NodeProps {
  bind: Slot<battle_heading>;
}

/** What some kinds of battles show at the top: 700 wide and 130 high. */
export const BattleHeader = ({ bind, ...rest }: BattleHeaderProps) => {
  const [boss, legion] = [ref(), ref()];
  const [bossName, layers, myName, myDamage] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  const [rank, score, kills, bonus, streak] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  const blood = ref<progress_bar>();
  const ranking = ref<ScrollView<copy_dzRank_unit>>();
  return (
    <node width={700} height={130} {...rest}>
      {use(battle_heading, {
        bind,
        ndRank: boss,
        txtBossName: bossName,
        txtMyName: myName,
        txtMyDamage: myDamage,
        blood,
        txtLayers: layers,
        vwRankPeo: ranking,
        ndLegiBat: legion,
        txtRankNum: rank,
        txtRankScore: score,
        txtKillNum: kills,
        txtState: bonus,
        txtWin: streak,
      })}
      <node node={boss} frame="panel-lacquer" {...full}>
        <label bind={bossName} left={36} top={16} {...look.accent} />
        <label bind={layers} right={346} top={16} {...look.accent} />
        <ProgressBar bind={blood} role="red" left={34} top={50} width={320} />
        <layout type="horizontal" spacingX={12} left={36} bottom={16}>
          <label bind={myName} {...look.scene} />
          <label bind={myDamage} {...look.accent} />
        </layout>
        <List bind={ranking} item={row} right={24} top={12} width={290} height={108} />
      </node>
      <node node={legion} frame="panel-lacquer" {...full}>
        <Fact caption="排名" value={rank} left={38} top={24} />
        <Fact caption="积分" value={score} left={260} top={24} />
        <Fact caption="击败" value={kills} left={482} top={24} />
        <Fact caption="增益" value={bonus} left={38} top={72} />
        <label bind={streak} left={482} top={72} {...look.accent} />
      </node>
    </node>
  );
};
