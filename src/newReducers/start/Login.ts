import type { Reducers } from '../../newReducer';
import { keepIn, merge } from '../shared/slices';

/** The role with which the player is signed in. */
export const Login: Reducers<'Login'> = {
  MsgLoginRsp: keepIn('roleInfo'),
  MsgCreateRoleRsp: (user: object, { msg: roleId }) => merge(user, { roleInfo: { roleId } }),
};
