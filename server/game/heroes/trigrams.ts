/*
 * Lets heroes wear trigrams, roll new lines for them and raise them by a star. The first two are
 * set up by shared helpers on `arrangeBag`; the star has its own handler, which takes the price
 * before it changes the piece.
 */
import { BUTTON } from '../../../content/names';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards } from '../goods/gains';
import { gear } from '../goods/gear';
import { trade } from '../goods/trade';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { refining } from './gear/refining';
import { wearing } from './gear/wear';
import { tellPieces } from './gear/worn_gear';

const { Arrange } = proto;

wearing('arrangeBag', Arrange.MsgArrangeCardReq, {
  button: BUTTON.trigrams,
  slots: 4,
  // A trigram of type 3 goes into slot 3 and no other.
  fits: (_player, { id }, { slot }) => table('trigram')[id].type === slot,
});
refining('arrangeBag', {
  button: BUTTON.trigrams,
  roll: Arrange.MsgClearArrangeReq,
  keep: Arrange.MsgReplaceArrangeReq,
});

/** With a star a trigram becomes another one, and keeps its lines. */
answer(
  Arrange.MsgStrengArrangeStarReq,
  whileOpen(BUTTON.trigrams, (player, { uid }) => {
    const trigram = gear(player.role).arrangeBag.find(each => each.uid === uid && each.cardPos);
    const { starupid, starupcost } = table('trigram')[trigram?.id ?? 0] ?? {};
    // A row without a successor or a price ends the climb; an unknown or unworn piece is refused
    // alike.
    if (!trigram || !starupid || !starupcost) throw new Refusal(ErrorId.AtMost);
    trade(player, { take: readRewards(starupcost) });
    // Only the row changes, so uid, place and lines stay with the piece.
    trigram.id = starupid;
    tellPieces(player, 'arrangeBag', [trigram]);
  }),
);
