/*
 * Turns a chat entry into what a bubble shows and where a tap on it leads. `initData` hands the
 * ids to the bubble's `events` and keeps the link; a later tap calls the method of `events` that
 * the link names, which relies on those ids.
 */
import { playerText } from '../../../../content/schema/player_text';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { broadstStringHandler } from '../../../helpers/texts/broadcasts';
import { withRank } from '../../../helpers/texts/colors';
import type { chat_bubble } from '../../../kit/people/chat_bubble';
import type { ChatEntry } from '../../../newReducers/social/chat/tabs';
import { Config } from '../../../tables/config';

/** Somebody shows a line-up. */
const SHARED = 11;
/** Where lines lead, and what stands before them. */
const LINKS = {
  banquet: { call: 'shareBanquet', icon: 'ico-feast' },
  city: { call: 'clickCity', icon: 'ico-city' },
  legion: { call: 'enterAliClick', icon: 'ico-legion' },
  formation: { call: 'clickShare', icon: 'icon-formation' },
} as const;

/**
 * The first match wins: a line with both `key` and `aid` leads to the banquet, not to the legion.
 */
function linkOf({ channel, msg: { key, cityId, aid } }: ChatEntry) {
  if (key) return LINKS.banquet;
  if (cityId) return LINKS.city;
  if (aid) return LINKS.legion;
  return channel === SHARED ? LINKS.formation : undefined;
}

/** A line of the chat. */
export class common_chat_unit extends BaseComponent {
  bubble!: chat_bubble;
  /**
   * Undefined for a line that leads nowhere; then there is no icon and a tap does nothing.
   */
  private link: ReturnType<typeof linkOf>;

  initData(_index: number, entry: ChatEntry): void {
    const { channel, isAm, msg } = entry;
    const { bubble } = this;
    const { roleId, name = '', lv = 0, key, aid, cityId } = msg;
    const level = Config('cardlevel')?.[lv];
    // Notices have no speaker, so a missing level is reported only for other lines.
    const isNotice = !channel && !isAm;
    if (!isNotice && !level) console.error('没有这个等级', lv);
    const { events } = bubble;
    // Set even when undefined, so that a row filled again does not keep the target of its former
    // line.
    events.setTxtRoleId(roleId);
    events.setTxtSpeId(key);
    events.setAliId(aid);
    events.setCityId(cityId);
    this.link = linkOf(entry);
    // Only an undefined `msg.msg` makes the text be composed from the message; an empty one still
    // counts as the player's own.
    bubble.setLine({
      name: level && withRank(name, lv),
      quality: level?.color,
      text: msg.msg === undefined ? broadstStringHandler(msg, bubble.rtText) : playerText(msg.msg),
      kind: isNotice ? 'notice' : roleId === RoleId ? 'own' : 'other',
      icon: this.link?.icon,
    });
  }

  didClickName(): void {
    this.bubble.events.didClickName();
  }

  /** The whole line leads where its link does. */
  clickShare(): void {
    if (this.link) this.bubble.events[this.link.call]();
  }
}

register(common_chat_unit);
