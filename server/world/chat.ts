import type { Chat } from '../../content/made/messages';
import type { Disk } from './disk';

/** As many as a client keeps. */
const REMEMBERED = 80;

/** What was last said on the world channel of each server. */
export class ChatLog {
  private readonly logs = new Map<number, Chat.ChatLine[]>();

  constructor(private readonly disk: Disk) {}

  on(serverId: number): Chat.ChatLine[] {
    const lines = this.logs.get(serverId) ?? this.disk.read<Chat.ChatLine[]>(`chat/${serverId}`) ?? [];
    this.logs.set(serverId, lines);
    return lines;
  }

  add(serverId: number, line: Chat.ChatLine): void {
    const lines = this.on(serverId);
    lines.push(line);
    if (lines.length > REMEMBERED) lines.shift();
    this.disk.save(`chat/${serverId}`, lines);
  }

  clear(serverId: number): void {
    this.logs.set(serverId, []);
    this.disk.save(`chat/${serverId}`, this.on(serverId));
  }
}
