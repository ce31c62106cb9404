export interface Tables {
  err: { content: string };
}
