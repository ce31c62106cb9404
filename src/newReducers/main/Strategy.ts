/*
 * Records which articles the player agreed to or took the reward of, and how many agree with each.
 * Both lists are looked up by id and by the version in the strategy table, and a missing record is
 * added on the way.
 */
import type { Strategy as Messages, Slices } from '../../../content/made/messages';
import { dataOf } from '../../helpers/data';
import type { Reducers } from '../../newReducer';
import { Config } from '../../tables/config';

type Articles = Slices['StrategyInfo'];

/** The record of an article as it is written now: a new version of it begins anew. */
function recordOf<T extends { id: number; version: number }>(list: T[], fresh: Omit<T, 'version'>): T {
  // An article without a table row counts as version 0. Once the table goes from 1 to 2, a record
  // of version 1 no longer matches; it stays in the list beside the new one.
  const version = Config('strategy')?.[fresh.id]?.version ?? 0;
  const known = dataOf(list, ['id', 'version'], [fresh.id, version]);
  if (known) return known;
  const record = { ...fresh, version } as T;
  list.push(record);
  return record;
}

function articleOf(articles: Articles, id: number): Messages.Article {
  articles.strategy ??= [];
  return recordOf(articles.strategy, { id, agree: 0, reward: 0 });
}

export const Strategy: Reducers<'Strategy'> = {
  MsgStrategyAgreeRsp(articles: Articles, { id, count }) {
    articleOf(articles, id).agree = 1;
    articles.agreeList ??= [];
    // The count is set again because a known record comes back with its old one.
    recordOf<Messages.ArticleCount>(articles.agreeList, { id, count }).count = count;
    return articles;
  },

  MsgStrategyRwdRsp(articles: Articles, { id }) {
    articleOf(articles, id).reward = 1;
    return articles;
  },
};
