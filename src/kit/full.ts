/** As large as its parent: spread it into a node. */
export const full = { left: 0, right: 0, top: 0, bottom: 0 };
