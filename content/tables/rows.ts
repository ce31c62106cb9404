import type { CityTables } from './city/city.rows';
import type { BasisTables } from './common/basis.rows';
import type { GearTables } from './gear/gear.rows';
import type { HeroesTables } from './heroes/heroes.rows';
import type { GuideTables } from './main/guide.rows';
import type { StageTables } from './main/stage.rows';
import type { WelfareTables } from './offers/welfare.rows';
import type { LegionTables } from './social/legion.rows';
import type { TroopsTables } from './troops/troops.rows';
import type { TrialsTables } from './war/trials.rows';
import type { WarTables } from './war/war.rows';

/** The row type of every table. A table is one object from row id, as text, to row. */
export interface Tables
  extends BasisTables,
    GuideTables,
    HeroesTables,
    GearTables,
    TroopsTables,
    StageTables,
    CityTables,
    TrialsTables,
    WarTables,
    LegionTables,
    WelfareTables {}
