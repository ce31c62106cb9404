import type { Slices } from '../../../content/made/messages';
import { getServTime } from '../../helpers/time';
import type { ChatEntry } from '../../newReducers/social/chat/tabs';
import { DataClass } from './data_class';

type PrivateChats = NonNullable<Slices['ChatInfo']['privateChat']>;

export class chat_data extends DataClass {
  private worldTime = 0;
  private curveTime = 0;
  /** Private lines that have not come back from the server yet, oldest first. */
  private readonly sentLines: { roleId: number; text: string }[] = [];

  /** The stored lines themselves: a view marks them as read. */
  getChatData(tab: number): ChatEntry[] {
    return ChatDatas[tab] ?? [];
  }

  getPrivateChatData(roleId: number): PrivateChats[number] | undefined {
    return kivra.NewStore.getData('ChatInfo').privateChat?.[roleId];
  }

  // ---- when the player last wrote, in server seconds

  /** Remembers when the player last wrote to a channel that has a number. */
  setWorldTime(): void {
    this.worldTime = getServTime();
  }

  getWorldTime(): number {
    return this.worldTime;
  }

  /** Remembers when the player last wrote to the legion. */
  setCurveTime(): void {
    this.curveTime = getServTime();
  }

  getCurveTime(): number {
    return this.curveTime;
  }

  // ---- whom the player wrote to

  /** Must be told of every private line that is sent, with the text as it is sent. */
  noteSentLine(roleId: number, text: string): void {
    globalThis.lastPMRoleId = roleId;
    this.sentLines.push({ roleId, text });
  }

  /** To whom a line went that has come back. Lines come back in order: those sent before it were refused. */
  takeRecipient(text: string): number | null {
    const place = this.sentLines.findIndex(line => line.text === text);
    return place < 0 ? lastPMRoleId : this.sentLines.splice(0, place + 1)[place].roleId;
  }
}
