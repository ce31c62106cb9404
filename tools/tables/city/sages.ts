export const searchsage = [{ consume: [100_000, 150_000, 200_000, 300_000] }];
