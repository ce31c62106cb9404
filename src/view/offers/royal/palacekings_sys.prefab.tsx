/*
 * Lays out the treasury window: a scene with the prize on show between two figures, round buttons
 * for the codex and the rewards, and a panel with the prize's name, the luck, the orders owned and
 * the draw buttons. The view fills the bound parts, and clicks go to its `didClick` methods. The
 * mark on the name plate starts hidden, as it depends on a `rwdStatus` that comes from the server.
 */
import { prefab, set } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { DrawButtons } from '../../../kit/draws/buttons';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { Figure } from '../../../kit/scenery/figure';
import { Foreroom } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { RuleButton, Window } from '../../../kit/window';
import { palacekings_sys } from './palacekings_sys';

/**
 * Shared by both round buttons, so that they stand level at opposite edges of the window.
 */
const WAY = { top: 94, width: 80, height: 80 };
/**
 * Centres of the two plates behind the draw buttons. Each plate is 326 wide, so they reach from
 * -331 to -5 and from 5 to 331, with a gap of 10 between them.
 */
const COLUMNS = [-168, 168];

export default prefab(palacekings_sys, ui => (
  <Window view={ui} title="御宝" corner={<RuleButton click={ui.didClickRule} />}>
    {set(ui.winFull, true)}
    <Foreroom
      picture="scene/treasury"
      height={760}
      bottom={424}
      ground="#2c1d50"
      front={
        <>
          <Figure name="qingluan" size={0.47} x={-226} y={58} />
          <Figure name="priest" size={0.47} mirrored after={0.8} x={222} y={58} />
        </>
      }
    >
      <node y={406} opacity={120}>
        <Burst />
      </node>
      <sprite bind={ui.spPrize} y={406} scale={1.32} />
    </Foreroom>
    <TimeRibbon bind={ui.time} left={8} top={14} />
    <RoundIcon icon="icon-gallery" text="图鉴" left={14} {...WAY} click={ui.didClickBook} />
    <RoundIcon icon="icon-chest" text="奖励" right={14} {...WAY} click={ui.didClickReward} />
    <Panel height={434} bottom={14} centerX={0}>
      <node frame="plate" width={292} height={76} top={-48} centerX={0}>
        <label bind={ui.lbPrize} y={3} {...look.plate} fontSize={34} />
        <node node={ui.ndMark} frame="badge" right={-2} top={-8} active={false} />
      </node>
      <label left={36} top={64} {...look.note} fontSize={26} bold string="幸运值" />
      <ProgressBar bind={ui.luck} role="gold" width={516} height={44} right={34} top={58} />
      <node frame="cost" width={396} height={56} top={126} centerX={0}>
        <rich bind={ui.rtOwned} y={1} {...look.name} />
      </node>
      {COLUMNS.map(x => (
        <node frame="row" width={326} height={204} x={x} bottom={14} />
      ))}
      <DrawButtons bind={ui.buttons} draw={ui.didClickDraw} bottom={30} />
    </Panel>
  </Window>
));
