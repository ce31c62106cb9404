import type { BasisTables } from './rows/basis';
import type { CityTables } from './rows/city';
import type { GearTables } from './rows/gear';
import type { GuideTables } from './rows/guide';
import type { HeroesTables } from './rows/heroes';
import type { LegionTables } from './rows/legion';
import type { StageTables } from './rows/stage';
import type { TrialsTables } from './rows/trials';
import type { TroopsTables } from './rows/troops';
import type { WarTables } from './rows/war';
import type { WelfareTables } from './rows/welfare';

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
