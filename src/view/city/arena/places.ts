/** Where the player stood when the latest fight began; 0 without a place. */
let before = 0;

const ownPlace = () => kivra.NewStore.getData('RaceInfo').rank ?? 0;

export function notePlace(): void {
  before = ownPlace();
}

/** What the latest fight has changed about that. */
export function climbed(): { from: number; to: number } | undefined {
  const to = ownPlace();
  return before && to < before ? { from: before, to } : undefined;
}
