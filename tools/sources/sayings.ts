import { BUTTON } from '../../content/names';
import { memberOf, nameOf, type Syntax, within } from '../check/syntax';
import { thingsNamed } from './named';

type Modules = ReadonlyMap<string, Syntax>;

/** What a feature says that it gives: `gives(BUTTON.arena, ITEM.tea, 'arena.reward')`. */
export interface Saying {
  file: string;
  buttons: readonly number[];
  things: readonly number[];
  columns: readonly string[];
}

export const FEATURES = /^server\/game\/(?!commands|goods)\w+\//;
const SAYS = 'gives';
/** Under which names a feature writes what it gives, what it takes, and any thing at all. */
const [GIVEN, TAKEN, ANY] = [['give', 'attach'], ['take'], ['id']];
/** Says what something does that is used up. */
const EFFECT = 'effect';
/** Whatever goes by them runs for a time. */
const SEASONAL = ['ACTIVITY', 'season'];

export function sayingsIn(modules: Modules): Saying[] {
  return [...modules].flatMap(([file, module]) => {
    const said = callsOf(SAYS, module).map(([button, ...gifts]) => ({
      file,
      buttons: [BUTTON[memberOf(button, node => nameOf(node) === 'BUTTON') as keyof typeof BUTTON] ?? []].flat(),
      things: thingsNamed(gifts, file, modules),
      columns: gifts.flatMap(({ value }) => (typeof value === 'string' ? value : [])),
    }));
    // what runs for a time need not say anything: nobody is sent there
    const isSeasonal = mentions(module, SEASONAL);
    return isSeasonal ? [...said, { file, buttons: [], things: tradedBy(file, modules).given, columns: [] }] : said;
  });
}

/** Whether players find a function there that gives them something. */
export const isGiving = (module: Syntax): boolean => mentions(module, ['BUTTON']) && mentions(module, GIVEN);

const mentions = (module: Syntax, names: readonly string[]) =>
  within(module).some(node => names.includes(nameOf(node)));

/** The things that a feature gives, and those that it names besides: it asks for them. */
export function tradedBy(file: string, modules: Modules): { given: number[]; asked: number[] } {
  const module = modules.get(file)!;
  const properties = within(module).filter(({ type }) => type === 'Property');
  const thingsAt = (names: readonly string[]) => {
    const values = properties.flatMap(({ key, value }) => (names.includes(nameOf(key)) ? value : []));
    return thingsNamed(values, file, modules);
  };
  const given = thingsAt(GIVEN);
  const used = callsOf(EFFECT, module).map(([item]) => item);
  const others = thingsAt(ANY).filter(id => !given.includes(id));
  return { given, asked: [...thingsAt(TAKEN), ...thingsNamed(used, file, modules), ...others] };
}

const callsOf = (name: string, module: Syntax) =>
  within(module).flatMap(({ type, callee, arguments: values }) =>
    type === 'CallExpression' && nameOf(callee) === name ? [values as Syntax[]] : [],
  );
