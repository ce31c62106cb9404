/*
 * Keeps the entered scene under sceneInfo and merges inspire messages.
 */
import type { Reducers } from '../../newReducer';
import { keepIn, merge } from '../shared/slices';

export const Scene: Reducers<'Scene'> = {
  MsgEnterSceneRsp: keepIn('sceneInfo'),
  MsgInspireRsp: merge,
};
