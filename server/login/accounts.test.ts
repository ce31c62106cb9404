/*
 * Checks that `Accounts`, made with `false`, does not admit an unknown name, and that an account
 * opened with a password outlives a restart.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { Disk } from '../world/disk';
import { Accounts } from './accounts';

test('in a world open to others only a password opens an account', async () => {
  const dir = mkdtempSync(join(tmpdir(), 'accounts-'));
  onTestFinished(() => rmSync(dir, { recursive: true }));
  const disk = new Disk(dir);
  const accounts = new Accounts(disk, false);
  expect(accounts.admits('zhaoyun')).toBe(false);
  const id = await accounts.signIn('zhaoyun', 'changshan');
  expect(accounts.admits(id!)).toBe(true);

  // A second `Disk` on the same folder has only what was stored: the same id shows that the
  // account was found again, and a wrong password yields no id.
  disk.close();
  const restarted = new Accounts(new Disk(dir), false);
  expect(await restarted.signIn('zhaoyun', 'changshan')).toBe(id);
  expect(await restarted.signIn('zhaoyun', 'changban')).toBeUndefined();
});
