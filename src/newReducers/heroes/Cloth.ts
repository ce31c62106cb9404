/*
 * Builds the reducers for Cloth with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Cloth = wornGear('Cloth');
