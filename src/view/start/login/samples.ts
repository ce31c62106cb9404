/*
 * Names the views to show as samples, one with data.
 */
import type { Samples } from '../../dev/kit/sample';

export const samples: Samples = {
  loading_login_sys: {},
  login_scenery: {},
  login_reconnect_pop: { data: { type: 2 } },
};
