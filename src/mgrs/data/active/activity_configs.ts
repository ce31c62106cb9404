import { ACTIVITY } from '../../../../content/names';
import { i18n } from '../../../helpers/i18n';
import { getServTime } from '../../../helpers/time';
import { addressOf, platform } from '../../login/address';
import type { ActivityList } from './activity_list';

type Id = number | string;

interface Reward {
  type: string;
  id: number;
  count: number;
}

/** A rule or a reward of an activity, as the login server tells it. */
export interface ActivityConfig {
  /** Kind of the row, then its thresholds. */
  cond: readonly (string | number)[];
  reward?: Reward[];
  /** Place in its list, from 1. */
  key: number;
}

/** As it comes: rewards are triples of id, count and further fields. */
interface RawConfig extends Pick<ActivityConfig, 'cond'> {
  reward?: readonly (readonly [id: number, count: number, extra?: Partial<Reward>])[];
}

/** As screens read them. */
export const readConfigs = (rows: readonly RawConfig[], keyOf = (_row: RawConfig, place: number) => place + 1) =>
  rows.map(
    (row, place): ActivityConfig => ({
      ...row,
      key: keyOf(row, place),
      reward: row.reward?.map(([id, count, extra]) => ({ type: 'Item', id, count, ...extra })),
    }),
  );

interface ConfigReply {
  /** By `uid`; a plain list is of no activity of its own. */
  data?: RawConfig[] | Record<string, RawConfig[]>;
}

interface CachedConfigs {
  result: boolean;
  data?: ActivityConfig[];
  msg?: string;
}

type Finding = (found: CachedConfigs, uid: string | false) => void;

const RETRIES = 100;
const NO_DATA = 1002091;

/** The rules and rewards of the running activities, which the login server tells. */
export class ActivityConfigs {
  private readonly configs = new Map<string, ActivityConfig[]>();

  constructor(private readonly list: ActivityList) {}

  /** Downloads those of all activities on the list. */
  readonly update = (): void => {
    const { actDataList } = kivra.NewStore.getData('actListInfo');
    if (actDataList) this.download((actDataList.list ?? []).map(({ uid }) => uid).join(','));
  };

  readonly download = (uids: string, callback?: (reply: ConfigReply, uids: string) => void): void => {
    const address = addressOf('Activity', 'GetActivityInfo', { plat: platform(), uid: uids, v: getServTime() });
    const done = kivra.Game.thisLogin((reply: ConfigReply) => {
      this.keep(reply.data, uids);
      requestHeldBack();
      kivra.NewStore.triggerDesignListener('UpdateActData');
      callback?.(reply, uids);
    });
    kivra.Http.sendGetRequest(address, done, uids, RETRIES);
  };

  private keep(data: ConfigReply['data'], uids: string): void {
    if (Array.isArray(data)) {
      if (data.length) this.configs.set(uids, data as unknown as ActivityConfig[]);
      return;
    }
    for (const [uid, rows] of Object.entries(data ?? {})) {
      const hasOwnKeys = this.list.getActIdByActUid(uid) === ACTIVITY.ownRules;
      this.configs.set(uid, readConfigs(rows, hasOwnKeys ? ({ cond }) => Number(cond.at(-1)) : undefined));
    }
  }

  /** What is there already. */
  readonly find = (uid: string | false, callback?: Finding): CachedConfigs => {
    const data = this.configs.get(String(uid));
    const found = data ? { result: true, data } : { result: false, msg: i18n(NO_DATA) };
    callback?.(found, uid);
    return found;
  };

  readonly findById = (actId: Id, callback?: Finding): CachedConfigs =>
    this.find(this.list.getActUidByActId(actId), callback);
}

/** The login held these requests back, so that their answers find the configurations here. */
function requestHeldBack(): void {
  if (!ActProtoDatas.length) return;
  kivra.Net.requestList(kivra.NewStore.getOpenProto(ActProtoDatas));
}
