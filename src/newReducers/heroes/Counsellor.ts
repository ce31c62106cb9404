/*
 * Builds the reducers for Counsellor with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Counsellor = wornGear('Counsellor');
