/*
 * Words connection loss, retries, maintenance and a full server.
 */
import { createTemplate } from '@/i18n-shared/template';

/**
 * retryCountdown agrees with the seconds left: 1 reads "Next attempt in 1 second" and 5 reads
 * "Next attempt in 5 seconds". retryCount is only a label, with no number inside.
 */
export const sys = {
  confirmTip: 'Are you sure?',
  disconnected: 'Connection Lost',
  maintenanceRestarting: 'Server Restarting',
  reconnecting: 'Reconnecting…',
  retryCount: 'Attempts',
  retryCountdown: createTemplate('Next attempt in {1, plural, one {# second} other {# seconds}}'),
  selectServer: 'Select Server',
  serverClosed: 'The server is closed for maintenance.',
  serverClosedHint: 'Please come back in a few minutes.',
  serverFull: 'The Realm Is Full',
  serverFullHint: 'Too many adventurers are online. Please try again in a moment.',
  success: 'Done',
};
