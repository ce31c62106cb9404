/*
 * Keeps each role's gallery, in which paintings appear as the campaign passes their stages, rise
 * in level for a price, and one may be chosen for show. `newPaintings` finds what is due and
 * `hang` adds it, both when the client asks and when the player is told in time. The levels and
 * the choice feed the role's strength, so whatever changes them here ends with `tellTeam`.
 */
import { BUTTON } from '../../../content/names';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { tellInTime } from '../arrival';
import { payFor } from '../goods/trade';
import { strengthen } from '../heroes/strength';
import { tellTeam } from '../heroes/team';
import { campaign } from '../main/progress';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { existing } from '../refusal';

const { MainCity } = proto;

interface Painting {
  id: number;
  lv: number;
  /** Hangs where everybody sees it: only one does. */
  use: boolean;
}

const gallery = part('gallery', () => ({ paintings: [] as Painting[] }));

const rowAt = rowsBy('paint', 'paintid', 'lv');
const rowOf = ({ id, lv }: Painting) => rowAt(id, lv);

strengthen(role =>
  gallery(role).paintings.flatMap(painting => {
    // A level without a row, or a row without attributes, adds nothing to the strength.
    const { baseattr = [], useattr = [] } = rowOf(painting) ?? {};
    // The chosen painting gives its `useattr` on top of the `baseattr` that each painting gives.
    return painting.use ? [...baseattr, ...useattr] : baseattr;
  }),
);

/**
 * Gives the kept object itself, not a copy, so callers change the gallery by changing it.
 */
function paintingOf(role: Role, id = 0): Painting {
  return existing(gallery(role).paintings.find(each => each.id === id));
}

// ---- each comes with a stage

function newPaintings(role: Role): number[] {
  // Looks without changing anything, so it can be asked repeatedly. A stage just passed counts: at
  // `passLv` 5 a painting with `passlv` 5 is due, one with 6 is not.
  const { paintings } = gallery(role);
  const { passLv } = campaign(role);
  return Object.values(table('passpaint'))
    .filter(({ paintid, passlv }) => passlv! <= passLv && !paintings.some(({ id }) => id === paintid))
    .map(({ paintid }) => paintid!);
}

/**
 * Calling it twice does no harm: the second time the paintings are there already, and the list of
 * new ones is empty.
 */
function hang(role: Role): number[] {
  const ids = newPaintings(role);
  gallery(role).paintings.push(...ids.map(id => ({ id, lv: 1, use: false })));
  return ids;
}

answer(MainCity.MsgCTongInfoReq, player => {
  hang(player.role);
  player.send(MainCity.MsgCTongInfoRsp, { paint: gallery(player.role).paintings });
});

tellInTime(
  // told as soon as there is one
  ({ role }) => (newPaintings(role).length ? Number.POSITIVE_INFINITY : 0),
  player => {
    for (const id of hang(player.role)) player.send(MainCity.MsgActivePaintRsp, { id });
    tellTeam(player);
  },
);

// ---- what is done with them

answer(
  MainCity.MsgPaintLvUpReq,
  whileOpen(BUTTON.gallery, (player, { id }) => {
    const painting = paintingOf(player.role, id);
    // The price stands in the row of the present level, so it has to be read and paid before `lv`
    // rises.
    payFor(player, rowOf(painting)?.consumes);
    painting.lv++;
    player.send(MainCity.MsgPaintLvUpRsp, { id: painting.id });
    tellTeam(player);
  }),
);

answer(
  MainCity.MsgSelectPaintReq,
  whileOpen(BUTTON.gallery, (player, { id }) => {
    const chosen = paintingOf(player.role, id);
    // Comparing with the chosen object sets one painting and clears the others in the same pass,
    // which keeps at most one in use.
    for (const painting of gallery(player.role).paintings) painting.use = painting === chosen;
    player.send(MainCity.MsgSelectPaintRsp, { id: chosen.id });
    tellTeam(player);
  }),
);
