import type { Chat } from '../../../content/made/messages';
import { playerText } from '../../../content/schema/player_text';
import type { Component, RichText } from '../../engine';
import { QualityOnDark } from '../../global/colors';
import { Config } from '../../tables/config';
import { i18n } from '../i18n';
import { addRtColor } from './markup';

/** What a chat message or a notice says: a template and what fills it. */
type Message = Partial<Pick<Chat.ChatMsg, 'txtId' | 'str' | 'key' | 'player' | 'item' | 'num'>>;
type Push = { msgList?: Chat.ChatLine[] };
/** The component that knows what the links of a rich text mean. */
type LinkTarget = Component & { getTxtEvent(items: readonly object[]): void };

const PLACEHOLDER = /\$\{(player|str|item|num)\d+\}/g;
const ITEM_COLOR = '#00FF00';

const SYSTEM_CHANNEL = 1;
const RED_PACKET = 1007192;
/** The player's own luck in a draw: told once the draw has been shown. */
const DRAW_RESULTS = [1036396, 1036397, 1036450];

const WAR_TEXTS = 1002186;
/** Templates with a text that comes as a number: its place, and what is written there. */
const CODED: Record<number, { place: number; write: (code: number) => string }> = {
  1002171: { place: 0, write: code => i18n(WAR_TEXTS + code) },
  1036718: { place: 2, write: coloredItem },
};

/** The latest notice that waits for its view to close. */
let held: Push | undefined;

// ---- texts

/** What a message says, as markup; empty when its template is missing. */
export function broadstStringHandler(
  message: Message,
  label?: RichText | null,
  plainItems = false,
  alternative = false,
): string {
  const id = textId(message);
  if (id === 0) return playerText(message.str?.[0] ?? '', !!message.key);
  const row = Config('i18n')?.[id];
  const other = alternative && row?.overlapId?.[0];
  return splitChatData(message, label, other ? i18n(other) : row?.value, plainItems);
}

/** Fills a template from front to back: the numbers in its placeholders do not count. */
export function splitChatData(message: Message, label?: RichText | null, template = '', plainItems = false): string {
  const { player = [], item = [], num = [] } = message;
  const words: Record<string, string[]> = {
    player: player.map(({ name }) => playerText(name)),
    str: textsOf(message),
    item: item.map(({ id }, index) => itemName(id, plainItems ? undefined : index)),
    num: num.map(String),
  };
  if (item.length && !plainItems) {
    (label?.node.getComponent('RichTextEvents') as LinkTarget | null | undefined)?.getTxtEvent(item);
  }
  return template.replace(PLACEHOLDER, (placeholder, kind) => words[kind].shift() ?? placeholder);
}

const textId = ({ txtId = 0 }: Message) => Math.floor(Number(txtId));

function textsOf(message: Message): string[] {
  const coded = CODED[textId(message)];
  return (message.str ?? []).map((text, place) =>
    coded?.place === place ? coded.write(Number(text)) : playerText(text),
  );
}

/** The coloured name of an item. Given the item's place in the message, it is a link as well. */
function itemName(id: number, place?: number): string {
  const item = Config('item')?.[id];
  const name = item?.chinaname ?? item?.name ?? '';
  const text = place === undefined ? name : `<on click='handlerTest|${place}'>${name}</on>`;
  return `<color=${ITEM_COLOR}>${text}</color>`;
}

function coloredItem(id: number): string {
  const { name = '', quality = 1 } = Config('item')?.[id] ?? {};
  return addRtColor(name, QualityOnDark[quality]);
}

// ---- notices across the top

/** Passes notices on, or holds them back when they would give away a result that is still to be shown. */
export function setSaveBroadData(push: Push): void {
  const [first] = push.msgList ?? [];
  if (!first) return;
  if (NoticeChannels.includes(first.channel)) showNotice(push, first);
  else if (first.channel === SYSTEM_CHANNEL) showRedPackets(push);
}

/** Shows the notice that was held back. */
export function showBroadData(): void {
  if (held) kivra.ViewMgr.showBroadcast(held);
  held = undefined;
}

function showNotice(push: Push, { roleId, msg }: Chat.ChatLine): void {
  const own = !!msg.txtId && roleId === RoleId;
  if (own && DRAW_RESULTS.includes(textId(msg))) held = push;
  if (!own || !held) kivra.ViewMgr.showBroadcast(push);
}

/** Only over the main screen: other views are not disturbed. */
function showRedPackets({ msgList = [] }: Push): void {
  for (const { msg } of msgList) {
    if (textId(msg) !== RED_PACKET) continue;
    if (kivra.ViewMgr.getShowUINum()) return;
    kivra.ViewMgr.showRedBag({ redBag: true });
  }
}
