/** Known points, by rising place. */
export type Curve = readonly (readonly [at: number, value: number])[];

/** Between two points of a curve, on a double logarithmic scale; beyond its ends there is nothing new. */
export function along(curve: Curve, at: number): number {
  const next = curve.findIndex(([place]) => place >= at);
  if (next <= 0) return curve[next ? curve.length - 1 : 0][1];
  const [[x0, y0], [x1, y1]] = [curve[next - 1], curve[next]];
  const part = Math.log(at / x0) / Math.log(x1 / x0);
  return y0 ? y0 * (y1 / y0) ** part : y1 * part;
}
