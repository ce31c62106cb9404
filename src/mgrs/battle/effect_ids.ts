// Rows of `action` that go with any blow.

/** Where somebody falls. */
export const FALL = 118;
/** Where somebody sets off. */
export const DUST = 135;
/** The ground under a heavy blow. */
export const SHOCK = 136;
/** The strength that a great skill gathers. */
export const GATHERING = 137;

export const usualEffects = [FALL, DUST, SHOCK, GATHERING];
