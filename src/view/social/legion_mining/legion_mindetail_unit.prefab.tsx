/*
 * Lays out one row of a city's garrison: names and troops on the left, and on the right either a
 * seal for the own legion or the two attack buttons. The names start at 20 and may take 268 plus a
 * gap of 12, so they end at 300, just before the buttons at 548 - 12 - 232 = 304.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { legion_mindetail_unit } from './legion_mindetail_unit';

export default prefab(legion_mindetail_unit, ui => (
  <node frame="row" width={548} height={112}>
    <layout type="horizontal" align="center" spacingX={12} left={20} centerY={25}>
      <rich bind={ui.rtName} {...look.name} fontSize={24} />
      <label bind={ui.txtLegion} height={32} overflow="shrink" {...look.note} fontSize={22} />
    </layout>
    <ProgressBar bind={ui.troops} width={256} height={34} left={18} bottom={14} />
    <Seal node={ui.ndOwn} text="本团" right={72} centerY={0} />
    <node node={ui.ndAttack} right={12} centerY={0} width={232} height={80}>
      <TextButton text="进攻" role="jade" width={140} height={76} left={0} centerY={0} click={ui.didClickAttack} />
      <TextButton
        text="×5"
        role="silk"
        frame="btn-mini"
        width={84}
        height={76}
        right={0}
        centerY={0}
        click={ui.didClickAttackMore}
      />
    </node>
  </node>
));
