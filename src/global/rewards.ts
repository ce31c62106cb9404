/** States of a reward, or of what is sold: still to be earned or bought, to be claimed, taken. */
export const [WAITING, READY, TAKEN] = [0, 1, 2];
