import type { Action } from '../../../content/tables/forms';
import { Config } from '../../tables/config';

type Method = (this: unknown, ...given: unknown[]) => unknown;

/** A call that a table refers to, found on an open view or among the helpers. */
interface Call {
  owner: unknown;
  method: Method;
  given: readonly unknown[];
  isNegated: boolean;
}

const asList = (value: unknown): readonly unknown[] =>
  value === undefined ? [] : Array.isArray(value) ? value : [value];

/** Who runs the action: the component of a node, or the helpers. */
function ownerOf(path: string | undefined, script: string): object | null | undefined {
  if (!path) return kivra.CodeBase;
  return kivra.ViewMgr._getNodes(path.split('/'))?.at(-1)?.getComponent(script);
}

function find(reference: Action): Call | undefined {
  const text = String(reference);
  const isNegated = text.includes('~');
  const [key, ...words] = (isNegated ? text.slice(1) : text).split('|');
  const row = Config('guideaction')?.[key];
  const owner = row && ownerOf(row.node, row.script ?? '');
  const method = owner && (owner as Record<string, unknown>)[row.action ?? ''];
  if (typeof method !== 'function') return undefined;
  return { owner, method: method as Method, given: words.length ? words : asList(row?.actionParam), isNegated };
}

/** Runs an action, and gives what it answers; nothing where it cannot be found now. */
export function callAction(reference: Action): unknown {
  const call = find(reference);
  return call?.method.apply(call.owner, [...call.given]);
}

/** Whether an answer means yes or no; none at all means neither. */
const means = (answer: unknown, expected: boolean) =>
  answer !== undefined && answer !== null && Number(answer) === Number(expected);

/**
 * Runs all actions of a list. With true expected all of them have to hold, with false any of them is enough; one that
 * cannot be found counts as false either way.
 */
export function callActions(references: readonly Action[] | undefined, expected = true): boolean {
  let outcome: unknown = expected;
  for (const reference of references ?? []) {
    const call = find(reference);
    if (!call) {
      outcome = false;
      continue;
    }
    const answer = call.method.apply(call.owner, [...call.given]);
    const told = call.isNegated ? !answer : answer;
    if (!means(told, expected)) outcome = told;
  }
  return !!outcome;
}
