/*
 * Shows the picture next to a mail: a plain hero icon for the system, or the sender's avatar
 * button for a player.
 */
import { HeroRules } from '@/hero/hero-rules';
import { AvatarTile } from '@/kit/tiles';
import { PlayerAvatarButton } from '../../player/player-entry';
import type { MailRecord } from '../mail-record';

export const MailSender = ({ mail }: { mail: MailRecord }) =>
  mail.system ? (
    <AvatarTile icon={HeroRules.icon()} className="w-12 shrink-0" />
  ) : (
    <PlayerAvatarButton playerId={mail.fromId} />
  );
