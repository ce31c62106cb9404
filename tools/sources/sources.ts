import { BUTTON, SETTING } from '../../content/names';
import { SHOPS_ELSEWHERE } from '../../content/rules/shops';
import { readModules, type Syntax, within } from '../check/syntax';
import { type Reference, readColumns, referencesIn, type Tables } from '../check/tables';
import { featureSources, idsIn, rewardsIn, type Source } from './features';
import { FEATURES, sayingsIn, tradedBy } from './sayings';

/** Pieces of these make one whole. */
const PIECES = 3;

/** All that tells what players get and pay. */
export interface Economy {
  tables: Tables;
  references: readonly Reference[];
  /** Of the server, with the rules that it goes by. */
  modules: ReadonlyMap<string, Syntax>;
}

export const economyOf = (tables: Tables, references = referencesIn(readColumns(), tables)): Economy => ({
  tables,
  references,
  modules: new Map([...readModules('server/game'), ...readModules('content/rules')]),
});

/** Everything that gives something to players. */
export function sourcesIn({ tables, references, modules }: Economy): Source[] {
  return [...featureSources(sayingsIn(modules), references, tables), ...buildings(tables), ...shops(tables)];
}

function buildings(tables: Tables): Source[] {
  const levels = Object.values(tables.get('maincity') ?? {});
  return Object.values(tables.get('maincityarr') ?? {}).map(({ buildid, buttonid }) => {
    const yields = levels.filter(level => level.buildid === buildid).map(({ loopreward = [] }) => loopreward);
    return { buttons: [Number(buttonid)], gives: yields.flatMap(each => idsIn(each, tables)) };
  });
}

/** All offers whose page is there. */
function shops(tables: Tables): Source[] {
  const tabs = String(tables.get('configvalue')?.[SETTING.shopTabs]?.content).split('|');
  const isTab = (type: unknown) => tabs.some(tab => tab.split(':')[0] === String(type));
  return Object.values(tables.get('mall') ?? {}).flatMap(({ type, itemModelId, costtype, activity }) => {
    const button = isTab(type) ? BUTTON.shop : SHOPS_ELSEWHERE[Number(type)];
    const gives = rewardsIn(tables, Number(itemModelId));
    // bargains of the day hold something else on most days
    const isRare = !!activity && !isTab(type);
    return { buttons: button ? [button] : [], gives, price: Number(costtype), isRare };
  });
}

/** All things that can be had: what is given, bought for it, found in packs, or made of pieces. */
export function allHad(sources: readonly Source[], tables: Tables): ReadonlySet<number> {
  const had = new Set<number>();
  const add = (id: number): void => {
    if (had.has(id)) return;
    had.add(id);
    const { reward, isuse, effectvalue } = tables.get('item')?.[id] ?? {};
    if (reward) rewardsIn(tables, Number(reward)).forEach(add);
    if (isuse === PIECES) add((effectvalue as number[])[1]);
  };
  for (let before = -1; before < had.size; ) {
    before = had.size;
    for (const { price, gives } of sources) if (!price || had.has(price)) gives.forEach(add);
  }
  return had;
}

/** All things that are asked for, by a table or by the server, each with the place where. */
export function allAsked({ tables, references, modules }: Economy): Map<number, string> {
  const asked = new Map<number, string>();
  for (const file of modules.keys()) for (const id of tradedBy(file, modules).asked) asked.set(id, file);
  for (const { form, table, value } of references) {
    if (form === 'Price') for (const id of idsIn(value, tables)) asked.set(id, `${table}.json`);
  }
  for (const { costtype } of Object.values(tables.get('mall') ?? {})) asked.set(Number(costtype), 'mall.json');
  return asked;
}

/** Things that nobody has a use for: they are not asked for, hold nothing, and no feature knows them or their kind. */
export function useless(economy: Economy): string[] {
  const { tables, references, modules } = economy;
  const items = tables.get('item') ?? {};
  const features = [...modules].filter(([file]) => FEATURES.test(file));
  const kinds = new Set(features.flatMap(([, module]) => within(module)).map(({ value }) => value));
  const used = new Set([
    ...[...allAsked(economy).keys()].map(String),
    ...references.filter(({ form, of }) => form === 'Id' && of === 'item').map(({ value }) => String(value)),
    // gear, heroes and machines have rows of their own, and some settings are lists of things
    ...[...tables].filter(([name]) => name !== 'item').flatMap(([, rows]) => onlyThings(Object.keys(rows))),
    ...Object.values(tables.get('configvalue') ?? {}).flatMap(({ content }) => onlyThings(String(content).split('|'))),
  ]);
  return Object.keys(items).filter(id => {
    const { type, effecttype, reward, isuse } = items[id];
    const isKnown = [type, effecttype].some(kind => kind && kinds.has(kind));
    return !used.has(id) && !isKnown && !reward && isuse !== PIECES;
  });

  function onlyThings(ids: string[]): string[] {
    return ids.every(id => items[id]) ? ids : [];
  }
}
