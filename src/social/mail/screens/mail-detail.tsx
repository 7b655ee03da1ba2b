/*
 * Shows an opened mail with its sender, text, rewards and actions. Rendering it also marks the
 * mail as read. The buttons depend on the record: they call `MailService` to claim or delete,
 * `mailStore` to translate, and the send dialog to reply. The small components are observers of
 * their own, so a change to the mail can update one part without the others.
 */
import { Languages } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { GuidedBadge } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { AsyncCircleButton } from '@/kit/circle-button';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { Separator } from '@/kit/separator';
import { TranslatedOriginal } from '@/kit/translated-original';
import { playerStore } from '@/player/player-store';
import { MailStatus } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import { onboardingGuide } from '@/shell/guide/onboarding-guide';
import { PlayerName } from '../../player/player-entry';
import { isRealId } from '../../player/player-id';
import type { MailRecord } from '../mail-record';
import { MailService } from '../mail-service';
import { mailStore } from '../mail-store';
import { displayContent, mailTitle, originalContent } from '../mail-text';
import { openSendMailDialog } from '../send-mail-dialog';
import { MailSender } from './mail-sender';

interface MailProps {
  mail: MailRecord;
}

/**
 * Belongs below a translation. Without one, `displayContent` already shows the original, and it
 * would appear twice.
 */
const MailOriginalContent = observer(function MailOriginalContent({ mail }: MailProps) {
  const { t } = useTranslation();
  if (!mail.translatedContent) return null;
  return <TranslatedOriginal sourceLocale={mail.sourceLocale}>{originalContent(t, mail)}</TranslatedOriginal>;
});

const MailRewards = observer(function MailRewards({ mail }: MailProps) {
  const { t } = useTranslation();
  // The rewards are stored as commands. `AssetList` turns them into assets, of which only the
  // gains are shown.
  const { gain } = new AssetList(mail.cmds);
  // Also leaves out the heading, so a mail without rewards has no empty section.
  if (!gain.length) return null;
  return (
    <>
      <Separator className="low:hidden">{t.ui.word.rewards}</Separator>
      <div className="flex flex-wrap justify-center gap-x-1.5 gap-y-1">
        {gain.map((asset, index) => (
          <AssetCell key={index} asset={asset} />
        ))}
      </div>
    </>
  );
});

/**
 * While rewards are waiting, the player can claim but not delete the mail here. When the status
 * changes, "Claim" goes away and the delete button appears at the opposite end of the row.
 * Translating and replying don't depend on the status. A reply needs a real player as the sender,
 * so system mails don't offer it.
 */
const MailActions = observer(function MailActions({ mail }: MailProps) {
  const { t } = useTranslation();
  const claimable = mail.status === MailStatus.claimable;
  return (
    <div className="flex items-center justify-end gap-3">
      {/* Don't show this button where "Claim" was: a second tap would delete the mail. */}
      {!claimable && (
        <AsyncButton
          variant="destructive"
          data-testid="mail-delete"
          className="me-auto"
          onClick={() => MailService.delete(mail.id)}
        >
          {t.ui.mail.remove}
        </AsyncButton>
      )}
      {mail.canTranslate(playerStore.id) && (
        <AsyncCircleButton
          vectorIcon={Languages}
          aria-label={t.ui.mail.translate}
          onClick={() => mailStore.translateMail(mail.id)}
        />
      )}
      {isRealId(mail.fromId) && (
        <AsyncButton variant="outline" onClick={() => openSendMailDialog(mail.fromId)}>
          {t.ui.mail.reply}
        </AsyncButton>
      )}
      {claimable && (
        <AsyncButton variant="bounce" data-testid="mail-claim" onClick={() => MailService.claim(mail.id)}>
          {t.ui.word.claim}
          <GuidedBadge value={onboardingGuide.guidedMailClaimAttention(mail)} />
        </AsyncButton>
      )}
    </div>
  );
});

export const MailDetail = observer(function MailDetail({ mail }: MailProps) {
  const { t } = useTranslation();
  // Runs after the mail is on screen. The tab uses the mail id as the key, so a reloaded record
  // with the same id doesn't mount this component again. Depending on the object itself makes sure
  // that the new record is marked too.
  useEffect(() => mailStore.markRead(mail), [mail]);
  return (
    <article
      data-testid="mail-detail"
      className={`${PANEL_CLASS} mx-auto mb-2 flex min-h-0 max-h-[max(48dvh,min(--spacing(96),62dvh))] w-[calc(100%-1.5rem)] max-w-page flex-col gap-3 p-3 low:mx-0 low:me-3 low:max-h-none low:w-3/5 low:justify-between`}
    >
      <div className="fading-edges fading-list flex min-h-0 flex-col gap-3 overflow-y-auto overscroll-y-contain">
        <div className="flex items-start gap-3">
          <MailSender mail={mail} />
          <div className="flex min-w-0 flex-1 flex-col gap-1">
            <h2 className="font-semibold wrap-anywhere">
              {mail.system ? mailTitle(t, mail) : <PlayerName id={mail.fromId} />}
            </h2>
            <div dir="auto" className="player-words text-sm whitespace-pre-line">
              {displayContent(t, mail)}
            </div>
            <MailOriginalContent mail={mail} />
          </div>
        </div>
        <MailRewards mail={mail} />
      </div>
      <MailActions mail={mail} />
    </article>
  );
});
