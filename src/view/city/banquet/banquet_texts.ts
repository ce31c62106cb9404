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

/** Whether the player sits there. */
export const isJoined = (banquet: Banquet.Banquet): boolean =>
  guestsOf(banquet).some(({ roleId }) => roleId === RoleId);
