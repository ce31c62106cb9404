import { type Change, changeAt } from '../world/disk/unit';
import { part, placeIn } from '../world/roles';
import type { Player } from './player';
import { descriptorOf, type Incoming, proto } from './protocol';

/** A client has fewer requests under way when it loses its link. */
const KEPT = 16;

interface Answered {
  number: number;
  told: [id: number, body: string][];
}

/** What these tell comes on top of the state, which has it already when they come again. */
const ADDING = [
  proto.Alliance.MsgFrontLvUpRsp,
  proto.DailyPass.MsgDailyPassBuyCountRsp,
  proto.Flag.MsgFlagActiveRsp,
  proto.MainCity.MsgBuildLvUpRsp,
  proto.MainCity.MsgChangeMagicPosRsp,
  proto.MainCity.MsgPaintLvUpRsp,
  proto.TongQueTan.MsgTongGuideRsp,
].map(({ id }) => id);

/** The latest requests that changed something, with what was told for them. */
const answered = part<Answered[]>('answered', () => []);

/** Answers a request that was carried out before. False when it was not. */
export function answerAgain(player: Player, { number }: Incoming): boolean {
  const before = number && player.hasRole && answered(player.role).find(each => each.number === number);
  if (!before) return false;
  for (const [id, body] of before.told) player.sendAgain(id, Buffer.from(body, 'base64'));
  return true;
}

/** Keeps the answers of a request, together with all that it changed. */
export function keepAnswers(player: Player, { id, number }: Incoming): Change[] {
  if (!number || !player.hasRole) return [];
  const list = answered(player.role);
  const told = player.told.filter(each => isAwaited(id, each.id)).map(each => [each.id, textOf(each)] as const);
  list.push({ number, told: told as Answered['told'] });
  if (list.length > KEPT) list.shift();
  return [changeAt(placeIn(player.role, 'parts', 'answered'))];
}

/** After a lost link the client has asked for its whole state anew: only the reply itself and the gains are missing. */
const isAwaited = (request: number, id: number) =>
  id === descriptorOf(request)?.back || id === proto.Bag.MsgRewardUpdate.id;

/** What adds to the state, or to the bag, would do so twice: it comes empty. */
const textOf = ({ id, body }: Player['told'][number]) =>
  ADDING.includes(id) || descriptorOf(id)?.DataKey === 'bagInfo' ? '' : Buffer.from(body).toString('base64');
