/**
 * Offers the stage of units as a sheet, adding only the title.
 */
export const title = '武将与特效';

export { default } from './kit_units_unit.prefab';
