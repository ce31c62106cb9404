/** What a row of a festival is tinted with when it is done with, and how far its contents fade. */
export const DONE_WITH = '#c9bda0';
export const FADED = 153;
