/** What a player's name may consist of: letters, digits, Chinese and Japanese signs, Korean syllables. */
export const PERMITTED_NAME = /^[A-Za-z0-9\u0800-\u9fa5\uac00-\ud7ff]+$/;
