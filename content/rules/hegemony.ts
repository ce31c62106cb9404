const MEDAL = 22;

/** What a battle of the hegemony brings, beside points. */
export const VICTORY = { id: MEDAL, count: 40 };
export const DEFEAT = { id: MEDAL, count: 20 };

/** Who stands here or higher may challenge those before. */
export const LAST_CHALLENGER = 20;
