import { type Syntax, within } from './syntax';

/** Nothing else in the client is written as seven plain digits. */
const TEXT_ID = /^\d{7}$/;

/** Texts that the client names and the table `i18n` has not. */
export function* textFaults(modules: ReadonlyMap<string, Syntax>, texts: object): Generator<string> {
  for (const [file, module] of modules) {
    for (const { type, raw } of within(module)) {
      if (type === 'Literal' && TEXT_ID.test(String(raw)) && !Object.hasOwn(texts, String(raw))) {
        yield `${file}: there is no text ${raw}`;
      }
    }
  }
}
