import { BUTTON } from '../../../../content/names';
import { lastStage } from '../../../helpers/ways/stages';
import { type ChatEntry, Tab } from '../../../newReducers/social/chat/tabs';

/** A part of the chat: the list of lines that it shows, and where the player writes. */
export interface Channel {
  tab: number;
  /** Of the server; the legion has none. */
  channel?: number;
  /** Row of `i18n` that tells why it is closed, 0 while it is open. */
  closed(): number;
}

/** Rows of `i18n`. */
const [NO_LEGION, TOO_EARLY, TOO_EARLY_ABROAD, NO_WAR] = [1001242, 1001458, 1001243, 1002533];
/** Stages that the player must have won to write, and to write to other servers. */
const [FIRST_STAGE, STAGE_ABROAD] = [50, 350];
/** Codes for gifts may be written at any time. */
const CODE = /^CDK[A-Za-z0-9]*$/;

const role = () => kivra.DataMgr.getDataInst('Role');
const outsideLegion = () => (role().getRoleData()?.aid ? 0 : NO_LEGION);

export const [WORLD, ABROAD, WAR] = [1, 3, 4];

/** By their numbers on the bar, from 1. */
export const CHANNELS: Record<number, Channel> = {
  [WORLD]: { tab: Tab.WORLD, channel: 1, closed: () => 0 },
  2: { tab: Tab.LEGION, closed: outsideLegion },
  [ABROAD]: { tab: Tab.ABROAD, channel: 4, closed: () => (lastStage() >= STAGE_ABROAD ? 0 : TOO_EARLY_ABROAD) },
  [WAR]: {
    tab: Tab.COUNTRY_WAR,
    channel: 7,
    closed: () => (role().getButtonOpenOrClose(BUTTON.countryWar) ? 0 : NO_WAR),
  },
};

/** Row of `i18n` that tells why the player may not write a text there, 0 when that is allowed. */
export function speechRefusal({ channel }: Channel, text: string): number {
  if (!channel) return outsideLegion();
  return lastStage() < FIRST_STAGE && !CODE.test(text) ? TOO_EARLY : 0;
}

/** The lines of a channel, which count as read from now on. */
export function readLines({ tab }: Channel): readonly ChatEntry[] {
  const lines = kivra.DataMgr.getDataInst('Chat').getChatData(tab);
  for (const line of lines) line.read = true;
  kivra.NewStore.triggerDesignListener('ChatNoRedPoint');
  return lines;
}
