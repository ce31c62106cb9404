import type { Page } from 'playwright-core';
import { afterAll, beforeAll, vi } from 'vitest';
import { engine, input } from '../src/engine';
import { sendCommand } from '../src/view/main/settings/gm_presets';
import { startClient, step, until } from './client';
import type { Stage } from './world';

const FINGER = 0;
/** Seconds of a frame: time passes no faster than the server answers. */
const FRAME = 1 / 30;

/** Code or a function for the page, as browsers take them. */
type Code = string | ((argument: unknown) => unknown);

const run = (code: Code, argument?: unknown) =>
  // biome-ignore lint/security/noGlobalEval: that is what a page does with it
  typeof code === 'string' ? globalThis.eval(code) : code(argument);

const mouse = {
  async click(x: number, y: number) {
    input.post('touch-start', FINGER, { x, y });
    step(FRAME);
    input.post('touch-end', FINGER, { x, y });
    step(FRAME);
  },
};

/**
 * The whole client without a screen, for whoever plays by texts and taps: what takes a browser minutes passes in
 * seconds. It knows what `tools/player.ts` asks of a page.
 */
const page = {
  mouse,
  evaluate: async (code: Code, argument?: unknown) => run(code, argument),
  waitForFunction: (code: Code, argument?: unknown) => until(() => run(code, argument), FRAME),
  waitForTimeout: (ms: number) => {
    const end = engine.time + ms / 1000;
    return until(() => engine.time >= end, FRAME);
  },
} as unknown as Page;

interface Client {
  page: Page;
  /** All that went wrong in it. */
  problems: string[];
  /** Sends a test command, for accounts that may use them. */
  command(gmcmd: string): Promise<void>;
}

/**
 * A client for the tests of one file, as `useBrowser` gives one with a screen. By test commands the account's role has
 * come far before it signs in: nothing is new to it then, and nothing interrupts.
 */
export function useClient(stage: Stage, account: string, past: readonly string[] = []): Client {
  const problems: string[] = [];
  beforeAll(async () => {
    if (past.length) {
      const role = await stage.startRole(account);
      for (const line of past) await role.command(line);
      role.leave();
      Object.assign(globalThis, { CloseAgreement: true });
    }
    vi.spyOn(console, 'error').mockImplementation((...words) => void problems.push(words.join(' ')));
    await startClient(stage.world, undefined, `/?uid=${encodeURIComponent(account)}`);
  });
  afterAll(() => void vi.restoreAllMocks());
  return { page, problems, command: async gmcmd => sendCommand(gmcmd) };
}
