import { readFile } from 'node:fs/promises';
import { allRulesOf } from '../world/calendar';
import type { Module } from './api';

const PAGE = 'dist/index.html';
const SCRIPT = /(?<=\/assets\/)index-[^"]+\.js/;

export const Version = {
  /** The script that the page begins with now: pages of an earlier build no longer find their parts. */
  async getVersion() {
    const page = await readFile(PAGE, 'utf8').catch(() => '');
    return { result: true, client: SCRIPT.exec(page)?.[0] };
  },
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
