/*
 * Builds the reducers for Equip with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Equip = wornGear('Equip');
