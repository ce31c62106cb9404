import type { FrameSheet, SkeletonFile } from '../../schema/animation';
import { effectFile } from './effects';
import { roleFile } from './role';

type Files = (name: string) => FrameSheet | SkeletonFile | undefined;

const folders: Record<string, Files> = {
  effect: effectFile,
  role: roleFile,
};

/** The JSON beside the picture of an animation at a path such as art/effect/hit, if there is one. */
export function animation(path: string): FrameSheet | SkeletonFile | undefined {
  const [root, folder, ...name] = path.split('/');
  return root === 'art' && Object.hasOwn(folders, folder) ? folders[folder](name.join('/')) : undefined;
}
