/*
 * Takes stakes on how the tournament's finals will go and settles them once these are over. The
 * answers of each role are a piece of one file per server. A request adds to it after the hour,
 * repetition and the answer have been checked and the stake is taken; settling compares it with
 * the stored finals, writes letters and marks the piece so that it is not paid twice. The start of
 * the next tournament settles what is still open and then empties the file.
 */
import type { FightParty as Messages } from '../../../../content/made/messages';
import { BUTTON, HOURS } from '../../../../content/names';
import { isWithin } from '../../../../content/rules/bands';
import type { PartyguessRow } from '../../../../content/tables/war/trials.rows';
import { table } from '../../../world/tables';
import { isHour } from '../../../world/windows';
import { answer } from '../../answers';
import type { Server, Where } from '../../diary';
import { readRewards, rewardsOf } from '../../goods/gains';
import { post } from '../../goods/mail';
import { trade } from '../../goods/trade';
import { gives } from '../../goods/ways';
import { whileOpen } from '../../openings';
import type { Player } from '../../player';
import { proto } from '../../protocol';
import { ErrorId, existing, Refusal } from '../../refusal';
import { GROUP } from './finals';
import { eachDay, OVER, SEATS } from './program';
import { lookAtTournament } from './tournament';

gives(BUTTON.tournament, 'partyguess.winrwd');

const { FightParty } = proto;

/** `guesstype`: how long a final takes, or who wins it. */
const LENGTH = 1;
/** When questions can be answered, by their kinds. */
const HOURS_OF: Record<number, number> = { 1: HOURS.seats, 2: HOURS.draw };
const TITLE = '大会竞猜';
/** Row of `i18n`: a question was answered rightly. */
const RIGHT = 1002155;

/** Of one tournament, by the ids of roles. */
const fileOf = ({ serverId }: Where) => `guesses/${serverId}`;
const guesses = (server: Where, roleId: number) =>
  server.realm.disk.openPiece(fileOf(server), String(roleId), () => ({
    isSettled: false,
    list: [] as Messages.Guess[],
  }));

function tellGuesses(player: Player): void {
  // Looks the piece up instead of opening it with its default, so that a player who has guessed
  // nothing simply gets an empty list.
  const { list = [] } = player.realm.disk.pieces<ReturnType<typeof guesses>>(fileOf(player))[player.role.roleId] ?? {};
  player.send(FightParty.MsgCheckGuessRsp, { list: [...list] });
}

answer(FightParty.MsgCheckGuessReq, tellGuesses);

answer(
  FightParty.MsgPartyGuessReq,
  whileOpen(BUTTON.tournament, (player, { id = 0, pos = -1 }) => {
    const question = existing(table('partyguess')[id]);
    const { list } = guesses(player, player.role.roleId);
    if (!isHour(HOURS_OF[question.guesstype!], player.realm.clock)) throw new Refusal(ErrorId.Over);
    if (list.some(guess => guess.id === id)) throw new Refusal(ErrorId.UsedUp);
    if (!isAnswer(player, question, pos)) throw new Refusal();
    // The stake is taken before the answer is noted: if the trade is refused, no answer remains
    // that could win.
    trade(player, { take: readRewards(question.consumes!) });
    // A result of 0 stands for an open question as well as for a wrong answer; settling turns it
    // into 1 for a right one.
    list.push({ id, pos, result: 0 });
    tellGuesses(player);
  }),
);

function isAnswer(player: Player, { opion, group = 1 }: PartyguessRow, pos: number): boolean {
  // Has to cut `second` as `holdFinals` does: group 1 is the first GROUP places, group 2 the next
  // GROUP. Otherwise players could stake on somebody of another group.
  const finalists = lookAtTournament(player).second.slice(GROUP * (group - 1), GROUP * group);
  // With options, `pos` is an index into them, so the default of -1 is no answer. Without options
  // it has to be the id of a finalist in the group.
  return opion ? pos in opion : finalists.some(({ roleId }) => roleId === pos);
}

/** Whether an answer is right; undefined when that final was not fought. */
function isRight(server: Where, { guesstype, group = 1, opion = [] }: PartyguessRow, pos: number): boolean | undefined {
  // The best of a group comes first. His `hisData` has the battles of the last match he fought,
  // two or three of them; with no group or no battle there is nothing to judge.
  const [winner] = lookAtTournament(server).finals[group - 1] ?? [];
  const battles = winner?.hisData.length;
  if (!battles) return undefined;
  if (guesstype !== LENGTH) return winner.roleId === pos;
  return isWithin(battles, opion[pos]);
}

/** Pays right answers, and gives back what was staked on a final that nobody fought. */
function settle(server: Server): void {
  const { game, realm } = server;
  for (const name of Object.keys(realm.disk.pieces(fileOf(server)))) {
    const role = realm.roles.byId(Number(name));
    const own = guesses(server, Number(name));
    if (!role || own.isSettled) continue;
    // Marked before the letters go out, so that the settling at the next start passes over this
    // role.
    own.isSettled = true;
    for (const guess of own.list) {
      const question = table('partyguess')[guess.id];
      const right = isRight(server, question, guess.pos);
      guess.result = Number(!!right);
      // Three cases: true brings the prize, undefined the stake back, and false no letter. In the
      // list, the last two both show as 0.
      if (right !== false) post(game, role, { titleStr: TITLE, ...(right ? prize(question) : refund(question)) });
    }
    const player = game.playing(role.roleId);
    if (player) tellGuesses(player);
  }
}

const prize = ({ id, winrwd }: PartyguessRow) => ({ txtId: RIGHT, str: [String(id)], attach: rewardsOf(winrwd!) });

/**
 * Reads the same `consumes` that the request took, so what comes back equals the stake.
 */
const refund = ({ question, consumes }: PartyguessRow) => ({
  str: [`「${question}」一题因决赛未能举行而作罢，主公投入的竞猜券如数奉还。`],
  attach: readRewards(consumes!),
});

eachDay([OVER], settle);

/** A new tournament asks anew. */
eachDay([SEATS], server => {
  // Comes before the dropping: answers left open, as after a long absence, would otherwise vanish
  // together with their stakes.
  settle(server);
  const { disk } = server.realm;
  for (const name of Object.keys(disk.pieces(fileOf(server)))) disk.dropPiece(fileOf(server), name);
});
