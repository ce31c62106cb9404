import { buildContent, isStale } from '../tools/content';

/** Tests go by what is made of tables, messages and prefabs. */
export default async () => {
  if (isStale()) await buildContent();
};
