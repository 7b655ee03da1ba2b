import { useState } from 'react';
import type { Dismiss } from '@/kit/dialog-manager';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { guildStore } from './guild-store';

/** Closes a dialog when the player joins or leaves a guild, for example on another device. */
export function useDismissOnGuildChange(dismiss: Dismiss) {
  const { guildId } = guildStore;
  const [initialGuildId] = useState(guildId);
  useDismissWhen(guildId !== initialGuildId, dismiss);
}
