/*
 * Gathers the handlers of the models into one table, keyed first by model and then by request. The
 * types tie both levels to ProtoMap, so a handler under a name that the protocol lacks does not
 * compile. Both levels are optional, so whoever looks a handler up must expect to find none.
 */
import type { ProtoMap } from '../../../content/made/messages';
import type { Player } from '../player';
import type { Request } from '../protocol';
import { Activity } from './Activity';
import { Alliance } from './Alliance';
import { AllianceOreWar } from './AllianceOreWar';
import { Arena } from './Arena';
import { Bag } from './Bag';
import { Card } from './Card';
import { Chat } from './Chat';
import { Count } from './Count';
import { Cruise } from './Cruise';
import { DailyPass } from './DailyPass';
import { DigOre } from './DigOre';
import { Drill } from './Drill';
import { DZBoss } from './DZBoss';
import { Flag } from './Flag';
import { Friend } from './Friend';
import { Gear } from './Gear';
import { Gift } from './Gift';
import { History } from './History';
import { Kaiwu } from './Kaiwu';
import { Login } from './Login';
import { LogoutRwd } from './LogoutRwd';
import { Mail } from './Mail';
import { MainCity } from './MainCity';
import { MainPass } from './MainPass';
import { Mall } from './Mall';
import { OpenFunction } from './OpenFunction';
import { RankList } from './RankList';
import { RedPacket } from './RedPacket';
import { RisePass } from './RisePass';
import { Role } from './Role';
import { Setting } from './Setting';
import { Strategy } from './Strategy';
import { System } from './System';
import { Task } from './Task';
import { TaskDaily } from './TaskDaily';
import { Title } from './Title';
import { TongQueTan } from './TongQueTan';
import { WeaponFight } from './WeaponFight';
import { WorldBoss } from './WorldBoss';

/**
 * A model's handlers, by the name of the request. Each answers and pushes through its player, and runs to its end
 * before the next request of anybody starts.
 */
export type Handlers<Model extends keyof ProtoMap> = {
  /**
   * The request's type follows from its name, which is why handlers can take their parameters
   * apart without annotations. A request left out of a model still compiles.
   */
  [Name in keyof ProtoMap[Model]]?: (player: Player, request: Request<ProtoMap[Model][Name]>) => void;
};

/**
 * Each entry is checked against the messages of its own model. A new model has to be imported and
 * listed here as well: the compiler does not complain about one that is absent.
 */
export const models: { [Model in keyof ProtoMap]?: Handlers<Model> } = {
  Activity,
  Alliance,
  AllianceOreWar,
  Arena,
  Bag,
  Card,
  Chat,
  Count,
  Cruise,
  DZBoss,
  DailyPass,
  DigOre,
  Drill,
  Flag,
  Friend,
  Gear,
  Gift,
  History,
  Kaiwu,
  Login,
  LogoutRwd,
  Mail,
  MainCity,
  MainPass,
  Mall,
  OpenFunction,
  RankList,
  RedPacket,
  RisePass,
  Role,
  Setting,
  Strategy,
  System,
  Task,
  TaskDaily,
  Title,
  TongQueTan,
  WeaponFight,
  WorldBoss,
};
