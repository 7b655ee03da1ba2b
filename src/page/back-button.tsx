import { ArrowLeft } from 'lucide-react';
import { GuidedWayBack } from '@/attention/attention-dots';
import { navigateBack, navigateTo } from '@/core/navigation';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { useCanGoBack } from './page-history-context';

interface BackButtonProps {
  /** The button opens this page if there is no previous one. */
  defaultHref: string;
  disabled?: boolean;
  placement?: 'header' | 'footer';
  /** Always opens `defaultHref`, even if there is a previous page. */
  replaceDefaultHref?: boolean;
}

export function BackButton({
  defaultHref,
  disabled = false,
  placement = 'header',
  replaceDefaultHref = false,
}: BackButtonProps) {
  const { t } = useTranslation();
  const canGoBack = useCanGoBack();
  const goBack = () =>
    !replaceDefaultHref && canGoBack
      ? navigateBack()
      : navigateTo(defaultHref, { action: 'replace', direction: 'back' });
  const inFooter = placement === 'footer';
  return (
    <CircleButton
      aria-label={t.ui.word.back}
      data-testid="page-back-button"
      data-fast-taps="each"
      data-default-href={defaultHref}
      disabled={disabled}
      onClick={goBack}
      size={inFooter ? 'lg' : 'sm'}
      variant={inFooter ? 'default' : 'outline'}
      vectorIcon={ArrowLeft}
      vectorIconClassName="rtl:-scale-x-100"
    >
      <GuidedWayBack />
    </CircleButton>
  );
}
