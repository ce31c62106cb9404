import { BUTTON, VIEW } from '../../../content/names';
import { TASKS } from '../../../content/rules/nobility';
import { functions } from '../../functions';

/** Where a task leads that is no function's own. */
const ELSEWHERE: Record<number, number> = { [BUTTON.signIn]: VIEW.welfare };

export const generalorder = TASKS.map(({ title, text, deed, button }) => ({
  title,
  text,
  view: button ? (ELSEWHERE[button] ?? functions[button].type) : deed && VIEW.friends,
}));
