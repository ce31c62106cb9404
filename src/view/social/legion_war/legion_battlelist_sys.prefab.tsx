/*
 * Lays out the view of one field: a panel with six facts about the player, a scrolling list of
 * seats in three columns below it, and a lower bar with the score and a hint. `Fact` pairs a fixed
 * caption with an empty label, and the view fills that label through the slot it is bound to.
 */
import { type Label, prefab, type Slot, set } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { LowerBar, NAVIGATION, TitleBar, WIDTH } from '../../../kit/window';
import { legion_battlelist_sys } from './legion_battlelist_sys';
import seat from './legion_battlelist_unit.prefab';

interface FactProps {
  name: string;
  label: Slot<Label>;
  /** From 0. */
  column: number;
  /**
   * From 0 as well, downwards: row 0 lies at y 22 and row 1 at 22 - 44 = -22.
   */
  row: number;
}

/**
 * Columns stand 227 apart around the middle, at -227, 0 and 227. The value starts 68 from the
 * left, which keeps it clear of the caption, and a long one shrinks instead of running into the
 * next column.
 */
const Fact = ({ name, label, column, row }: FactProps) => (
  <node x={-227 + 227 * column} y={22 - 44 * row} width={216}>
    <label left={16} centerY={0} {...look.onDark} string={name} />
    <label bind={label} left={68} right={0} height={34} centerY={0} align="center" overflow="shrink" {...look.accent} />
  </node>
);

/**
 * The list begins at 322, just under the panel, which ends at 206 + 114 = 320. A higher panel or a
 * third row of facts needs the list moved too.
 */
export default prefab(legion_battlelist_sys, ui => (
  <node {...full}>
    {set(ui.hideMain, true)}
    <Landscape picture="scene/legion-field" />
    <node width={WIDTH} centerX={0} top={0} bottom={0}>
      <List bind={ui.svSeats} item={seat} columns={3} width={714} top={322} bottom={NAVIGATION} centerX={0} />
      <node frame="panel-lacquer" width={694} height={114} top={206} centerX={0}>
        <Fact name="名次" label={ui.lbRank} column={0} row={0} />
        <Fact name="积分" label={ui.lbPoints} column={1} row={0} />
        <Fact name="击败" label={ui.lbKills} column={2} row={0} />
        <Fact name="战绩" label={ui.lbStreak} column={0} row={1} />
        <Fact name="增益" label={ui.lbBuff} column={1} row={1} />
        <Fact name="状态" label={ui.lbState} column={2} row={1} />
      </node>
    </node>
    <LowerBar>
      <label bind={ui.lbScore} left={24} centerY={0} {...look.accent} />
      <label bind={ui.lbHint} right={24} centerY={0} {...look.scene} />
    </LowerBar>
    <TitleBar title="" titleLabel={ui.lbTitle} back={ui.close} />
  </node>
));
