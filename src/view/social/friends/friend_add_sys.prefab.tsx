/*
 * Lays out the page where people are found: the name field, the search button and a title above
 * the list, and two buttons below it. The taps go to methods of `friend_add_sys`.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { look } from '../../../kit/text';
import { friend_add_sys } from './friend_add_sys';
import { FriendPage } from './friend_pages';

/**
 * With `above` and `below` the list starts at 202 + 142 = 344 and ends 30 + 108 = 138 above the
 * lower edge.
 */
export default prefab(friend_add_sys, ui => (
  <FriendPage ui={ui} picture="table" empty="暂无此人，换个名字试试" above={142} below={108}>
    <Field bind={ui.edName} placeholder="输入主公之名" left={38} top={204} width={460} />
    <TextButton text="搜索" right={38} top={200} width={172} click={ui.didClickSeek} />
    <label bind={ui.lbTitle} {...look.tabOff} left={46} top={294} />
    <TextButton text="换一批" role="silk" centerX={-140} bottom={40} click={ui.didClickChange} />
    <TextButton text="全部添加" role="jade" centerX={140} bottom={40} click={ui.didClickOneAdd} />
  </FriendPage>
));
