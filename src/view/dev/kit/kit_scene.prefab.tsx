/*
 * Frames one sheet at a time: `ndSheet` fills the window down to 96 above its bottom, and the
 * strip left free holds the page label between two arrows that call the scene's turning handlers.
 */
import { prefab } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { kit_scene } from './kit_scene';

export default prefab(kit_scene, ui => (
  <Window view={ui} title="样式" titleLabel={ui.lbTitle}>
    <node node={ui.ndSheet} left={0} right={0} top={0} bottom={96} />
    <MiniButton text="‹" x={-120} bottom={10} click={ui.didClickBack} />
    <label bind={ui.lbPage} bottom={36} centerX={0} {...look.scene} />
    <MiniButton text="›" x={120} bottom={10} click={ui.didClickOn} />
  </Window>
));
