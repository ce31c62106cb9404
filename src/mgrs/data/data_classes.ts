import type { active_data } from './active_data';
import type { bag_data } from './bag_data';
import type { card_data } from './card_data';
import type { chat_data } from './chat_data';
import type { main_btn_data } from './main_btn_data';
import type { role_data } from './role_data';

/** Today's opening of a daily event, in server seconds. */
export interface OpenWindow {
  timeS: number;
  timeE: number;
  /** Now is between them, ends included. */
  inside: boolean;
}

/** What answers questions about the role; `DataMgr` makes each when it is first asked for. */
export interface DataClasses {
  Role: role_data;
  Active: active_data;
  MainBtn: main_btn_data;
  Bag: bag_data;
  Card: card_data;
  Chat: chat_data;
}
