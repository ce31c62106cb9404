/*
 * Lists articles with their like counts, takes likes, and pays gold for previews. articleOf finds
 * or creates the role's own record of an article, and the agree and reward marks in it stop
 * repeats. Likes by players are kept apart from that, in one list per server on the realm's disk.
 * countOf adds them to an invented share of the server's people, so the number shown is the sum of
 * both.
 */
import type { Strategy as Messages } from '../../../content/made/messages';
import { CURRENCY } from '../../../content/names';
import { dice } from '../../world/random';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(null, CURRENCY.gold);

const { Strategy } = proto;

/** Articles of this type are worth a reward, once each. */
const PREVIEW = 3;
const REWARD = [{ id: CURRENCY.gold, count: 20 }];
/** The share of a server's people that likes an article is between these. */
const LIKED = [0.2, 0.8];

/** What a role thinks of articles. */
const read = part<{ list: Messages.Article[] }>('articles', () => ({ list: [] }));

/**
 * Returns the stored record itself, so callers change the role's data by writing to it. An id
 * without a row in the table is refused before anything is stored.
 */
function articleOf(player: Player, id = 0) {
  const row = table('strategy')[id];
  if (!row) throw new Refusal(ErrorId.Missing);
  const { type, version = 0 } = row;
  const { list } = read(player.role);
  // The version must match too: when an article gets a new version, the role starts a fresh record
  // and can like it or be rewarded again.
  let record = list.find(each => each.id === id && each.version === version);
  if (!record) {
    record = { id, version, agree: 0, reward: 0 };
    list.push(record);
  }
  return { record, type };
}

/** What those who play like, by server. */
const likes = ({ realm, serverId }: Player) =>
  realm.disk.open<{ list: Messages.ArticleCount[] }>(`articles/${serverId}`, () => ({ list: [] })).list;

const peopleOf = ({ realm, serverId }: Player) => realm.people.on(serverId).length;

/** Who was made up has an opinion as well. */
function countOf(player: Player, id: number, version: number, people = peopleOf(player)): number {
  const [least, most] = LIKED;
  // A draw of 0.5 gives 0.2 + 0.6 * 0.5 = 0.5. With 101 people and 3 likes by players the count is
  // floor(50.5) + 3 = 53.
  const share = least + (most - least) * dice(id)();
  const played = likes(player).find(each => each.id === id && each.version === version)?.count ?? 0;
  return Math.floor(share * people) + played;
}

answer(Strategy.MsgStrategyInfoReq, player => {
  const articles = Object.values(table('strategy')).filter(({ type }) => type !== PREVIEW);
  // Counted once here and passed on, so that countOf need not look up the people again for every
  // article.
  const people = peopleOf(player);
  player.send(Strategy.MsgStrategyInfoRsp, {
    strategy: read(player.role).list,
    agreeList: articles.map(({ id, version = 0 }) => ({ id, version, count: countOf(player, id, version, people) })),
  });
});

/** Nobody likes an article twice. */
answer(Strategy.MsgStrategyAgreeReq, (player, { id = 0 }) => {
  const { record } = articleOf(player, id);
  const { version } = record;
  if (!record.agree) {
    record.agree = 1;
    const list = likes(player);
    const known = list.find(each => each.id === id && each.version === version);
    if (known) known.count++;
    else list.push({ id, version, count: 1 });
  }
  // Sent after a repeated like as well, with the count unchanged, so the client gets an answer
  // either way.
  player.send(Strategy.MsgStrategyAgreeRsp, { id, count: countOf(player, id, version) });
});

answer(Strategy.MsgStrategyRwdReq, (player, { id = 0 }) => {
  const { record, type } = articleOf(player, id);
  // Both an ordinary article and a preview already paid end here, before the mark is set or gold
  // is given.
  if (type !== PREVIEW || record.reward) throw new Refusal(ErrorId.NoReward);
  record.reward = 1;
  trade(player, { give: REWARD });
  showGains(player, REWARD);
  player.send(Strategy.MsgStrategyRwdRsp, { id });
});
