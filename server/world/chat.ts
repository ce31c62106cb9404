import type { Chat } from '../../content/made/messages';
import type { Disk } from './disk/disk';

/** As many as a client keeps. */
const REMEMBERED = 80;

/** What was last said on the world channel of each server, to all of them (0), and in circles (below 0). */
export class ChatLog {
  constructor(private readonly disk: Disk) {}

  on(serverId: number): Chat.ChatLine[] {
    return this.disk.open<Chat.ChatLine[]>(`chat/${serverId}`, () => []);
  }

  add(serverId: number, line: Chat.ChatLine): void {
    const lines = this.on(serverId);
    lines.push(line);
    if (lines.length > REMEMBERED) lines.shift();
  }

  clear(serverId: number): void {
    this.on(serverId).length = 0;
  }
}
