/** Ids of the error table that the server sends. */
export enum ErrorId {
  LoggedInElsewhere = 7,
}

/** Thrown by a handler to turn a request down: the player is told, nothing else happens. */
export class Refusal extends Error {
  readonly id: ErrorId;
  readonly args: string[];

  constructor(id: ErrorId, ...args: string[]) {
    super(`refused with error ${ErrorId[id]}`);
    this.id = id;
    this.args = args;
  }
}
