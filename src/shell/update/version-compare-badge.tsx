/*
 * Renders the installed version, followed either by an up-to-date badge or by an arrow, the latest
 * version and, if there is a label, a badge for the type of update.
 */
import { ArrowRight } from 'lucide-react';
import { useTranslation } from '@/i18n-shared';
import { Badge } from '@/kit/badge';

interface VersionCompareBadgeProps {
  /**
   * False gives the up-to-date badge even if `latest` differs from `version`. True with equal
   * versions gives it as well.
   */
  attention: boolean;
  /**
   * Only picks the color of the type badge, red instead of green, so it has no effect without
   * `typeLabel`.
   */
  forced?: boolean;
  latest: string;
  /** Says whether the update is required or optional. */
  typeLabel?: string;
  version: string;
}

export function VersionCompareBadge({
  attention,
  forced = false,
  latest,
  typeLabel,
  version,
}: VersionCompareBadgeProps) {
  const { status } = useTranslation().t.ui.release;
  return (
    <span data-testid="release-version-compare" className="inline-flex flex-wrap items-center gap-2 text-sm">
      <bdi className="tabular-nums">{version}</bdi>
      {!attention || version === latest ? (
        <Badge data-testid="release-up-to-date-badge" className="bg-green-800 text-white">
          {status.upToDate}
        </Badge>
      ) : (
        <>
          <ArrowRight aria-hidden className="size-4 rtl:-scale-x-100" />
          <bdi className="font-semibold text-gold tabular-nums">{latest}</bdi>
          {typeLabel && (
            <Badge
              data-testid="release-update-type-badge"
              className={forced ? 'bg-red-800 text-white' : 'bg-green-800 text-white'}
            >
              {typeLabel}
            </Badge>
          )}
        </>
      )}
    </span>
  );
}
