import type { Descriptor, Mail, Replies, Sent } from '../content/made/messages';
import { pack, proto } from '../server/game/protocol';
import type { ErrorId } from '../server/game/refusal';
import { ask, enter, next } from './link';

/** Answers by the names of their messages; of several with one name the last. */
type Answers = Partial<Replies>;

/** A player who speaks to the server without a client. */
export interface Role {
  /** What it was told when it came. */
  greeting: Answers;
  ask<M>(request: Descriptor<M>, fields?: Sent<NoInfer<M>>): Promise<Answers>;
  /** What lies in its mail box; by a title only the letters that have it. */
  letters(title?: string): Promise<Mail.Mail[]>;
  /** Gives a test command: the world has to have the role's name among its testers. */
  command(line: string): Promise<Answers>;
  /** What comes next without being asked for, such as what others do to it. Ask for it before they do it. */
  next(): Promise<Answers>;
  leave(): void;
}

/** Signs an account in that has the name of its role. The role is made when it is not there. */
export async function startRole(world: { url: string }, name: string): Promise<Role> {
  const { socket, heard } = await enter(world, name);
  const role: Role = {
    greeting: Object.fromEntries(heard),
    ask: async (request, fields) => Object.fromEntries(await ask(socket, pack(request, (fields ?? {}) as never))),
    letters: async title => {
      const { list = [] } = (await role.ask(proto.Mail.MsgMailListReq)).MsgMailListRsp!;
      return list.filter(({ titleStr }) => titleStr === (title ?? titleStr));
    },
    command: gmcmd => role.ask(proto.System.MsgGmReq, { gmcmd }),
    next: async () => Object.fromEntries(await next(socket)),
    leave: () => socket.terminate(),
  };
  const isNew = !role.greeting.MsgLoginRsp?.roleId;
  if (isNew) role.greeting = await role.ask(proto.Login.MsgCreateRoleReq, { name, job: 1, sex: 1 });
  return role;
}

/** What is heard of a request that the server turns down. */
export const refused = (errorId: ErrorId) => ({ MsgError: { errorId } });
