import { ErrorId, Refusal } from './refusal';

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
  number(): number {
    const word = this.text();
    const value = Number(word);
    return /^\d+$/.test(word) && Number.isSafeInteger(value) ? value : this.refuse();
  }

  refuse(): never {
    throw new Refusal(ErrorId.WrongArguments, this.command);
  }
}
