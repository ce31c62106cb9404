/*
 * Lays out the hegemony page: a river scene at the back, a scroll of ships, the title plate, the
 * drum with the match button, a strip with standing and tries, and the lower bar. hegemony_sys
 * fills the bound labels and the grid of ships. It also switches the drum and the two hints on and
 * off, which is why those are handed over as nodes.
 */
import { LAST_CHALLENGER } from '../../../../content/rules/hegemony';
import { prefab } from '../../../engine';
import { RoundIcon, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { Plate } from '../../../kit/panel';
import { Landscape } from '../../../kit/scenery/landscape';
import { look, SHORT_ON_DARK } from '../../../kit/text';
import { HEADER, LowerBar, WIDTH } from '../../../kit/window';
import { hegemony_sys } from './hegemony_sys';
import ship from './hegemony_unit.prefab';

/** Title bar and tabs over the page. */
const ABOVE = HEADER + 94;
/** In the middle of the page, however high that is. */
const FLEET = { height: 826, y: 74 };
/** Why the player cannot fight. */
const HINT = { ...look.accent, color: SHORT_ON_DARK, fontSize: 22 };

/**
 * The landscape starts ABOVE higher than the page and so reaches behind the title bar and tabs.
 * The drum comes after the scroll, which draws it over the ships. Both hints share one horizontal
 * layout with the count: hegemony_sys shows at most one of them, as the first needs no try left
 * and the second needs at least one. The number in the second hint comes from LAST_CHALLENGER, so
 * the text follows the rule when that changes.
 */
export default prefab(hegemony_sys, ui => (
  <node {...full}>
    <node width={WIDTH} centerX={0} top={-ABOVE} bottom={0}>
      <Landscape picture="scene/river">
        <node frame="cliff-name" x={264} y={1010} />
      </Landscape>
    </node>
    <scroll bind={ui.scFleet} width={WIDTH} {...FLEET}>
      <Few node={ui.ndLayout} bind={ui.vexaScoll} item={ship} width={716} align="center" padBottom={88} />
    </scroll>
    <Plate label={ui.txtTitle} width={370} height={56} top={4} centerX={0} />
    <node node={ui.ndUnder} bottom={220} centerX={0} width={320} height={180}>
      <node frame="race-drum" width={296} height={161} top={0} centerX={0} />
      <TextButton text="匹配" role="main" width={304} height={100} bottom={4} click={ui.didClickMatch} />
    </node>
    <node frame="row-dark" width={696} height={68} bottom={134} centerX={0}>
      <label bind={ui.txtRank} left={26} centerY={1} width={330} height={36} overflow="shrink" {...look.accent} />
      <layout type="horizontal" align="center" spacingX={12} right={24} centerY={1}>
        <label node={ui.txtTips} {...HINT} string="次数已用完" />
        <label node={ui.ndBehind} {...HINT} string={`前${LAST_CHALLENGER}名可挑战`} />
        <label bind={ui.txtCount} {...look.scene} />
      </layout>
    </node>
    <LowerBar>
      <RoundIcon icon="icon-quest" text="战报" x={-196} y={2} click={ui.didClickRecords} />
      <RoundIcon icon="icon-rank" text="排行" x={-6} y={2} click={ui.didClickRanks} />
      <RoundIcon icon="icon-chest" text="奖励" x={184} y={2} click={ui.didClickRewards} />
    </LowerBar>
  </node>
));
