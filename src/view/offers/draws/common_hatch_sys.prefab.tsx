/*
 * Lays out the nest scene above a panel with the prizes, the count towards a rare one and the draw
 * buttons. The ring starts without slots because its cells are made by the list inside it; the
 * view fills them in once it knows the prizes.
 */
import { prefab, set } from '../../../engine';
import { Countdown } from '../../../kit/controls/time';
import { DrawButtons } from '../../../kit/draws/buttons';
import { Ring } from '../../../kit/draws/ring';
import { SureCount } from '../../../kit/draws/sure';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { HEADER, RuleButton, TitleBar, WIDTH } from '../../../kit/window';
import { common_hatch_sys } from './common_hatch_sys';
import cell from './common_hatch_unit.prefab';

/** Middles, from the lower edge. */
const [PHOENIX, EGG, NEST] = [886, 776, 664];

/**
 * Six cells of 110 fill the list's width of 660, and two rows of 126 its height of 252. The egg is
 * declared between phoenix and nest, so it is drawn over the one and under the other, and has its
 * own node for the view to shake.
 */
export default prefab(common_hatch_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.hideMain, true)}
    <Landscape picture="scene/draw-nest" height={1600}>
      <node frame="scene/phoenix" y={PHOENIX} />
      <node node={ui.ndEgg} frame="spirit-egg" y={EGG} />
      <node frame="scene/nest" y={NEST} />
    </Landscape>
    <node width={WIDTH} centerX={0} top={HEADER} bottom={0}>
      <Panel height={538} bottom={12} centerX={0}>
        <Ring bind={ui.ring} slots={[]} width={676} height={252} top={14} centerX={0}>
          <List bind={ui.svPrizes} item={cell} columns={6} width={660} height={252} />
        </Ring>
        <SureCount bind={ui.counted} size={92} left={34} top={272} />
        <rich bind={ui.rtSure} left={148} top={282} {...look.body} bold />
        <layout type="horizontal" left={148} top={324}>
          <label bind={ui.lbLeft} {...look.note} fontSize={22} />
          <Countdown bind={ui.time} inWords {...look.note} fontSize={22} />
        </layout>
        <DrawButtons bind={ui.buttons} draw={ui.didClickDraw} />
      </Panel>
    </node>
    <TitleBar title="英灵" back={ui.close}>
      <RuleButton click={ui.didClickRule} />
    </TitleBar>
  </node>
));
