import type { Banquet } from '../../../../content/made/messages';
import { i18n } from '../../../helpers/i18n';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond } from '../../../helpers/time';
import { lang } from '../../../tables/lang_cn';

/** Kinds of banquets: rows of `banquet`. */
export const [SMALL, GRAND] = [1, 2];

const TEXT = { endsIn: 1002256, small: 1002341, grand: 1002342 };

/** How long a banquet still lasts, or that it is over. */
export function timeLeft(end: number): string {
  const left = getCountDownByTimeStamp(end);
  return left ? i18n(TEXT.endsIn) + getTimeDownStrAtSecond(left) : lang.ActEnd;
}

export const titleOf = ({ type, roleName }: Banquet.Banquet): string =>
  i18n(type === SMALL ? TEXT.small : TEXT.grand, roleName);

export const guestsOf = ({ roleList }: Banquet.Banquet): Banquet.Guest[] => roleList ?? [];

const TOASTS = [
  '好酒！',
  '承蒙款待，先干为敬',
  '今日不醉不归',
  '良辰美景，当浮一大白',
  '他日沙场相逢，莫忘今日之酒',
  '愿与诸君共饮此杯',
  '且听一曲，再满一杯',
  '此宴一席，胜读十年兵书',
];

/** What the guests of a banquet say, each something else. */
export const toastsAt = (banquet: Banquet.Banquet): string[] =>
  guestsOf(banquet).map(({ roleName }, place) => `${roleName}：${TOASTS[(banquet.key + place) % TOASTS.length]}`);

/** Whether the player sits there. */
export const isJoined = (banquet: Banquet.Banquet): boolean =>
  guestsOf(banquet).some(({ roleId }) => roleId === RoleId);
