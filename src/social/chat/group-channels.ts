/*
 * Lists the channels with a fixed button, in display order, with their icons.
 */
import { Earth, Shield } from 'lucide-react';
import { ChatChannel } from '@/proto-enums';

export const GROUP_CHANNELS = [
  { channel: ChatChannel.PUBLIC, icon: Earth },
  { channel: ChatChannel.GUILD, icon: Shield },
] as const;
