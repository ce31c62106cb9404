import { part } from '../../world/roles';
import { answer } from '../answers';
import { distinct } from '../lists';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

const MAX_VALUE = 100;
/** More guides than there can ever be. */
const MOST_GUIDES = 1000;

/** Values by id: 10 any sound, 11 music, 12 its volume, 13 effects, 15 their volume. */
const settings = part<Record<number, number>>('settings', () => ({ 10: 1, 11: 1, 12: 100, 13: 1, 15: 100 }));

/** Ids of the tutorials that need not start again. */
const finishedGuides = part<number[]>('guides', () => []);

answer(proto.Setting.MsgGetSettingListReq, player => {
  const list = Object.entries(settings(player.role)).map(([id, value]) => ({ id: Number(id), value }));
  player.send(proto.Setting.MsgGetSettingListRsp, { list });
});

answer(proto.Setting.MsgChangeSettingReq, (player, { list = [] }) => {
  const own = settings(player.role);
  const changes = list.map(({ id = 0, value = 0 }) => ({ id, value }));
  distinct(changes.map(({ id }) => id));
  const fits = changes.every(({ id, value }) => id in own && value >= 0 && value <= MAX_VALUE);
  if (!fits) throw new Refusal();
  for (const { id, value } of changes) own[id] = value;
  player.send(proto.Setting.MsgSettingUpdate, { list: changes });
});

answer(proto.Setting.MsgGetGuideListReq, player => {
  player.send(proto.Setting.MsgGetGuideListRsp, { list: finishedGuides(player.role) });
});

answer(proto.Setting.MsgAddGuideReq, (player, { id = 0 }) => {
  const finished = finishedGuides(player.role);
  if (id > 0 && !finished.includes(id) && finished.length < MOST_GUIDES) finished.push(id);
});

/** A tutorial begins. It counts when it ends. */
answer(proto.Setting.MsgAddGuideIdReq, () => {});
