import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { adviser_book_pop } from './adviser_book_pop';
import adviser_book_unit from './adviser_book_unit.prefab';

export default prefab(adviser_book_pop, ui => (
  <Popup view={ui} title="军师图鉴" height={660}>
    <PartBar bind={ui.tabs} width={540} top={64} centerX={0} />
    <List bind={ui.svSkills} item={adviser_book_unit} spacing={8} width={540} top={152} bottom={48} centerX={0} />
  </Popup>
));
