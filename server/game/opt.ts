/** What happens to an entry of a list that the client keeps. */
export enum Opt {
  Add = 1,
  Replace,
  Remove,
}
