/** Pixels that a landscape has for one unit of the screen where a phone asks for it. All other pictures have two. */
export const PHONE_SCALE = 1.25;
