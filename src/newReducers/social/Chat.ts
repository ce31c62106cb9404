/*
 * Sorts incoming chat into two stores. Public, battle and legion lines go to the shared tabs, so
 * their handlers return the slice as it was; private lines go into the slice, keyed by the role id
 * of the other side. Pushed lines and histories may overlap, which `fileOnce` settles for lines
 * that have a tab.
 */
import type { Chat as Messages, Slices } from '../../../content/made/messages';
import { getServTime } from '../../helpers/time';
import type { Reducers } from '../../newReducer';
import { keepIn } from '../shared/slices';
import { channels2c, file, fileOnce, forgetOtherLegions, Tab } from './chat/tabs';

type ChatInfo = Slices['ChatInfo'];
type PrivateLine = NonNullable<ChatInfo['privateChat']>[number][number];

/** Players of other servers write here: their names get the server's number in front. */
const CROSS_SERVER_GUESTS = 12;
const BATTLE_NOTICES = 3;

const fileLines =
  (read: boolean) =>
  (info: ChatInfo, { msgList = [] }: Messages.MsgWorldChatUpdate): ChatInfo => {
    for (const line of msgList) {
      // Server 5 and name A give `S5.A`. Names play no part in finding repeated lines, so the
      // prefix does not disturb that.
      if (line.channel === CROSS_SERVER_GUESTS) line.msg.name = `S${line.msg.servId}.${line.msg.name}`;
      // A channel without a tab gives undefined here: the line is then filed under everything
      // only, without a search for a repeat.
      fileOnce(Object.assign(line, { read }), channels2c[line.channel]);
    }
    return info;
  };

const fileLegionLines =
  (isHistory: boolean) =>
  (info: ChatInfo, { list = [] }: Messages.MsgAMUpdate): ChatInfo => {
    for (const line of list) {
      fileOnce({ msg: line, isAm: true, read: isHistory || line.roleId === RoleId }, Tab.LEGION);
    }
    return info;
  };

function filePrivately(info: ChatInfo, partner: number, { roleId, name, msg, read }: PrivateLine): void {
  info.privateChat ??= {};
  info.privateChat[partner] ??= [];
  info.privateChat[partner].push({ roleId, name, msg, read });
}

export const Chat: Reducers<'Chat'> = {
  MsgWorldChatUpdate: fileLines(false),
  MsgWorldChatLog: fileLines(false),
  MsgLoginWorldChat: fileLines(true),
  MsgAMUpdate: fileLegionLines(false),
  MsgAMLogin(info, message) {
    // Forgetting comes first to make room: in a full tab, newer lines of another legion would push
    // out older ones of this history.
    forgetOtherLegions(message.list ?? []);
    return fileLegionLines(true)(info, message);
  },

  MsgAMSystemUpdate(info: ChatInfo, message) {
    // Without `isAm` the notice outlives `forgetOtherLegions`, which drops only what members said.
    fileOnce({ msg: message }, Tab.LEGION);
    return info;
  },

  /** Battles end in the same second with the same words: no notice is a repeated one. */
  MsgPVPSystemUpdate(info: ChatInfo, message) {
    // The time also places the notice: without one it would sort as 0, above the others, and be
    // dropped first.
    file({ channel: BATTLE_NOTICES, msg: Object.assign(message, { isPvp: true, time: getServTime() }) }, Tab.BATTLES);
    return info;
  },

  MsgPMRsp: keepIn('chatPMR'),

  /** The server sends the player's own lines back, too, without the name of the other side. */
  MsgPMUpdate(info: ChatInfo, message) {
    const read = message.roleId === RoleId;
    const partner = read ? kivra.DataMgr.getDataInst('Chat').takeRecipient(message.msg) : message.roleId;
    // With no recipient known for the player's own line, nothing is filed.
    if (!partner) return undefined;
    filePrivately(info, partner, Object.assign(message, { read }));
    return info;
  },

  MsgPMLogin(info: ChatInfo, { list = [] }) {
    // Starting empty keeps a repeated history from doubling the chats.
    info.privateChat = {};
    for (const line of list) filePrivately(info, line.roleId === RoleId ? line.toId : line.roleId, line);
    return info;
  },
};
