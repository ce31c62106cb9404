/** As large as its parent: spread it into a node. */
export const full = { left: 0, right: 0, top: 0, bottom: 0 };

/** As large as what a golden frame shows: for a picture below a `frame-scene` that is `full`. */
export const inFrame = { left: 4, right: 4, top: 4, bottom: 4 };
