import type { Translator } from '@/i18n-shared';
import type { TabDef } from '@/page';
import { CommunityBoard, COMMUNITY_BOARD_LIST, FeatureType } from '@/proto-enums';

export const COMMUNITY_FEATURE_TYPE = FeatureType.community;

const { announcement, general, feedback } = CommunityBoard;

export const isCommunityBoard = (board: number): board is CommunityBoard =>
  COMMUNITY_BOARD_LIST.includes(board);

export const communityBoardName = (t: Translator, board?: CommunityBoard | null) =>
  t.ui.community.board[CommunityBoard[board ?? general]] ?? t.ui.community.board.general;

const boardTab = (board: CommunityBoard): TabDef => ({
  tab: String(board),
  render: (t) => communityBoardName(t, board),
});

export const COMMUNITY_BOARD_TABS = [announcement, general, feedback].map(boardTab);

export const COMMUNITY_MINE_TAB_ALL = 'all';
export const COMMUNITY_MINE_TAB_FAVORITES = 'favorites';

/** The tabs of the page with the player's own posts and favorites. */
export const COMMUNITY_MINE_TABS: readonly TabDef[] = [
  { tab: COMMUNITY_MINE_TAB_ALL, render: (t) => t.ui.community.mineAll },
  ...[general, feedback].map(boardTab),
  { tab: COMMUNITY_MINE_TAB_FAVORITES, render: (t) => t.ui.community.mineFavorites },
];

/** Returns the board of a tab in `COMMUNITY_MINE_TABS`. Undefined if the tab shows all boards. */
export const mineTabBoard = (tab: string) => [general, feedback].find((board) => String(board) === tab);
