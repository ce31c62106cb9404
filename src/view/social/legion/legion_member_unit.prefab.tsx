/*
 * Lays out one row of the member list: post picture and name on the left, presence and
 * contribution on the right, and a button at the right edge. legion_member_unit decides which
 * button shows and moves the facts aside for it.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { legion_member_unit } from './legion_member_unit';

/**
 * The left edge of 132 puts the level under the name, whose label starts 12 inside a button at
 * 120.
 */
const TEXT = { left: 132, height: 36, overflow: 'shrink' } as const;
const [WIDTH, HEIGHT] = [696, 124];
const MARGIN = 30;
/**
 * Both buttons take the same place, which works because a row shows at most one of them. They
 * cover the right 14 + 140 = 154. Facts moved by 142 end 142 + 30 = 172 from the edge, 18 clear of
 * the button.
 */
const BUTTON = { role: 'silk', width: 140, height: 80, right: 14, centerY: 0 } as const;

export default prefab(legion_member_unit, ui => (
  <node width={WIDTH} height={HEIGHT}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <sprite bind={ui.spPost} frame="post-4" sizeMode="custom" width={88} height={88} left={20} top={4} />
    <label bind={ui.lbPost} x={-284} y={-39} {...look.value} />
    <button left={120} width={400} top={4} bottom={4} zoom={1} click={ui.didClickName}>
      <label bind={ui.lbName} left={12} width={220} height={40} overflow="shrink" centerY={20} {...look.name} />
    </button>
    <label bind={ui.lbLevel} {...TEXT} width={200} centerY={-22} {...look.note} />
    <node node={ui.ndFacts} width={WIDTH} height={HEIGHT}>
      <layout type="horizontal" align="center" spacingX={8} right={MARGIN} centerY={20}>
        <sprite bind={ui.spState} frame="dot-on" />
        <label bind={ui.lbState} {...look.note} fontSize={23} />
      </layout>
      <layout type="horizontal" align="center" spacingX={6} right={MARGIN} centerY={-22}>
        <label string="贡献" {...look.note} />
        <label bind={ui.lbGiven} {...look.value} />
      </layout>
    </node>
    <TextButton node={ui.ndManage} text="管理" {...BUTTON} click={ui.didCLickManage} />
    <TextButton node={ui.ndImpeach} text="弹劾" {...BUTTON} label={ui.lbImpeach} click={ui.didClickTanhe} />
  </node>
));
