import { NotSaved } from '../world/disk/disk';
import { type Change, carryOut } from '../world/disk/unit';
import { answerAgain, keepAnswers } from './answered';
import { handlerOf } from './answers';
import { newsSince, tell } from './arrival';
import { stayOnline } from './online';
import type { Player } from './player';
import { type Incoming, proto } from './protocol';
import { ErrorId, Refusal } from './refusal';

const BEFORE_LOGIN = ['Login.MsgLoginReq', 'System.MsgTickReq'];
const missing = new Set<string>();

/**
 * Has a request carried out whole, or tells the player why not. What it changed is safe before anybody hears of it;
 * one that fails leaves no trace.
 */
export function handle(player: Player, request: Incoming): void {
  const { diary } = player.game;
  diary.catchUp(player);
  player.told.length = 0;
  try {
    if (!answerAgain(player, request)) {
      const write = (changes: Change[]) => {
        if (changes.length) player.realm.disk.write([...changes, ...keepAnswers(player, request)]);
      };
      carryOut(() => answer(player, request), write);
    }
  } catch (error) {
    refuse(player, request, error);
  }
  // a test command may have moved the clock
  diary.catchUp();
  if (player.hasRole) tellNews(player, stayOnline(player));
}

/** What has changed with the time since a second. */
function tellNews(player: Player, since: number): void {
  try {
    const news = newsSince(since, player);
    if (!news.length) return;
    carryOut(
      () => tell(player, news),
      changes => player.realm.disk.write(changes),
    );
  } catch (error) {
    // the next login tells it; the link must not end for it
    if (!(error instanceof NotSaved)) console.error('News failed:', error);
  }
}

function answer(player: Player, { id, model, name, fields }: Incoming): void {
  const message = `${model}.${name}`;
  if (!player.account && !BEFORE_LOGIN.includes(message)) throw new Refusal(ErrorId.NotLoggedIn);
  const handler = handlerOf(id);
  if (!handler) {
    if (!missing.has(message)) console.warn(`${message} has no answer`);
    missing.add(message);
    throw new Refusal(ErrorId.Unavailable);
  }
  handler(player, fields);
}

function refuse(player: Player, { model, name }: Incoming, error: unknown): void {
  const isExpected = error instanceof Refusal || error instanceof NotSaved;
  if (!isExpected) console.error(`${model}.${name} failed:`, error);
  const { errorId, args } = error instanceof Refusal ? error : new Refusal(ErrorId.Unavailable);
  player.send(proto.System.MsgError, { errorId, args });
}
