import type { Banquet } from '../../../../content/made/messages';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';

/** Shows what the end of a banquet will bring to who holds it, or has just sat down. */
export function showPromise({ type, list }: Banquet.MsgUpdataBanquetRsp): void {
  const { get, rewards } = Config('banquet')?.[type] ?? {};
  const itemList = getItemDataAtStr(list?.length ? get : rewards, false);
  kivra.ViewMgr.showUI('common_get_sys', null, 0, { itemList, title: '宴毕可得' });
}
