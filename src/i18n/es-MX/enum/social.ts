/*
 * Mexican Spanish wording for accounts, chat, contacts, guild ranks, mail and player reports.
 * Every table uses enumTexts except the report types, which use enumNames because some carry a
 * warning after the name.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  AuthProvider,
  ChatChannel,
  CommunityMediaStatus,
  ContactType,
  GuildPosition,
  MailStatus,
  TextCheckType,
} from '@/proto-enums';

export const authProvider = enumTexts(AuthProvider, {
  username: 'Nombre de usuario',
  email: 'Correo electrónico',
  google: 'Cuenta de Google',
  apple: 'Cuenta de Apple',
  guest: 'Invitado',
});

/**
 * Keys here and in contactType are uppercase, unlike the other tables, and have to keep that
 * spelling to line up with their enums.
 */
export const chatChannel = enumTexts(ChatChannel, {
  PUBLIC: 'Público',
  GUILD: 'Gremio',
  PRIVATE: 'Privado',
});

export const communityMediaStatus = enumTexts(CommunityMediaStatus, {
  pendingReview: 'Pendiente de revisión',
  approved: 'Aprobado',
  rejected: 'Rechazado',
});

export const contactType = enumTexts(ContactType, {
  PENDING: 'Pendientes',
  FRIEND: 'Amigos',
  BLOCKED: 'Bloqueados',
  APPROVABLE: 'Pendiente de aprobación',
});

/**
 * Guild dialogs point at these entries by path, as in [enum:guildPosition.officer], so renaming
 * this export or its keys also affects those texts.
 */
export const guildPosition = enumTexts(GuildPosition, {
  member: 'Miembro',
  officer: 'Oficial',
  leader: 'Líder',
});

export const mailStatus = enumTexts(MailStatus, {
  unread: 'Sin leer',
  claimable: 'Por reclamar',
  read: 'Leído',
  claimed: 'Reclamado',
});

/**
 * Built from TextCheckType although the export is called reportType. The second text, present for
 * playerName and chat, tells the reporter what happens to the player after several reports.
 */
export const reportType = enumNames(TextCheckType, {
  guildName: ['Nombre del gremio'],
  playerName: [
    'Nombre del jugador',
    'Si varios jugadores reportan su nombre, el jugador ya no podrá iniciar sesión.',
  ],
  chat: ['Mensaje de chat', 'Si varios jugadores reportan sus mensajes, el jugador será silenciado.'],
  email: ['Correo'],
  communityPost: ['Publicación'],
  communityComment: ['Comentario'],
});
