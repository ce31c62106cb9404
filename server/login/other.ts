import project from '../../package.json';
import type { Module } from './api';

export const Version = {
  getVersion: () => ({ result: true, client: project.version }),
} satisfies Module;

export const Log = {
  /** Usage records are taken and not kept. */
  Rec: () => ({}),
} satisfies Module;

export const Activity = {
  /** No activity of this world has a configuration yet. */
  GetActivityInfo: () => ({ data: {} }),
} satisfies Module;
