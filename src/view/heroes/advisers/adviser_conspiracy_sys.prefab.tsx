import { prefab, set } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { adviser_conspiracy_sys } from './adviser_conspiracy_sys';
import card_adviser_unit from './card_adviser_unit.prefab';

const BEAM = { width: 34, height: 130 };
/** From the middle of the table to that of a beam. */
const BEAM_PLACE = 68 + BEAM.height / 2;

const beamAt = (slot: number) => {
  const angle = (slot * 2 * Math.PI) / 5;
  return { x: Math.sin(angle) * BEAM_PLACE, y: Math.cos(angle) * BEAM_PLACE, rotation: slot * 72 };
};

export default prefab(adviser_conspiracy_sys, ui => (
  <Window view={ui} title="军师合成">
    {set(ui.pfSlot, card_adviser_unit)}
    <FramedScene picture="scene/plan-carpet" top={18} bottom={158} centerX={0}>
      <node width={0} height={0} y={-10}>
        <node frame="plan-table" width={428} height={431} />
        {[0, 1, 2, 3, 4].map(slot => (
          <node node={ui.ndBeams[slot]} frame="plan-beam" {...BEAM} {...beamAt(slot)} active={false} />
        ))}
        <label bind={ui.lbChance} {...look.accent} fontSize={28} lineHeight={38} align="center" width={130} />
        <node node={ui.ndTable} width={0} height={0} />
      </node>
      <label {...look.scene} bottom={96} centerX={0} string="成功得更高品质军师，失败退还部分材料" />
    </FramedScene>
    <node frame="panel-silk" width={704} height={136} bottom={10} centerX={0}>
      <layout type="horizontal" align="center" spacingX={20} centerX={0} centerY={0}>
        <TextButton role="jade" text="一键放入" width={280} click={ui.didClickOneUp} />
        <TextButton role="main" text="合成" width={340} height={100} click={ui.didClickSynthesis} />
      </layout>
    </node>
  </Window>
));
