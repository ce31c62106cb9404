/*
 * Feeds playerText markup that is allowed, broken or foreign and compares the whole text that
 * comes out.
 */
import { expect, it } from 'vitest';
import { playerText } from './player_text';

const INVITATION = "<on click='shareBanquet'>";
const SWITCH = "<on click='didReturnGame'>";

it.each([
  ['<color=#39db00>甲</color>乙 <3', '<color=#39db00>甲</color>乙 &lt;3'],
  ['<outline width=2 color=192041><color = red>甲', '<outline width=2 color=192041><color = red>甲</color></outline>'],
  ['甲\u200b\n\u202e乙', '甲 乙'],
  ['甲</color></outline>', '甲&lt;/color>&lt;/outline>'],
  ['<outline width=900 color=0>甲', '&lt;outline width=900 color=0>甲'],
  ['<size=99><img src=coin>\n<color="', '&lt;size=99>&lt;img src=coin> &lt;color="'],
  [`${INVITATION}来</on>`, "&lt;on click='shareBanquet'>来&lt;/on>"],
])('reads %j', (text, safe) => {
  expect(playerText(text)).toBe(safe);
  // The result goes in again: tags closed by the first run must pair up, and escaped ones must
  // stay as they are.
  expect(playerText(safe)).toBe(safe);
});

it('knows no link but the invitation', () => {
  // Being allowed to invite opens up one link, not links in general.
  expect(playerText(`${SWITCH}${INVITATION}来`, true)).toBe(`&lt;${SWITCH.slice(1)}${INVITATION}来</on>`);
});
