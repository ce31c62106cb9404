/*
 * Checks the two limits on articles against a test world: a role's like counts once, and the
 * preview pays once while an ordinary article is refused. Likes are read through a second role,
 * which shows that the count is shared.
 */
import { expect, test } from 'vitest';
import { refused } from '../../../test/role';
import { useWorld } from '../../../test/world';
import { proto } from '../protocol';
import { ErrorId } from '../refusal';

const { MsgStrategyInfoReq, MsgStrategyAgreeReq, MsgStrategyRwdReq } = proto.Strategy;
const [ARTICLE, PREVIEW] = [1, 9];

const stage = useWorld();

test('an article is liked once by everybody', async () => {
  const [one, other] = [await stage.startRole('子敬'), await stage.startRole('子瑜')];
  const count = async () => {
    const { MsgStrategyInfoRsp } = await other.ask(MsgStrategyInfoReq);
    return MsgStrategyInfoRsp!.agreeList!.find(({ id }) => id === ARTICLE)!.count;
  };
  // The count need not start at 0, so the test compares with this value. Both roles exist by now,
  // so the number of people stays the same.
  const before = await count();
  for (const _ of [1, 2]) {
    const { MsgStrategyAgreeRsp: told } = await one.ask(MsgStrategyAgreeReq, { id: ARTICLE });
    // The second like gets the same answer as the first, not an error.
    expect(told).toEqual({ id: ARTICLE, count: before + 1 });
  }
  expect(await count()).toBe(before + 1);
});

test('the preview is rewarded once, other articles never', async () => {
  const role = await stage.startRole('元直');
  const noReward = refused(ErrorId.NoReward);
  expect(await role.ask(MsgStrategyRwdReq, { id: ARTICLE })).toMatchObject(noReward);
  expect(await role.ask(MsgStrategyRwdReq, { id: PREVIEW })).toMatchObject({ MsgStrategyRwdRsp: { id: PREVIEW } });
  expect(await role.ask(MsgStrategyRwdReq, { id: PREVIEW })).toMatchObject(noReward);
});
