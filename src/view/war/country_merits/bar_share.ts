/** How far a bar is filled whose marks stand at equal distances, whatever they are worth. */
export function barShare(value: number, marks: readonly number[]): number {
  const next = marks.findIndex(mark => value < mark);
  if (next < 0) return 1;
  const last = marks[next - 1] ?? 0;
  return (next + (value - last) / (marks[next] - last)) / marks.length;
}
