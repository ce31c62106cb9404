import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { HighBackdrop } from '../../../kit/scenery/backdrop';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { copy_arrest_sys } from './copy_arrest_sys';
import row from './copy_arrest_unit.prefab';

export default prefab(copy_arrest_sys, ui => (
  <Window view={ui} title="缉拿要犯" tabbed back={ui.close}>
    <HighBackdrop picture="scene/arrest" ground="#8a5434" />
    <layout frame="pill" type="horizontal" align="center" spacingX={10} padLeft={22} padRight={26} left={24} top={104}>
      <label {...look.scene} string="缉拿次数" lineHeight={46} />
      <label bind={ui.txtCount} {...look.accent} fontSize={30} />
      <label bind={ui.txtTime} {...look.scene} />
    </layout>
    <List bind={ui.svBosses} item={row} spacing={4} width={712} top={152} bottom={0} centerX={0} />
  </Window>
));
