import { CountMgr } from '../core/countman';
import { openFirstSheets } from '../core/pictures/sheets';
import type { Done } from '../core/res';
import type { Node } from '../engine';
import { res_mgr } from '../mgrs/res_mgr';
import { prepareLandscape } from '../view/start/login/login_pictures';
import type { Kivra } from './kivra';

/** Loads the start scene; its root component makes the other managers. */
export function loadStartScene(callback: Done<Node>): void {
  const counts = new CountMgr();
  globalThis.kivra = { CountMgr: counts, ResMgr: new res_mgr(counts) } as Kivra;
  openFirstSheets();
  prepareLandscape();
  kivra.ResMgr.loadPref('game', callback);
  // the first window, whichever it is, is made of the same pieces
  kivra.ResMgr.fetchPref('login_agreement_sys');
}
