/** Callbacks by button, each known by a number of its own. */
export class ButtonCalls<Call> {
  private last = 0;
  private readonly calls = new Map<number, Map<number, Call>>();

  add(btnId: number, call: Call): number {
    const calls = this.calls.get(btnId);
    if (calls) calls.set(++this.last, call);
    else this.calls.set(btnId, new Map([[++this.last, call]]));
    return this.last;
  }

  remove(id: number): void {
    for (const calls of this.calls.values()) if (calls.delete(id)) return;
  }

  has(btnId: number): boolean {
    return !!this.calls.get(btnId)?.size;
  }

  /** The earliest that is still registered. */
  first(btnId: number): Call | undefined {
    return this.calls.get(btnId)?.values().next().value;
  }

  /** Takes one of a button out, or all of them. */
  take(btnId: number, id?: number): Call[] {
    const calls = this.calls.get(btnId);
    const taken = [...(calls ?? [])].filter(([each]) => id === undefined || each === id);
    for (const [each] of taken) calls?.delete(each);
    return taken.map(([, call]) => call);
  }
}
