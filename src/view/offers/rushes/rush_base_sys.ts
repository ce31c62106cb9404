/*
 * Carries what the pages of a rush share: the activity's id, its countdown, its rules and its
 * entry in `RUSHES`. `initData` has to run before `initWidget`, which already counts to the end of
 * `actId`. A page that overrides `initWidget` must call this one too, or its countdown is not
 * started.
 */
import type { RuleReader } from '../../../../content/rules/rule';
import { i18n } from '../../../helpers/i18n';
import type { countdown } from '../../../kit/controls/countdown';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import { RUSHES } from './rushes';

const RULES = 1002249;

/** A page of a rush. */
export abstract class rush_base_sys extends view_base {
  time!: countdown;
  actId = 0;

  override initData({ actId }: { actId: number }): void {
    this.actId = actId;
  }

  override initWidget(): void {
    this.time.countToEndOf(this.actId);
  }

  protected get active() {
    return kivra.DataMgr.getDataInst('Active');
  }

  protected get rush() {
    return RUSHES[this.actId];
  }

  protected rulesOf<Named extends object>(kind: RuleReader<Named>) {
    return rulesOf(this.actId, kind);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(RULES));
  }
}
