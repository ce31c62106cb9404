/** Hands over numbers from the smallest to the largest, whatever the order in which they came. */
export class Heap {
  private readonly list: number[] = [];

  add(entry: number): void {
    const { list } = this;
    let at = list.length;
    list.push(entry);
    while (at) {
      const above = (at - 1) >> 1;
      if (entry >= list[above]) break;
      list[at] = list[above];
      at = above;
    }
    list[at] = entry;
  }

  take(): number | undefined {
    const { list } = this;
    const first = list[0];
    const last = list.pop();
    if (last !== undefined && list.length) this.sink(last);
    return first;
  }

  private sink(entry: number): void {
    const { list } = this;
    let at = 0;
    for (let below = 1; below < list.length; below = 2 * at + 1) {
      if (below + 1 < list.length && list[below + 1] < list[below]) below++;
      if (entry <= list[below]) break;
      list[at] = list[below];
      at = below;
    }
    list[at] = entry;
  }
}
