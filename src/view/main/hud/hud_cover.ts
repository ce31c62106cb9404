import { HideChat } from '../../../global/views';

/** A screen behind the bottom tabs is open: it has a title bar where the upper half of the main screen was. */
export const isHudCovered = (): boolean => HideChat.some(name => kivra.ViewMgr.isUIShow(name));
