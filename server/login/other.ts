import project from '../../package.json';
import { allRulesOf } from '../world/calendar';
import type { Module } from './api';

export const Version = {
  getVersion: () => ({ result: true, client: project.version }),
} satisfies Module;

export const Log = {
  /** Usage records are taken and not kept. */
  Rec: () => ({}),
} satisfies Module;

export const Activity = {
  /** Rules and rewards of the activities that are asked for by their `uid`. */
  GetActivityInfo({ query: { uid: uids = '' } }) {
    const activities = uids.split(',').map(uid => [uid, allRulesOf(uid)] as const);
    return { data: Object.fromEntries(activities.filter(([, rules]) => rules.length)) };
  },
} satisfies Module;
