/*
 * Sample rows: the first chat line names city 21 and becomes clickable, the second has city 0 and
 * stays plain.
 */
import { chatLine, ownRole, type Samples } from '../../dev/kit/sample';

const lines = ['襄阳将破，速来助战！', '黄巾快来了，先回防'];

export const samples: Samples = {
  fight_chat_unit: {
    messages: ownRole,
    rows: lines.map((text, place) => ({ channel: 7, msg: { ...chatLine(text), cityId: place ? 0 : 21 } })) as never,
  },
  fight_litpeomove_unit: { rows: [9001, 9002], made: (figure, place) => figure.setData(9001 + place) },
};
