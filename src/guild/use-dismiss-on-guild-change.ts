import { useState } from 'react';
import type { Dismiss } from '@/kit/dialog-manager';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { guildStore } from './guild-store';

/** Closes a dialog about the player's guild when the player leaves or is removed. */
export function useDismissOnGuildChange(dismiss: Dismiss) {
  const { guildId } = guildStore;
  const [initialGuildId] = useState(guildId);
  useDismissWhen(guildId !== initialGuildId, dismiss);
}
