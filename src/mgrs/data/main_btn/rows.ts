import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { Config } from '../../../tables/config';
import { isShown } from './rules';

export type Buttons = Record<string, ButtonsortRow>;

const byId = (rows: ButtonsortRow[]): Buttons => Object.fromEntries(rows.map(row => [row.id, row]));

/** The table of buttons, sorted once for all who ask for some of them. */
export function sortedButtons() {
  const rows = Object.values(Config('buttonsort') ?? {});
  const shown = rows.filter(isShown);
  const places = new Set(shown.map(({ posType }) => posType));
  const membersOf = ({ id, viewpos }: ButtonsortRow) => rows.filter(row => row.posType === viewpos && row.id !== id);
  return {
    /** Those that this client shows, by their place on the screen. */
    placed: new Map([...places].map(place => [place, byId(shown.filter(({ posType }) => posType === place))])),
    ofActivities: byId(shown.filter(({ activityId }) => activityId?.length)),
    /** Of group buttons, also those that are not shown on this client. */
    members: new Map(rows.filter(({ viewpos }) => viewpos).map(group => [group.id, membersOf(group)])),
  };
}
