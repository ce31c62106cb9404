import type { LoginAnswer } from './platform_login';
import type { RoleReport } from './reports';
import type { Verdict } from './text_check';

/** What a publishing platform's page may define for its games. */
interface HostPage {
  /** Gets the calls by which the page answers. */
  init?: (callbacks: object) => void;
  login?: (done: (answer: LoginAnswer | string) => void) => void;
  logout?: () => void;
  getPLANTFORM?: () => string;
  getPlatformData?: () => string[];
  /** Shows a step of the tutorial. */
  testguidestep?: (step: number) => void;
  wxResumeAudio?: () => void;
  wxReportPerformance?: (moment: number, time: number, extra?: unknown) => void;
  /** Takes the money; tells whether it was paid. */
  pay?: (record: RoleReport, done: (answer: { result?: unknown }) => void) => void;
  /** Shows an advertisement to its end. */
  playAdVideo?: (done: () => void) => void;
  requestShareMenu?: () => void;
  requestShortcut?: () => void;
  requestAttention?: () => void;
  report?: (record: RoleReport, done: () => void) => void;
  /** What the player has on the platform. */
  VornSdk?: { checkStartCoin?: (answers: { succ(balance: { count: number }): void; fail(): void }) => void };
  checkBlockWord?: (text: string, type: number, done: (verdict: Verdict) => void) => void;
}

export function hostPage(): HostPage {
  return globalThis as HostPage;
}
