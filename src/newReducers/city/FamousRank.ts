import type { FamousRank as Messages } from '../../../content/made/messages';
import { indexOf, isAlike } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { Config } from '../../tables/config';
import { Opt } from '../shared/lists';
import { merge } from '../shared/slices';

interface Records {
  changeList?: Messages.FamousRecord[];
  oldList?: Messages.FamousRecord[];
}

/** Records that change hands; all others are set once. */
const PASSED_ON = 1;

const isSame = (a: Messages.FamousRecord, b: Messages.FamousRecord) =>
  isAlike(a.type, PASSED_ON) && isAlike(a.roleId, b.roleId) && isAlike(a.rankValue?.[0], b.rankValue?.[0]);

function changeRecords(list: Messages.FamousRecord[] = [], opt: number, record?: Messages.FamousRecord) {
  if (!record) return list;
  if (opt === Opt.ADD) return [...list, record];
  return opt === Opt.REPLACE ? list.map(old => (isSame(old, record) ? record : old)) : list;
}

/** The first to do great things. The local world sends none of this. */
export const FamousRank: Reducers<'FamousRank'> = {
  MsgFamousRoleInfoRsp: merge,

  /** Each record learns the row of the table that it stands for. */
  MsgFamousListRsp(records: Records, message) {
    const { oldList = [] } = message;
    for (const [indexPos, { type, args }] of Object.entries(Config('famous') ?? {})) {
      const place = type === PASSED_ON ? indexOf(oldList, 'rankValue', args) : indexOf(oldList, 'type', type);
      Object.assign(oldList[Number(place)] ?? {}, { indexPos });
    }
    return merge(records, message);
  },

  UpdateFamousData(records: Records, { opt, changeData, oldData }) {
    records.changeList = changeRecords(records.changeList, opt, changeData);
    records.oldList = changeRecords(records.oldList, opt, oldData);
    return records;
  },
};
