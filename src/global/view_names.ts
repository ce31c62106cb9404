import type { Component, Node } from '../engine';
import type { ViewScripts } from '../made/views';

/** Every view, unit and entity that there is. */
export type ViewName = keyof ViewScripts;

/** The name of a view, where it is written in the code. One that comes from tables or data is any text. */
export type Named<Name extends string> = string extends Name ? Name : Name extends ViewName ? Name : ViewName;

export type ScriptOf<Name extends string> = Name extends ViewName ? ViewScripts[Name] : Component;

/** What a view is opened with: the parameter of its script's `initData`. Views that have none of their own take none. */
export type DataOf<Name extends string> = Name extends ViewName
  ? ViewScripts[Name] extends { initData(...data: infer Data): void }
    ? unknown extends Data[0]
      ? undefined
      : Data[0]
    : undefined
  : unknown;

/** The name of a view that can also open without data. */
export type Plain<Name extends string> = undefined extends DataOf<Name> ? Named<Name> : never;

/** Gets the script and the root node of a view that is there. */
export type Opened<Name extends string> = ((view: ScriptOf<Name>, node: Node) => void) | null;
