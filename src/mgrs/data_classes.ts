import type * as msg from '../../content/made/messages';
import type { Attributes, RatedAttributes } from '../../content/tables/rows/forms';

type RoleData = msg.Role.MsgRoleDataRsp;

/** Today's opening of a daily event, in server seconds. */
export interface OpenWindow {
  timeS: number;
  timeE: number;
  /** Now is between them, ends included. */
  inside: boolean;
}

export interface AttributeValue {
  type: number;
  value: number;
}

/** Gear of any kind, with the steps it was raised by. */
export interface GearRecord {
  id: number;
  lv?: number;
  rank?: number;
  star?: number;
  refine?: number;
  streng?: number;
  pour?: number;
  lithosList?: { type: number; level: number }[];
}

/** A legion that takes members. */
export interface LegionEntry {
  lv: number;
  num: number;
  rule?: { value: number };
  /** Joins without approval. */
  auto?: boolean;
  /** Already applied. */
  isreq?: boolean;
}

/** What the data classes answer; `DataMgr` makes each when it is first asked for. */
export interface DataClasses {
  Role: {
    getRoleData(): RoleData;
    getButtonOpenOrClose(btnId: number, skipActivity?: boolean): boolean;
    getButtonOpenLevel(btnId: number): number | false;
    getAliData(id: number): LegionEntry | undefined;
    isCanGetAwardTask(id: number): boolean;
    isTaskFinish(id: number): boolean;
  };
  Active: {
    updateAct(): void;
    isActivityShow(id: number): boolean;
    isActivityOpen(id: number): boolean;
    getLimitActOpen(id: number): OpenWindow | undefined;
  };
  MainBtn: {
    initData(): void;
    updateBtnOpen(): void;
  };
  Bag: {
    initData(): void;
    getItemCount(id: number): number;
    getBagItemAtItemId(id: number, index?: number): { uid: number; id: number; count: number } | null;
    getItemType(id: number): string | undefined;
  };
  Card: {
    getMyHeroCardData(): { level: number };
    getNowAndNextErnamentsData(gear: GearRecord, kind: number): { nowData: RatedAttributes };
    getEquipAllAttr(gear: GearRecord): AttributeValue[];
    getAttrWepon(gear: GearRecord, kind: number): Attributes;
    getErnamentScore(gear: GearRecord, kind: number): number;
    getSkilBagData(gear: GearRecord, kind: number): number;
  };
}
