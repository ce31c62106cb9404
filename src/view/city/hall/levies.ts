/** The badge that calls while one is free. */
export const LEVY = 20019;
