/** Rows of the error table that the server sends. */
export enum ErrorId {
  /** The server is at fault. Whatever a player can't do has a reason of its own. */
  Unavailable = 1,
  NotLoggedIn = 2,
  TokenExpired = 3,
  ServerClosed = 4,
  NoRole = 5,
  HasRole = 6,
  LoggedInElsewhere = 7,
  NoTester = 8,
  UnknownCommand = 9,
  WrongArguments = 10,
  WrongGiftCode = 11,
  GiftCodeUsed = 12,
  /** Not earned yet, or taken before. */
  NoReward = 13,
  TooPoor = 14,
  /** No tries are left today, or none to buy. */
  UsedUp = 15,
  /** Somebody speaks without a pause. */
  TooFast = 16,
  /** Nothing is left of an offer, or it has gone. */
  SoldOut = 17,
  NothingChosen = 18,
  /** Nobody takes the money for a purchase. */
  NoPayment = 19,
  /** It stands in the library already: there it is studied. */
  BookOpen = 20,
  /** Something that it asks for is not there yet. */
  Unmet = 21,
  /** Of functions: the player has not come far enough. */
  Closed = 22,
  /** Of activities. */
  Over = 23,
  /** The player's own hero has to come first. */
  LowLevel = 24,
  /** There is no next level, or no more room. */
  AtMost = 25,
  /** The player does not have this, or not any more. */
  Missing = 26,
  /** Something else has to end first. */
  Busy = 27,
  /** Who was to be fought is not there. */
  Gone = 28,
  /** One is enough. */
  Owned = 29,
  NoHero = 30,
  /** Of legions: none there, one already, no room, no right. */
  NoLegion = 31,
  InLegion = 32,
  LegionFull = 33,
  NoOffice = 34,
  /** Asked before, or too many others. */
  Requested = 35,
  /** The leader has been there lately. */
  InOffice = 36,
  /** Of what somebody says: nothing, or too much. */
  WrongLength = 37,
  /** Nobody has this id. */
  NoPerson = 38,
  /** Only friends write to each other. */
  NoFriend = 39,
  /** Of armies: their country holds nothing beside that city. */
  NoWay = 40,
  /** Nobody attacks the capital of a country. */
  Capital = 41,
  /** A team has to recover first. */
  Tired = 42,
  /** Of the patrol: who was driven away comes back later. */
  Resting = 43,
  /** Of red packets: others were faster. */
  TooLate = 44,
  /** Of the legion war: who has fought for one legion fights for no other. */
  OtherLegion = 45,
  /** Of armies: their country holds a city beside that one, but no road to it. */
  CutOff = 46,
  NameTaken = 37028,
  /** Too short or too long, or with words or signs that names must not have. */
  NameRefused = 37029,
}

/**
 * Thrown by a handler to turn a request down; the player is told why, or without a reason that something is missing.
 * Check first, then change anything.
 */
export class Refusal extends Error {
  readonly args: string[];

  constructor(
    readonly errorId = ErrorId.Unmet,
    ...args: string[]
  ) {
    super(`refused: ${ErrorId[errorId]}`);
    this.args = args;
  }
}

/** What a request is about; refuses when there is no such thing. */
export function existing<T>(thing: T | undefined): T {
  if (!thing) throw new Refusal(ErrorId.Missing);
  return thing;
}
