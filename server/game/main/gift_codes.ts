import { part } from '../../world/roles';
import { answer } from '../answers';
import { rewardsOf, showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import codes from './giftcodes.json';

/** The `reward` row of each code. */
const rewards: Record<string, number> = codes;
const usedCodes = part<string[]>('giftCodes', () => []);

/** Each role can use a code once. */
answer(proto.Gift.MsgCDKReq, (player, { key = '' }) => {
  const code = key.replace(/\s/g, '').toUpperCase();
  const used = usedCodes(player.role);
  if (!Object.hasOwn(rewards, code)) throw new Refusal(ErrorId.WrongGiftCode);
  if (used.includes(code)) throw new Refusal(ErrorId.GiftCodeUsed);
  const list = rewardsOf(rewards[code]);
  trade(player, { give: list });
  used.push(code);
  player.send(proto.Gift.MsgCDKRsp, {});
  showGains(player, list);
});
