/*
 * Lays out the window of the daily dungeons: a line of text at each side of the top and below it
 * the cards in two columns, over the valley. Two cards of 344 with 8 between them take exactly the
 * 696 of the list.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { Valley } from '../dungeons/valley';
import { daily_copy_sys } from './daily_copy_sys';
import card from './daily_copy_unit.prefab';

export default prefab(daily_copy_sys, ui => (
  <Window view={ui} title="日常副本" tabbed back={ui.close}>
    <Valley />
    <label bind={ui.txtTop} {...look.accent} left={24} top={10} />
    <label bind={ui.txtBot} {...look.scene} fontSize={22} right={24} top={12} />
    <List bind={ui.svDungeons} item={card} columns={2} spacing={8} width={696} top={52} bottom={8} centerX={0} />
  </Window>
));
