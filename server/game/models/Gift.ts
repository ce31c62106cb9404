/*
 * Exchanges a gift code for the items of its reward row and notes the code in the role's own list,
 * so another role can still use it.
 */
import { part } from '../../world/roles';
import codes from '../giftcodes.json';
import { give, rewardsOf } from '../parts/gains';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import type { Handlers } from '.';

/** The `reward` row of each code. */
const rewards: Record<string, number> = codes;
const usedCodes = part<string[]>('giftCodes', () => []);

export const Gift: Handlers<'Gift'> = {
  /** Each role can use a code once. */
  MsgCDKReq(player, { key = '' }) {
    // Spaces and case do not matter: ' ab c1' becomes 'ABC1', the form in which codes are looked
    // up and remembered.
    const code = key.replace(/\s/g, '').toUpperCase();
    const used = usedCodes(player.role);
    if (!Object.hasOwn(rewards, code)) throw new Refusal(ErrorId.WrongGiftCode);
    if (used.includes(code)) throw new Refusal(ErrorId.GiftCodeUsed);
    const list = rewardsOf(rewards[code]);
    give(player, list);
    // Noted after give, so a give that throws leaves the code unused.
    used.push(code);
    player.send(proto.Gift.MsgCDKRsp, {});
    player.send(proto.Bag.MsgRewardUpdate, { type: 0, list });
  },
};
