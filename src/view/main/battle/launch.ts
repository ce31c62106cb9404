import type { Descriptor, Sent } from '../../../../content/made/messages';
import { tell } from '../../../helpers/tell';
import { getCurTimestamp } from '../../../helpers/time';

const BATTLE_IS_OPEN = 1001429;
const NO_TRY_LEFT = 1001205;
const BATTLE = ['battle_load_sys', 'battle_scene_sys', 'fight_bat_sys'] as const;
/** In which a battle that was asked for has begun, in milliseconds. */
const BEGINNING = 3000;
let askedAt = Number.NEGATIVE_INFINITY;

/** Tells the player when another battle has not been seen to its end. */
export function isBattleOpen(): boolean {
  const isBeginning = getCurTimestamp() - askedAt < BEGINNING;
  const isOpen = isBeginning || BATTLE.some(name => kivra.ViewMgr.getUIByName(name));
  if (isOpen) tell(BATTLE_IS_OPEN);
  return isOpen;
}

interface Challenge {
  /** Whom it is against, or where it is: for its title. */
  name?: string;
  /** What a victory brings, where the server does not tell that. */
  gains?: typeof ProReward;
}

/** Asks the server for a battle, which is open from now on: a second tap must not ask for another one. */
export function askForBattle<M>(
  { name = '', gains = null }: Challenge,
  request: Descriptor<M>,
  fields?: Sent<M>,
): void {
  globalThis.ProName = name;
  globalThis.ProReward = gains;
  askedAt = getCurTimestamp();
  kivra.Net.request(request, fields);
}

/** The battle has begun, or the server has refused it: from now on only its view tells that one is open. */
export function forgetBattle(): void {
  askedAt = Number.NEGATIVE_INFINITY;
}

/** Tells the player when no try is left. */
export function hasTries(left = 0): boolean {
  if (left <= 0) tell(NO_TRY_LEFT);
  return left > 0;
}
