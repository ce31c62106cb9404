import { RduLists } from '../src/newReducer';

/** Lets messages, each "Model.Name" with its fields, follow each other on one slice. */
export function fold(slice: object, ...messages: [name: string, fields?: object][]): unknown {
  let now: unknown = structuredClone(slice);
  for (const [name, fields = {}] of messages) {
    const [model, message] = name.split('.');
    now = RduLists[model]![message]!(now as never, structuredClone(fields) as never, '') ?? now;
  }
  return now;
}
