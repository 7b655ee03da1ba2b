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
  /** Brings the code of its form. */
  load?(): Promise<unknown>;
  onClick(): unknown;
}

/** Where the menu was opened. */
export interface PlayerMenuContext {
  /** The text of the message beside which the player stands. */
  chatMessage?: string;
  /** The list of the own guild's members. */
  guild?: boolean;
}

/** Players stand in every corner of the game, forms only behind their menus. */
const forms = {
  chat: () => import('../chat/private-message-dialog'),
  mail: () => import('../mail/send-mail-dialog'),
  report: () => import('../report/report-dialog'),
};

const inPairs = <T>(list: readonly T[]) =>
  Array.from({ length: Math.ceil(list.length / 2) }, (_, index) => list.slice(index * 2, index * 2 + 2));

/** What can be done with a player, in the rows in which it shows. */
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
  if (id === playerStore.id) return [[view]];
  const add = { key: 'add', icon: UserPlus, label: menu.add, onClick: () => ContactService.add(id) };
  const chat = {
    key: 'chat',
    icon: MessageCircle,
    label: menu.chat,
    load: forms.chat,
    onClick: async () => (await forms.chat()).openSendPrivateMessageDialog(id),
  };
  const mail = {
    key: 'mail',
    icon: Mail,
    label: menu.mail,
    load: forms.mail,
    onClick: async () => (await forms.mail()).openSendMailDialog(id),
  };
  const report = {
    key: 'report',
    icon: Flag,
    label: menu.report,
    load: forms.report,
    onClick: async () => (await forms.report()).openReportDialog(player, context.chatMessage),
  };
  const block = { key: 'block', icon: Ban, label: menu.block, onClick: () => openBlockPlayerDialog(id) };
  return [
    contactStore.contactType(id) === null ? [view, add] : [view],
    [chat, mail],
    ...inPairs(context.guild ? memberActions(t, id) : []),
    [report, block],
  ];
}
