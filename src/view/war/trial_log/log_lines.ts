import { WHOLE } from '../../../../content/rules/attributes';
import { partOf } from '../../../../content/rules/guidance';
import { countText } from '../../../../content/rules/terms';
import { playerText } from '../../../../content/schema/player_text';
import { i18n } from '../../../helpers/i18n';
import { addRtColor, nameOnDark, setItemRichtext } from '../../../helpers/texts/markup';
import { getItemDataAtStr, getRewardItemData, multiplied, type RewardEntry } from '../../../helpers/things/rewards';
import { getDateByTimeString } from '../../../helpers/time';
import { look } from '../../../kit/text';
import { Config } from '../../../tables/config';

/** A victory in the training of horses. */
interface Victory {
  /** `horsepass` row. */
  horselv: number;
  time: number;
  /** So many times the reward. */
  multiple?: number;
}

/** A painting of the terrace that was guided: by the player, or one of the player's by others. */
interface Guidance {
  type: number;
  /** `tongque` row. */
  id: number;
  time: number;
  /** The guides' share of the reward, in 1/10000. */
  rate: number;
  tongName: string;
  otherName: string;
}

/** What has happened at a trial, by the kind of line that tells it. */
export type LogEntry =
  | ({ showType: 1; name?: string } & Victory)
  | ({ showType: 2 } & Victory)
  | { showType: 3; time: number; name: string }
  | ({ showType: 4 } & Guidance)
  | { showType: 5; str: string };

const TEXT = {
  victory: 1001325,
  ownVictory: 1001326,
  visitor: 1001355,
  guided: 1001356,
  ownGuided: 1001417,
};
const GUIDED_OTHERS = 1;

/** An entry of a trial's log as markup. */
export function lineOf(entry: LogEntry): string {
  switch (entry.showType) {
    case 1:
      return i18n(TEXT.victory, dateOf(entry), nameOf(entry.name), ...victory(entry));
    case 2:
      return i18n(TEXT.ownVictory, dateOf(entry), ...victory(entry));
    case 3:
      return i18n(TEXT.visitor, dateOf(entry), nameOf(entry.name));
    case 4:
      return guidance(entry);
    case 5:
      return entry.str;
    default:
      return '';
  }
}

const dateOf = ({ time }: { time: number }) =>
  addRtColor(getDateByTimeString(time, true, false, false), look.onDark.color);

const nameOf = (name = '') => addRtColor(playerText(name), look.accent.color);

const thingsOf = (things: readonly RewardEntry<number>[]) =>
  things.map(({ id, count }) => setItemRichtext(id, null, countText(count))).join(' ');

function victory({ horselv, multiple }: Victory): [enemy: string, gains: string] {
  const { robotname = '', winreward = 0 } = Config('horsepass')?.[horselv] ?? {};
  const gains = getRewardItemData(winreward, false);
  return [robotname, thingsOf(multiplied(gains, multiple))];
}

function guidance(entry: Guidance): string {
  const { type, id, rate } = entry;
  const { reward, quality } = Config('tongque')?.[id] ?? {};
  const [painter, guide] = [entry.tongName, entry.otherName].map(name => playerText(name));
  const gains = (share: number) => thingsOf(partOf(getItemDataAtStr(reward, false), share));
  return type === GUIDED_OTHERS
    ? i18n(TEXT.guided, dateOf(entry), nameOnDark(painter, quality), gains(rate))
    : i18n(TEXT.ownGuided, dateOf(entry), painter, nameOnDark(guide, quality), gains(WHOLE - rate));
}
