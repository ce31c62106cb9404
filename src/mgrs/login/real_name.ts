import { HOUR } from '../../../content/rules/time';
import { ADULT, type RealNameData, type RealNameReply } from '../../../content/schema/login';
import { getServTime } from '../../helpers/time';
import { addressOf, platform } from './address';

const HERE = /^http:\/\/(localhost|127\.[\d.]+|\[::1\])([:/]|$)/;

export interface RealNameForm {
  account: string;
  password: string;
  name?: string;
  cardid?: string;
  /** Tells whether the login may go on with this answer. */
  callfunc: (reply: RealNameReply) => unknown;
}

/** The login server takes these secrets in the address: it must be written to no log, and is encrypted on its way. */
export function realNameAddress({ account, password, name, cardid }: RealNameForm): string {
  const server = HERE.test(HOST) ? HOST : HOST.replace(/^http:/, 'https:');
  const keys = {
    plat: platform(),
    account,
    password,
    name: name || undefined,
    id_card: cardid || undefined,
    v: getServTime(),
  };
  return addressOf('Notice', 'getValidationInfo', keys, server);
}

/** What a minor is held to; null for everybody else. */
export function playLimit(data: RealNameData): typeof GameLimit {
  if (data.old >= ADULT) return null;
  return {
    RealName: data.old > 0,
    OncePay: data.once_recharge,
    MonthPay: data.month_recharge,
    AllPay: data.recharge,
    GameTime: data.remain_playtime,
    TimeLength: data.allow_playtime / HOUR,
    Age: data.old,
    TimeLimit: { start: data.start_playtime * HOUR, ended: data.end_playtime * HOUR },
  };
}
