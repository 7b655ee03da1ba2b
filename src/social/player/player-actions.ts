/*
 * Builds the rows of buttons that the player menu shows for one player. The rows depend on who the
 * player is: the own player, an existing contact or someone else, and on whether the caller asked
 * for guild actions. Actions with a `load` function let the menu fetch the dialog code first and
 * run `onClick` afterwards.
 */
import { Ban, Eye, Flag, Mail, MessageCircle, UserPlus } from 'lucide-react';
import type { ComponentType } from 'react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { memberActions } from '@/guild/members/member-actions';
import type { Translator } from '@/i18n-shared';
import { playerStore } from '@/player/player-store';
import { openBlockPlayerDialog } from '../contact/contact-dialogs';
import { ContactService } from '../contact/contact-service';
import { contactStore } from '../contact/contact-store';
import type { PlayerView } from './player-cache';

export interface PlayerAction {
  key: string;
  icon: ComponentType<{ className?: string }>;
  label: string;
  /** Loads the code of the dialog that `onClick` opens. */
  load?(): Promise<unknown>;
  onClick(): unknown;
}

export interface PlayerMenuContext {
  /** The player's message, so that it can be reported. */
  chatMessage?: string;
  /** Adds the actions for managing a guild member, such as a promotion. */
  guild?: boolean;
}

/** These dialogs load on first use: almost every page contains player menus, but few players open the dialogs. */
const dialogs = {
  // A repeated dynamic import resolves to the same module, so calling `load` and then `onClick`
  // doesn't fetch the code twice.
  chat: () => import('../chat/private-message-dialog'),
  mail: () => import('../mail/send-mail-dialog'),
  report: () => import('../report/report-dialog'),
};

/**
 * Five entries give Math.ceil(5 / 2) = 3 rows, cut at 0–2, 2–4 and 4–6; the last holds one entry
 * because `slice` stops at the end. An empty list gives no rows.
 */
const inPairs = <T>(list: readonly T[]) =>
  Array.from({ length: Math.ceil(list.length / 2) }, (_, index) => list.slice(index * 2, index * 2 + 2));

export function playerActionRows(
  t: Translator,
  player: PlayerView,
  context: PlayerMenuContext = {},
): readonly (readonly PlayerAction[])[] {
  const { id } = player;
  const { menu } = t.ui.player;
  const view = {
    key: 'view',
    icon: Eye,
    label: menu.view,
    onClick: () => navigateTo(ROUTES.TABS_PLAYER_VIEW, { id }),
  };
  // Leaves before the other actions are built, so players can't add, mail, report or block
  // themselves from this menu.
  if (id === playerStore.id) return [[view]];
  const add = { key: 'add', icon: UserPlus, label: menu.add, onClick: () => ContactService.add(id) };
  const chat = {
    key: 'chat',
    icon: MessageCircle,
    label: menu.chat,
    load: dialogs.chat,
    onClick: async () => (await dialogs.chat()).openSendPrivateMessageDialog(id),
  };
  const mail = {
    key: 'mail',
    icon: Mail,
    label: menu.mail,
    load: dialogs.mail,
    onClick: async () => (await dialogs.mail()).openSendMailDialog(id),
  };
  const report = {
    key: 'report',
    icon: Flag,
    label: menu.report,
    load: dialogs.report,
    onClick: async () => (await dialogs.report()).openReportDialog(player, context.chatMessage),
  };
  const block = { key: 'block', icon: Ban, label: menu.block, onClick: () => openBlockPlayerDialog(id) };
  // The menu uses the key of the first action in a row as the React key, so a row must not be
  // empty. "View" guarantees that for the first row, even when "add" is left out because the
  // player already has a contact type. With three guild actions the result has five rows, of which
  // the fourth holds a single action.
  return [
    contactStore.contactType(id) === null ? [view, add] : [view],
    [chat, mail],
    ...inPairs(context.guild ? memberActions(t, id) : []),
    [report, block],
  ];
}
