/*
 * Builds the reducers for Weapon with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Weapon = wornGear('Weapon');
