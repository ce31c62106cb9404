import { ErrorId, Refusal } from './refusal';

/** More of anything than this would not add up any more one day. */
const MOST = 1e12;

/** What was typed after a command's name, taken word by word. A word that does not fit refuses the command. */
export class Words {
  constructor(
    private readonly command: string,
    private readonly words: string[],
  ) {}

  text(): string {
    return this.words.shift() ?? this.refuse();
  }

  get areLeft(): boolean {
    return this.words.length > 0;
  }

  /** A whole number from 0. */
  number(most = MOST): number {
    const word = this.text();
    return /^\d+$/.test(word) && Number(word) <= most ? Number(word) : this.refuse();
  }

  refuse(): never {
    throw new Refusal(ErrorId.WrongArguments, this.command);
  }
}
