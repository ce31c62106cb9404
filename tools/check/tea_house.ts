/*
 * Sets up the surroundings that the code of the READMEs is compiled against. Messages, slices and
 * the store exist as types or bare declarations, while the lists of names are real objects that
 * extend those of the content. `writeRecipes` reads the exports and imports from here each name
 * that no recipe declares itself, before it looks among the real modules; so `VIEW` in a recipe is
 * the one below.
 */
import type * as vitest from 'vitest';
import type { Descriptor, ProtoMap, Slices as RealSlices } from '../../content/made/messages';
import * as names from '../../content/names';
import type { Kivra } from '../../src/app/kivra';
import type { BaseComponent } from '../../src/core/component/base_component';
import type { Reducers as RealReducers } from '../../src/newReducer';

/** What the recipes in the READMEs take for granted: the messages, tables and names of a tea house. */

interface Tea {
  MsgDrinkReq: Descriptor<{ count: number }>;
  MsgDrinkRsp: Descriptor<{ drunk: number }>;
  MsgTeaInfoReq: Descriptor<object>;
  MsgBoilReq: Descriptor<object>;
  MsgMarchReq: Descriptor<{ city: number }>;
  MsgMarchRsp: Descriptor<{ city: number; expired: number }>;
  MsgTeaWarReq: Descriptor<object>;
  MsgTeaDuelReq: Descriptor<object>;
  MsgTeaRwdReq: Descriptor<{ pos: number }>;
  MsgTeaRwdRsp: Descriptor<{ awdStatus: number[] }>;
  MsgTeaPackRsp: Descriptor<{ list: { number: number; count: number; status: number }[] }>;
  MsgTeaDrawReq: Descriptor<{ times: number }>;
  MsgTeaDrawRsp: Descriptor<{
    rewardList: { id: number; count: number }[];
    awdStatus: { cond: number; status: number }[];
  }>;
}
interface TeaSlices {
  TeaInfo: { drunk: number };
  TeaWeek: { awdStatus?: number[] };
}

/**
 * Merges with the real interface: these keys are added to its own, for the whole program that
 * includes this module.
 */
declare module '../../content/made/messages' {
  interface Replies {
    MsgDrinkRsp: TeaSlices['TeaInfo'];
    MsgTeaInfoRsp: TeaSlices['TeaInfo'];
    MsgTeaRwdRsp: TeaSlices['TeaWeek'];
  }
}
declare module '../../src/made/views' {
  interface ViewScripts {
    city_tea_sys: BaseComponent;
    city_tea_unit: BaseComponent;
  }
}

export declare const proto: ProtoMap & { Tea: Tea };
export declare const Proto_MAP: typeof proto;
/**
 * The tea slices stand first in the intersection, so their `getData` is tried before any signature
 * that `Kivra` brings.
 */
export declare const kivra: { NewStore: { getData<Key extends keyof TeaSlices>(key: Key): TeaSlices[Key] } } & Kivra;
export type Slices = RealSlices & TeaSlices;
export type Reducers<Model extends 'Tea'> = RealReducers<Model, { Tea: Tea }>;

export { worth } from '../../content/rules/values';

/**
 * The added keys come after the spread and would win over a real name spelled the same. `as const`
 * keeps each number as its own literal type.
 */
export const VIEW = { ...names.VIEW, teaHouse: 39 } as const;
export const BUTTON = { ...names.BUTTON, teaHouse: 1, tea: 2, teaWeek: 3 } as const;
export const COUNTER = { ...names.COUNTER, tea: 1 } as const;
export const BATTLE = { ...names.BATTLE, brawl: 1 } as const;
export const ACTIVITY = { ...names.ACTIVITY, teaWeek: 1, teaRush: 2, teaDraw: 3 } as const;

export const [TEA, TEA_LOVERS] = [1, 2];
export const TEAS = [[TEA], [TEA]];
export declare function pourFor(server: object): void;

/**
 * Only the type is taken from vitest, so nothing of it is loaded here.
 */
export declare const test: typeof vitest.test;
export declare const expect: typeof vitest.expect;
