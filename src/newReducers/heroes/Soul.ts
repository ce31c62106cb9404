/*
 * Builds the reducers for Soul with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Soul = wornGear('Soul');
