export const searchsage = [{ consume: [200_000, 300_000, 400_000, 600_000] }];
