import type { Chat } from '../../../../content/made/messages';

/** What a line says, whichever message it came with. Lines of the legion have their text in `msg`, others in `str`. */
interface ChatText extends Partial<Chat.ChatMsg> {
  msg?: string;
  isPvp?: boolean;
}

export interface ChatEntry {
  /** The server's channel; lines of the legion have none. */
  channel?: number;
  roleId?: number;
  msg: ChatText;
  read?: boolean;
  /** Written by a member of the legion. */
  isAm?: boolean;
}

export const Tab = { ALL: 0, BATTLES: 1, WORLD: 2, LEGION: 3, ABROAD: 6, COUNTRY_WAR: 7 } as const;

/** Tab of each channel of the server. */
export const channels2c: Record<number, number | undefined> = {
  1: Tab.WORLD,
  3: Tab.BATTLES,
  4: Tab.ABROAD,
  5: 4,
  7: Tab.COUNTRY_WAR,
  11: Tab.WORLD,
  12: Tab.ABROAD,
  13: Tab.BATTLES,
};

const TAB_SIZE = 80;

/** Files a line, unless its tab has it: histories repeat what has been pushed before. */
export function fileOnce(entry: ChatEntry, tab?: number): void {
  const isKnown = !!tab && ChatDatas[tab].some(({ msg }) => isSameLine(msg, entry.msg));
  if (!isKnown) file(entry, tab);
}

/** Files a line into its tab and into that of everything: one object, so it is read in both. */
export function file(entry: ChatEntry, tab?: number): void {
  insert(ChatDatas[Tab.ALL], entry);
  if (tab) insert(ChatDatas[tab], entry);
}

function isSameLine(old: ChatText, { roleId, str, msg, txtId, time, expired }: ChatText): boolean {
  const isSameMoment = (!!time && time === old.time) || (!!expired && expired === old.expired);
  if (!isSameMoment || roleId !== old.roleId || txtId !== old.txtId) return false;
  return msg === old.msg && JSON.stringify(str) === JSON.stringify(old.str);
}

/** What members of the legion have said is no more than this: the player may have come from another one. */
export function forgetOtherLegions(lines: readonly ChatText[]): void {
  const isKnown = ({ isAm, msg }: ChatEntry) => !isAm || lines.some(line => isSameLine(msg, line));
  for (const tab of [Tab.ALL, Tab.LEGION]) ChatDatas[tab] = ChatDatas[tab].filter(isKnown);
}

const momentOf = ({ msg }: ChatEntry) => msg.expired || msg.time || 0;

function insert(lines: ChatEntry[], entry: ChatEntry): void {
  lines.push(entry);
  lines.sort((a, b) => momentOf(a) - momentOf(b));
  if (lines.length > TAB_SIZE) lines.shift();
  // whoever has read a line has read the one above it
  for (let next = 1; lines[next]?.read; next++) lines[next - 1].read = true;
}
