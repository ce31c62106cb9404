/*
 * Builds the reducers for Mount with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Mount = wornGear('Mount');
