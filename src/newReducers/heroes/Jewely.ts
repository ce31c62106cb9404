/*
 * Builds the reducers for Jewely with the shared wornGear factory.
 */
import { wornGear } from '../shared/worn_gear';

export const Jewely = wornGear('Jewely');
