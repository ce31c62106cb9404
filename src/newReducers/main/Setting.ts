import type { Setting as Messages, Slices } from '../../../content/made/messages';
import { Setting as settings } from '../../global/settings';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { replaceOrAdd } from '../shared/lists';
import { merge } from '../shared/slices';

type SettingSlice = Slices['settingInfo'];

/** Lets everybody read the values by id. */
function mirror(rows: readonly Messages.IdValue[]): void {
  for (const { id, value } of rows) settings[id] = value;
}

/** Makes the reducer that copies one field of the auto-run rows; a new row is kept whole. */
function updateAutoRun<Field extends 'type' | 'list' | 'select'>(field: Field) {
  return (slice: SettingSlice, { list = [] }: { list?: Messages.AutoRun[] }) => {
    slice.diceSet ??= [];
    for (const row of list) {
      const old = dataOf(slice.diceSet, 'eventType', row.eventType);
      if (old) old[field] = row[field];
      else slice.diceSet.push(row);
    }
    return slice;
  };
}

/** The player's settings, as the server keeps them. */
export const Setting: Reducers<'Setting'> = {
  MsgGetSettingListRsp(slice: SettingSlice, message) {
    mirror(message.list ?? []);
    return merge(slice, message);
  },

  MsgSettingUpdate(slice: SettingSlice, { list = [] }) {
    slice.list ??= [];
    for (const row of list) replaceOrAdd(slice.list, row, 'id');
    mirror(list);
    return slice;
  },

  MsgAutoRunInfoTypeUpdate: updateAutoRun('type'),
  MsgAutoRunInfoListUpdate: updateAutoRun('list'),
  MsgAutoRunInfoSelectUpdate: updateAutoRun('select'),
};
