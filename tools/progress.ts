const { stdout } = process;
/** Where lines cannot be written anew, so many tell how far something has come. */
const LINES = 4;

/** Tells how far a long work has come, which has so many parts; the function that it gives is called after each. */
export function progress(work: string, parts: number): () => void {
  let done = 0;
  const tell = () => {
    const share = `${work}: ${done} of ${parts}`;
    if (stdout.isTTY) stdout.write(`\r${share}${done === parts ? '\n' : ''}`);
    else if (done % Math.ceil(parts / LINES) === 0 || done === parts) console.log(share);
  };
  if (parts) tell();
  return () => {
    done++;
    tell();
  };
}
