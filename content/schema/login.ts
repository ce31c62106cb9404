// What the login server answers. It may say more, which nobody here reads.

/** Proof of who plays, for the game server. */
export interface AuthInfo {
  /** Absent on a remembered account. */
  token?: string;
  /** Seconds since 1970. */
  expireTime: number;
  account: string;
}

export interface ServerEntry {
  id: number;
  /** The number that players know it by. */
  servid: number;
  name: string;
  /** Where its game server listens, without a scheme. */
  url: string;
  /** Above 0 the time it opens, -1 and -2 busy, -3 new, -4 under maintenance. */
  state: number;
}

/** A role that the account has, on one of the servers. */
export interface RoleEntry {
  /** The `id` of the server. */
  serverid: number;
  roleid: number;
  lastlogin: number;
  lastlogout: number;
}

export interface ServerList {
  result?: unknown;
  /** 1: the account may enter closed servers. */
  white?: number;
  serverlist?: ServerEntry[];
  accounlist?: RoleEntry[];
}

export interface NoticeEntry {
  id: number;
  /** 4 is an article on strategy, anything else a notice for the login screen. */
  type: number;
  title: string;
}

interface NoticeText {
  notice?: string;
}

export type NoticeReply = NoticeText | NoticeText[];

export interface RealNameReply {
  result?: unknown;
  /** Why it was refused. */
  msg?: string;
  data?: RealNameData;
}

/** The lowest class of age without limits. */
export const ADULT = 4;

export interface RealNameData {
  /** Class of age: 0 unknown, from 1 on minors, then adults. */
  old: number;
  /** The account to play with. */
  accid: string;
  once_recharge: number;
  month_recharge: number;
  /** Paid this month. */
  recharge: number;
  /** Seconds. */
  remain_playtime: number;
  allow_playtime: number;
  /** Hours of the day. */
  start_playtime: number;
  end_playtime: number;
}
