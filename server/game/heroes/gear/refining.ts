import type { Common, Descriptor, Sent } from '../../../../content/made/messages';
import { CURRENCY, SETTING } from '../../../../content/names';
import { type LineChoice, lineChoices, refiningOf } from '../../../../content/rules/refining';
import { oneOf } from '../../../world/random';
import { numbersIn, table } from '../../../world/tables';
import { answer } from '../../answers';
import { readRewards } from '../../goods/gains';
import { gear } from '../../goods/gear';
import { trade } from '../../goods/trade';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { ErrorId, Refusal } from '../../refusal';
import { tellPieces } from './worn_gear';

interface Roll {
  uid: number;
  /** Numbers of the locked lines. */
  list?: number[];
}

interface Requests {
  /** The function that has to be open. */
  button: number;
  roll: Descriptor<Roll>;
  keep: Descriptor<{ uid: number }>;
}

/** Lets luck change the lines of worn pieces. New ones wait beside the old ones until they are kept or rolled anew. */
export function refining(family: 'soulBag' | 'arrangeBag', { button, roll, keep }: Requests): void {
  const worn = ({ role }: Player, uid?: number): Common.Item => {
    const piece = gear(role)[family].find(each => each.uid === uid && each.cardPos);
    if (!piece) throw new Refusal(ErrorId.Missing);
    return piece;
  };

  const rollLines = (player: Player, { uid, list = [] }: Sent<Roll>) => {
    const piece = worn(player, uid);
    const { attr_count: count = 0, refinecost } = refiningOf(table, piece.id);
    const { randomAttr: kept = [] } = piece;
    const lines = Array.from({ length: count }, (_, place) => place + 1);
    const locked = lines.filter(line => list.includes(line));
    // a line that is not there can't be locked, and one has to be free
    const isPossible = locked.length === list.length && locked.every(line => kept[line - 1]);
    if (!refinecost || !isPossible || locked.length === count) throw new Refusal();
    const gold = { id: CURRENCY.gold, count: locked.length * numbersIn(SETTING.lockPrice)[0] };
    trade(player, { take: [...readRewards(refinecost), gold] });

    const { random } = player.realm;
    const choices = lineChoices(table, piece.id);
    piece.cacheAttr = lines.map(line => (locked.includes(line) ? kept[line - 1] : newLine(choices, random)));
    piece.clCount++;
    tellPieces(player, family, [piece]);
  };

  const keepLines = (player: Player, { uid }: Sent<{ uid: number }>) => {
    const piece = worn(player, uid);
    if (!piece.cacheAttr?.length) throw new Refusal();
    piece.randomAttr = piece.cacheAttr;
    piece.cacheAttr = [];
    tellPieces(player, family, [piece]);
  };

  answer(roll, whileOpen(button, rollLines));
  answer(keep, whileOpen(button, keepLines));
}

function newLine(choices: readonly LineChoice[], random: () => number): Common.RandAttr {
  const { id, type: [type, percent] = [0, 0], range: [lowest] = [0], max = 0 } = oneOf(choices, random);
  return { id, type, percent, value: lowest + Math.floor(random() * (max - lowest + 1)) };
}
