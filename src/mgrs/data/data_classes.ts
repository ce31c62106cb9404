import type { active_data } from './active_data';
import type { bag_data } from './bag_data';
import type { battle_data } from './battle_data';
import type { card_data } from './card_data';
import type { chat_data } from './chat_data';
import type { copy_data } from './copy_data';
import type { main_btn_data } from './main_btn_data';
import type { mechanism_data } from './mechanism_data';
import type { role_data } from './role_data';
import type { skill_data } from './skill_data';
import type { task_data } from './task_data';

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
  Copy: copy_data;
  Battle: battle_data;
  Mechanism: mechanism_data;
  Skill: skill_data;
  Task: task_data;
}
