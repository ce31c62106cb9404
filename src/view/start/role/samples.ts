import { Config } from '../../../tables/config';
import type { Samples } from '../../dev/kit/sample';

const ROLES = [1, 4, 6];

export const samples: Samples = {
  role_create: {},
  role_create_unit: {
    rows: ROLES,
    made: (unit, place) => unit.setInfo(Config('roleimage')![ROLES[place]], () => {}),
    filled: (unit, place) => unit.showLight(!place),
  },
};
