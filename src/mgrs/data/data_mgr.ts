/*
 * Makes and keeps one instance of each data class for the signed-in role. The first request for a
 * name builds and stores it, and later requests get the same one until all are dropped together.
 */
import { active_data } from './active_data';
import { bag_data } from './bag_data';
import { battle_data } from './battle_data';
import { card_data } from './card_data';
import { chat_data } from './chat_data';
import { copy_data } from './copy_data';
import type { DataClass } from './data_class';
import type { DataClasses } from './data_classes';
import { main_btn_data } from './main_btn_data';
import { mechanism_data } from './mechanism_data';
import { role_data } from './role_data';
import { skill_data } from './skill_data';
import { task_data } from './task_data';

const classes = {
  Active: active_data,
  Bag: bag_data,
  Battle: battle_data,
  Card: card_data,
  Chat: chat_data,
  Copy: copy_data,
  MainBtn: main_btn_data,
  Mechanism: mechanism_data,
  Role: role_data,
  Skill: skill_data,
  Task: task_data,
} as unknown as Record<string, (new () => DataClass) | undefined>;

/** The data classes of the role that is signed in, each made when it is first asked for. */
export class data_mgr {
  private readonly instances = new Map<string, DataClass>();

  /** Nothing for a name that is no data class. */
  getDataInst<K extends keyof DataClasses>(name: K): DataClasses[K];
  getDataInst(name: string): unknown {
    const known = this.instances.get(name);
    // The key must be the table's own, so that an inherited name such as toString gives undefined
    // instead of being called as a constructor.
    if (known || !Object.hasOwn(classes, name)) return known;
    const instance = new classes[name]!();
    this.instances.set(name, instance);
    // Comes after storing, since created() may ask for a class that asks back for this one, which
    // would otherwise build a second instance.
    instance.created();
    return instance;
  }

  clear(): void {
    for (const instance of this.instances.values()) instance.dropped();
    this.instances.clear();
  }
}
