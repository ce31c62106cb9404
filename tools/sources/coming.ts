/**
 * What only functions that are still to come will give, by the names of their buttons: things that somebody asks for,
 * by their ids. Whoever builds such a function strikes it out here.
 */
export const COMING: Record<string, readonly number[]> = {};
