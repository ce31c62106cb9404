import { type Syntax, within } from './syntax';

/** Nothing else is written as seven plain digits. */
const TEXT_ID = /^\d{7}$/;

/** Texts that the code names and the table `i18n` has not, and those that are written like other numbers. */
export function* textFaults(modules: ReadonlyMap<string, Syntax>, texts: object): Generator<string> {
  for (const [file, module] of modules) {
    for (const { type, raw, value } of within(module)) {
      if (type !== 'Literal') continue;
      const isText = Object.hasOwn(texts, String(value));
      if (TEXT_ID.test(String(raw)) && !isText) yield `${file}: there is no text ${raw}`;
      if (isText && raw !== String(value)) yield `${file}: the text ${raw} is written ${value}`;
    }
  }
}
