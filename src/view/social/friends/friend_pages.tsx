import type { Children, Members } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import row from './friend_list_unit.prefab';
import type { friend_page } from './friend_page';

interface FriendPageProps {
  /** The script's members. */
  ui: Members<friend_page>;
  /** What is said where nobody is. */
  empty?: string;
  picture: 'table' | 'drum';
  /** Room for what stands above the list, and below. */
  above?: number;
  below?: number;
  children?: Children;
}

/** Of the title and the tabs, which belong to the screen that shows the page. */
const HEADER = 96;
const TABS = 202;

/** People in a list, on the panel of the screen that opens this over itself. */
export const FriendPage = ({ ui, empty = '', picture, above = 0, below = 0, children }: FriendPageProps) => (
  <node {...full}>
    <node width={720} top={HEADER} bottom={0} centerX={0}>
      <List bind={ui.svFriends} item={row} width={644} spacing={8} top={TABS + above} bottom={30 + below} centerX={0} />
      <Empty node={ui.ndEmpty} label={ui.lbEmpty} picture={picture} text={empty} active={false} />
      {children}
    </node>
  </node>
);
