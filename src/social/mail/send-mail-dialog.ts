/*
 * Feeds the shared write dialog with the wording, length limits, countdown and send step for a
 * mail, and opens it for one recipient.
 */
import { eventBus } from '@/core/event-bus';
import { currentTranslation } from '@/i18n-shared';
import { type WriteDialogOptions, openWriteDialog } from '../player/write-dialog';
import { MAIL_MAX_LENGTH, MAIL_MIN_LENGTH } from './mail-length';
import { MailService } from './mail-service';
import { mailStore } from './mail-store';

const LETTER: WriteDialogOptions = {
  texts({ ui: { mail } }) {
    return { title: mail.sendTitle, tooShort: mail.content.minLen, tooLong: mail.content.maxLen };
  },
  minLength: MAIL_MIN_LENGTH,
  maxLength: MAIL_MAX_LENGTH,
  secondsLeft: () => mailStore.disable,
  async send(playerId, text) {
    // A falsy result ends the step before the success notice is emitted, so the notice only
    // follows a mail that the service reported as created.
    if (!(await MailService.create(playerId, text))) return false;
    void eventBus.emit('notifier', 'success', currentTranslation.t.ui.mail.sendSuccess);
    return true;
  },
};

export const openSendMailDialog = (playerId: string) => openWriteDialog(playerId, LETTER);
