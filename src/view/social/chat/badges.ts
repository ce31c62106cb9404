import { BUTTON } from '../../../../content/names';
import { type Badges, toldBy } from '../../../mgrs/redpoint/keys';

const read = ['ChatNoRedPoint', 'MsgLoginWorldChat', 'MsgAMLogin'] as const;

/** Something was said that the player has not read: anywhere, in the legion, on other servers. */
export const UNREAD = { all: 20_013, legion: 20_014, abroad: 20_015 };

export const badges: Badges = {
  [BUTTON.mail]: toldBy('MainBtn', 'getEmailAndChatRedPoint', [
    'MsgMailListRsp',
    'MsgGetAttachmentRsp',
    'MsgMailUpdate',
  ]),
  [UNREAD.all]: toldBy('MainBtn', 'getChatRedPoint', ['MsgWorldChatUpdate', 'MsgAMUpdate', ...read]),
  [UNREAD.legion]: toldBy('MainBtn', 'getAllianceChatRedPoint', ['MsgAMUpdate', ...read]),
  [UNREAD.abroad]: toldBy('MainBtn', 'getCrossRedChatPoint', ['MsgWorldChatUpdate', ...read]),
};
