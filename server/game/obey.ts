import type { Player } from './player';
import { ErrorId, Refusal } from './refusal';
import { Words } from './words';

/** Changes the role or the world, and tells whoever sees it by the ordinary pushes. */
type Command = (player: Player, words: Words) => void;

const commands = new Map<string, Command>();
/** What testers look at right after a command. */
const followers: ((player: Player) => void)[] = [];

export const isTester = ({ realm, account }: Player): boolean => realm.testers.includes(realm.accounts.nameOf(account));

/** A test command, by the word that it begins with. */
export function command(name: string, obey: Command): void {
  if (commands.has(name)) throw new Error(`two test commands are called ${name}`);
  commands.set(name, obey);
}

/** Runs after every test command. */
export function afterCommands(follow: (player: Player) => void): void {
  followers.push(follow);
}

/** Carries out a line as testers type it: a command's name, then its values. */
export function obey(player: Player, line: string): void {
  const [name, ...words] = line.trim().split(/\s+/);
  if (!isTester(player)) throw new Refusal(ErrorId.NoTester);
  const carryOut = commands.get(name);
  if (!carryOut) throw new Refusal(ErrorId.UnknownCommand, name);
  carryOut(player, new Words(name, words));
  for (const follow of followers) follow(player);
}
