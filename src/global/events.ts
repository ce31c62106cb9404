import type { Replies } from '../../content/made/messages';

/** What the client tells itself. */
type ClientEvent =
  | 'AdventureRedPoint'
  | 'AUTO_POP_PAGE_EVENT'
  | 'AutoRunClose'
  | 'CenterRedPoint'
  | 'changechsoose'
  | 'ChatNoRedPoint'
  | 'ClickMainCenterCity'
  | 'DrawCardTime'
  | 'DzBsssTime'
  | 'EnterBattleInfo'
  | 'HaveCloseAllUI'
  | 'LegionWarTime'
  | 'LoadBGFinished'
  | 'LOCAL_ADMONISH_RED_POINT'
  | 'LOCAL_CONVOY_RED_POINT'
  | 'LOCAL_LIMIT_ACT_LIST_RED_POINT'
  | 'LOCAL_LIMIT_ACT_UPDATE'
  | 'LOCAL_RICH_RED_POINT'
  | 'LOCAL_TIMING_RED_POINT'
  | 'LOGIN_INFO'
  | 'NetReconnected'
  | 'openChat'
  | 'OpenCardView'
  | 'ReadFriendMsg'
  | 'UpdateActData'
  | 'UpDataCardForma'
  | 'UpDataExterior'
  | 'WorldPostTime';

/** Whatever can be listened to. */
export type Event = keyof Replies | ClientEvent;
