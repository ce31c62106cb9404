/*
 * Holds what the world's people can talk about, with the lines for it and the test of whether
 * there is news. The gossip round calls `about` with the moment since which something counts as
 * new and the people who are there, and puts the name it gets into a line. No name means that the
 * topic is passed over. `daily` and `told` build this test for things that happen at a fixed
 * second of the day and for notices in the chat.
 */
import { HOURS } from '../../../../content/names';
import { festivalOn } from '../../../../content/rules/days';
import { HOUR, MINUTE } from '../../../../content/rules/time';
import { reading } from '../../../world/disk/looks';
import type { Person } from '../../../world/people/person';
import { table } from '../../../world/tables';
import { firstInArena } from '../../city/arena';
import { OVER } from '../../city/tournament/program';
import { championOf } from '../../city/tournament/tournament';
import type { Server } from '../../diary';
import { FOUND } from '../finds';
import { legionsFor, roomIn } from '../legion/legions';
import { Post } from '../legion/membership';
import { rankedLegions, warOf } from '../legion_war/war';
import { OUT } from '../red_packets';

/** Something that the world's people talk about. */
export interface Topic {
  /** So long nobody has said anything, and so long it is worth a word, in seconds. */
  lull: number;
  /**
   * News may be this old at most, and must be younger than the last word on the topic: `since` is
   * the later of the two moments.
   */
  fresh: number;
  /** They take turns. A # stands for whom it is about. */
  lines: readonly string[];
  /**
   * Whom it is about that is new since a second, who of those who are there says so, if not anybody, and the legion that
   * the line leads into.
   */
  about(server: Server, since: number, there: readonly Person[]): { name?: string; speaker?: Person; aid?: number };
}

const [LATELY, THIS_EVENING] = [HOUR / 2, 2 * HOUR];
const [PAUSE, SELDOM] = [8 * MINUTE, 3 * HOUR];

/** What happens at a second of each day. */
const daily =
  (second: number, nameOf: (server: Server) => string | undefined): Topic['about'] =>
  (server, since) => {
    // The second must lie after `since` and not ahead. For the arena, 22 hours into the day, a
    // first look ten minutes later has a `since` of 20 hours and 10 minutes, so the name is given.
    // Once spoken of, `since` is past that second and the topic rests.
    const { clock } = server.realm;
    const time = clock.startOf() + second;
    return { name: since < time && time <= clock.seconds() ? nameOf(server) : undefined };
  };

/** Who has done last what one of these texts tells. */
const told =
  (...txtIds: number[]): Topic['about'] =>
  ({ realm, serverId }, since) => {
    // The search runs from the end, so of several such notices the latest gives the name.
    const line = realm.chat.on(serverId).findLast(({ msg }) => txtIds.includes(msg.txtId) && msg.time > since);
    return { name: line?.msg.name };
  };

/**
 * Read once at loading, from the first span of the row. A row without one would stop the module
 * from loading.
 */
const [{ endl: END_OF_WAR }] = table('limitedtimeactive')[HOURS.legionWar].startTime!;
const EVENING = 22 * HOUR;

/**
 * Order matters: the round stops at the first topic that finds words, so earlier ones go first.
 * The keys also name the stored time and count, so a renamed topic starts afresh.
 */
export const TOPICS: Record<string, Topic> = {
  newcomer: {
    lull: MINUTE,
    fresh: LATELY,
    lines: [
      '欢迎#！跟着任务走就行，卡关了先升武将',
      '又来新主公了，#你好呀',
      '#刚来的吧？招贤馆每天能免费招一次，别忘了',
      '#有不懂的就在这儿问，大家都很闲',
      '给#让个座，新人先喝茶',
    ],
    about({ realm, serverId }, since) {
      return { name: reading(() => realm.roles.on(serverId)).find(({ created }) => created > since)?.name };
    },
  },
  find: {
    lull: PAUSE,
    fresh: LATELY,
    lines: [
      '恭喜#！分点好运给我',
      '#这手气，看得我也想去招一次',
      '名将怎么都去了#那儿，是我这儿茶不好喝吗',
      '#改天把新阵容晒出来看看',
      '我去摸一下#的门框再招募',
    ],
    about: told(...Object.values(FOUND)),
  },
  redPacket: {
    lull: PAUSE,
    fresh: LATELY,
    lines: ['谢谢#的红包！', '#大气，给老板敬茶', '#发红包了，手快有手慢无', '蹲了半天，总算等到#的红包'],
    about: told(OUT),
  },
  legionWar: {
    lull: PAUSE,
    fresh: THIS_EVENING,
    lines: ['今晚军团战「#」拿了第一，服气', '「#」今晚打得真凶，明天接着来', '恭喜「#」军团战夺魁，散会吃饭'],
    about: daily(END_OF_WAR, server => rankedLegions(warOf(server))[0]?.aname),
  },
  champion: {
    lull: PAUSE,
    fresh: THIS_EVENING,
    lines: ['恭喜#拿下比武大会！', '比武大会看完了，#确实厉害', '早知道就押#了，今晚又猜错', '今天的魁首是#，名不虚传'],
    about: daily(OVER, championOf),
  },
  arena: {
    lull: PAUSE,
    fresh: THIS_EVENING,
    lines: ['今晚竞技场榜首是#，有人想去会会吗', '#守住了竞技场第一，佩服', '竞技场发奖了，#又该请客了吧'],
    about: daily(EVENING, server => firstInArena(server)?.name),
  },
  festival: {
    lull: PAUSE,
    fresh: 15 * HOUR,
    lines: ['#的活动开了，先去看看能换什么', '这几天#有活动，别错过了', '花灯别乱放，#能换不少东西'],
    about({ realm: { clock } }, since) {
      const festival = festivalOn(clock.day());
      // Only the first day counts, and only while its start is later than `since`. With `fresh` at
      // 15 hours that holds 10 hours into the day but no longer at 16.
      const isNew = festival?.first === clock.day() && clock.startOf() > since;
      return { name: isNew ? festival.name : undefined };
    },
  },
  recruiting: {
    lull: 40 * MINUTE,
    fresh: SELDOM,
    lines: [
      '「#」还有空位，没军团的朋友来坐坐',
      '有落单的吗？来「#」，人多热闹',
      '「#」招人，每天捐献一次就行',
      '打军团战还差人手，「#」等你来',
    ],
    about(server, since, there) {
      // As `since` is never further back than `fresh`, the difference reaches SELDOM only if the
      // last word is three hours old. A bound greater than `fresh` would silence the topic for
      // good.
      if (server.realm.clock.seconds() - since < SELDOM) return {};
      const legions = legionsFor(server).filter(legion => roomIn(legion) > 0);
      // The line invites into the speaker's own legion, so speaker, name and `aid` must come from
      // the same person.
      const speaker = there.find(({ aid, allipos }) => allipos <= Post.Deputy && legions.some(({ id }) => id === aid));
      return { name: speaker?.aname, speaker, aid: speaker?.aid };
    },
  },
};
