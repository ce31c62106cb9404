/*
 * Builds the reducers for Arrange with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Arrange = wornGear('Arrange');
