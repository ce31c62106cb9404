/** Control and direction signs, fillers and others that nobody sees. Blanks are none of them. */
const HIDDEN = /[\p{Cc}\p{Cf}\p{Co}\p{Cs}\p{Default_Ignorable_Code_Point}\u2800]/gu;

/** What everybody sees of a text. */
export const visible = (text: string): string => text.replace(HIDDEN, '');

/**
 * What a player's name may consist of: letters, digits, Chinese and Japanese signs, Korean syllables. None may be blank
 * or hidden, change the one before it, or be the radical that looks like a sign: two names never look alike.
 */
export const PERMITTED_NAME =
  /^(?:(?![\p{C}\p{Z}\p{M}\p{Default_Ignorable_Code_Point}\u2800\u2e80-\u2fdf])[A-Za-z0-9\u0800-\u9fa5\uac00-\ud7ff])+$/u;
