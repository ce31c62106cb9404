/*
 * Answers a look at somebody by looking the id up among the realm's people and sending what others
 * may see of that person, or NoPerson if the id is unknown.
 */
import { answer } from '../answers';
import { raceRank } from '../city/arena';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

/** A look at another player. */
answer(proto.OtherPeople.MsgOtherPeopleDataReq, (player, { roleId = 0 }) => {
  const person = player.realm.people.byId(roleId);
  if (!person) throw new Refusal(ErrorId.NoPerson);
  const { name, lv, aname, allipos, head, title, outfit, office, riselv, group, fightGroup, gear, flags, troops } =
    person;
  // Gear brings its fields under their message names; flags and troops are renamed.
  player.send(proto.OtherPeople.MsgOtherPeopleDataRsp, {
    roleId,
    name,
    lv,
    aname,
    allipos,
    head,
    title,
    outfit,
    office,
    riselv,
    group,
    fightGroup,
    ...gear,
    flag: flags,
    Corps: troops,
    racerank: raceRank(player.realm, person),
  });
});
