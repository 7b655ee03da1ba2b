/*
 * Renders one row of the mail list with the sender, title, age and status. The row keeps no state:
 * the tab decides whether it is selected or guided and handles the click. The sender's name is
 * shown only for mails from players, and the red dot comes from the record.
 */
import { observer } from 'mobx-react-lite';
import type { MouseEvent } from 'react';
import { AttentionDot, GuidedBadge } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { TimeFormat } from '@/i18n-shared/time-format';
import { mergeClassNames } from '@/kit/class-names';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { pressProps } from '@/kit/press-props';
import { MailStatus } from '@/proto-enums';
import { PlayerName } from '../../player/player-entry';
import type { MailRecord } from '../mail-record';
import { mailTitle } from '../mail-text';
import { MailSender } from './mail-sender';

/**
 * The `Record` type requires an entry for each status, so a new status doesn't compile until it
 * has a style here. Statuses that still need the player stand out in color, while finished ones
 * are muted.
 */
const STATUS_CLASSES: Readonly<Record<MailStatus, string>> = {
  [MailStatus.unread]: 'text-gold',
  [MailStatus.claimable]: 'text-emerald-300',
  [MailStatus.read]: 'text-muted-foreground',
  [MailStatus.claimed]: 'text-muted-foreground opacity-70',
};

interface MailEntryProps {
  mail: MailRecord;
  /**
   * Adds the gold border and `aria-current`. When false, the attribute is left out, because React
   * would otherwise write it as "false".
   */
  selected: boolean;
  /** Whether the onboarding guide marks this mail. */
  guided: boolean;
  /**
   * Gets the event because the tab uses `currentTarget`, the element of this row, to scroll it
   * back into view.
   */
  onClick(event: MouseEvent<HTMLElement>): void;
}

export const MailEntry = observer(function MailEntry({ mail, selected, guided, onClick }: MailEntryProps) {
  const { t } = useTranslation();
  const { status } = mail;
  return (
    <div
      data-testid="mail-entry"
      aria-current={selected || undefined}
      {...pressProps(onClick)}
      className={mergeClassNames(
        PANEL_CLASS,
        'relative mb-2 flex cursor-pointer items-center gap-3 p-2',
        selected && 'border-gold',
      )}
    >
      <MailSender mail={mail} />
      <div className="min-w-0 flex-1">
        <p className="truncate font-medium">
          <bdi>{mailTitle(t, mail)}</bdi>
        </p>
        <p className="flex gap-2 text-xs text-muted-foreground">
          {!mail.system && (
            <span className="truncate">
              <PlayerName id={mail.fromId} />
            </span>
          )}
          <time className="shrink-0">{TimeFormat.formatPast(t, mail.createdAt)}</time>
        </p>
      </div>
      <span className={mergeClassNames('shrink-0 text-xs font-medium', STATUS_CLASSES[status])}>
        {t.enum.mailStatus[status]}
      </span>
      <AttentionDot value={mail.attention} />
      <GuidedBadge value={guided} />
    </div>
  );
});
