import { showTasks } from '../models/Task';
import type { Player } from '../player';
import { ErrorId, Refusal } from '../refusal';
import { bagCommands } from './bag';
import { battleCommands } from './battle';
import { clockCommands } from './clock';
import { letterCommands } from './letters';
import { roleCommands } from './role';
import { Words } from './words';

/** Changes the role or the world, and tells whoever sees it by the ordinary pushes. */
export type Command = (player: Player, words: Words) => void;

const commands: Record<string, Command> = {
  ...roleCommands,
  ...bagCommands,
  ...letterCommands,
  ...clockCommands,
  ...battleCommands,
};

/** Carries out a line as testers type it: a command's name, then its values. */
export function obey(player: Player, line: string): void {
  const { testers, accounts } = player.realm;
  if (!testers.includes(accounts.nameOf(player.account))) throw new Refusal(ErrorId.NoTester);
  const [name, ...words] = line.trim().split(/\s+/);
  if (!Object.hasOwn(commands, name)) throw new Refusal(ErrorId.UnknownCommand, name);
  commands[name](player, new Words(name, words));
  showTasks(player);
}
