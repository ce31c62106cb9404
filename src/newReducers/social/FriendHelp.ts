/*
 * Applies one change a message to a list of help entries, found by `key`; the list is created on
 * first use.
 */
import type { FriendHelp as Messages } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { changeList } from '../shared/lists';

function changeHelp(help: { list?: Messages.HelpEntry[] }, { opt, data }: Messages.UpdateFriendHelpData) {
  help.list ??= [];
  changeList(help.list, opt, data, 'key');
  return help;
}

export const FriendHelp: Reducers<'FriendHelp'> = {
  UpdateFriendFindData: changeHelp,
  UpdateFriendHelpData: changeHelp,
};
