/*
 * Marks a war as running with each info message, which replaces the old slice whole, and as over
 * when it ends.
 */
import type { Slices } from '../../../content/made/messages';
import type { Reducers } from '../../newReducer';
import { change } from '../shared/slices';

export const AllianceWar: Reducers<'AllianceWar'> = {
  AlliWarInfoUpdate: (_war, message) => ({ ...message, Inwar: true }),
  MsgAlliWarEndRsp: (war: Slices['WarInfo'], _message) => change(war, { Inwar: false }),
};
