/** Floors of each tower of the strongest (最强武将). Above them is the seat. */
export const TOP_FLOOR = 10;
export const SEAT = TOP_FLOOR + 1;
