/** Seeds of sixteen in the order in which they stand in a bracket: neighbours meet, then the winners of neighbours. */
export const BRACKET = [1, 16, 8, 9, 4, 13, 5, 12, 3, 14, 6, 11, 2, 15, 7, 10];
