/** Length of a role's name in characters. The error table may raise the maximum. */
export const RoleNameLength = { MIN: 2, MAX: 7 };

export const PartnerNameLength = { MIN: 2, MAX: 3 } as const;

/** Edge of a map cell in pixels. */
export const KIVRA_GRID = 25;

/** What all screens are laid out for, in units. */
export const DESIGN = { width: 720, height: 1280 };

/** How many times as high as the canvas the window is, as far as a screen can use it. */
export const stretch = (most: number): number => Math.min(most, Math.max(1, WinSize.height / DESIGN.height));
