/** How long things last, in seconds. */
export const [MINUTE, HOUR, DAY, WEEK] = [60, 3600, 86_400, 604_800];
/** Milliseconds of a second: the machine's clocks count them. */
export const SECOND = 1000;
