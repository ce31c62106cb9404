import { prefab, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { RoundIcon } from '../../../kit/button';
import { Ribbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { row_grid } from '../../../kit/row_grid';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { RuleButton } from '../../../kit/window';
import { Crest } from '../legions/crest';
import { PageLand } from '../legions/page_land';
import { legion_battle_sys } from './legion_battle_sys';
import type { legion_battle_unit } from './legion_battle_unit';
import field from './legion_battle_unit.prefab';

/** Where the flags of the first three hang, from the middle of the picture's lower edge. */
const LEADERS = [
  { x: 0, y: 942, width: 120, medal: -60 },
  { x: -210, y: 936, width: 96, medal: -48 },
  { x: 210, y: 936, width: 96, medal: -48 },
];
/** Ranks and rewards, on the meadows below the flags. */
const WAYS = [
  { x: -290, y: 752 },
  { x: 290, y: 752 },
];
/** Badge: points have earned something. */
const CLAIMABLE = 20_016;
const line = { width: 196, height: 32, align: 'center', overflow: 'shrink' } as const;

export default prefab(legion_battle_sys, ui => (
  <node {...full}>
    <PageLand>
      <Landscape
        picture="scene/legion-war"
        front={
          <>
            <RoundIcon icon="icon-rank" text="排名" scale={0.9} {...WAYS[0]} click={ui.didClickDetail} />
            <RoundIcon icon="icon-chest" text="奖励" scale={0.9} {...WAYS[1]} click={ui.didClickReward}>
              <Badge id={CLAIMABLE} />
            </RoundIcon>
          </>
        }
      >
        <node node={ui.ndLeaders} active={false}>
          {LEADERS.map(({ x, y, width, medal }, place) => (
            <node x={x} y={y}>
              <Crest bind={ui.crests[place]} width={width} />
              <node node={ui.medals[place]} frame={`medal-${place + 1}`} width={40} height={47} x={medal} y={-40} />
              <label bind={ui.lbLeaders[place]} y={-81} {...line} {...look.scene} />
              <label bind={ui.lbPoints[place]} y={-108} {...line} {...look.accent} />
            </node>
          ))}
        </node>
        <node>{use(row_grid<legion_battle_unit>, { bind: ui.fields, item: field })}</node>
      </Landscape>
    </PageLand>
    <node node={ui.ndInfo} left={0} right={0} top={12} height={48} active={false}>
      <label bind={ui.lbOpen} left={24} centerY={0} {...look.scene} />
      <Ribbon left={226} centerY={0}>
        <label bind={ui.lbTime} {...look.scene} />
      </Ribbon>
    </node>
    <Plate label={ui.lbHours} node={ui.ndHours} width={460} height={64} top={94} centerX={0} />
    <RuleButton size={68} right={14} top={8} click={ui.didClickRule} />
    <node frame="row-dark" width={696} height={58} bottom={10} centerX={0}>
      <label left={24} centerY={1} {...look.onDark} string="魁首军团" />
      <label bind={ui.lbLegion} left={136} centerY={1} width={210} height={32} overflow="shrink" {...look.accent} />
      <label left={372} centerY={1} {...look.onDark} string="首功" />
      <label bind={ui.lbPlayer} left={440} centerY={1} width={236} height={32} overflow="shrink" {...look.accent} />
    </node>
  </node>
));
