import { prefab } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { CurrencyPill } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { kit_scene } from './kit_scene';
import { sheets } from './sheets';

export default prefab(kit_scene, ui => (
  <Window
    view={ui}
    title="样式"
    corner={<CurrencyPill icon="ico-merit" amount={ui.lbAmounts[2]} right={12} top={22} />}
  >
    {sheets.map((sheet, i) => (
      <node node={ui.ndSheets[i]} left={0} right={0} top={0} bottom={96}>
        {sheet(ui)}
      </node>
    ))}
    <MiniButton text="‹" x={-120} bottom={10} click={ui.didClickBack} />
    <label bind={ui.lbPage} bottom={36} centerX={0} {...look.scene} />
    <MiniButton text="›" x={120} bottom={10} click={ui.didClickOn} />
  </Window>
));
