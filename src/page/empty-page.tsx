import { X } from 'lucide-react';
import type { ReactNode } from 'react';
import { navigateTo } from '@/core/navigation';
import { type Translator, useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { EmptyState } from '@/kit/empty-state';
import { BackButton } from './back-button';
import { PageContainer, PageContent } from './page-container';
import { ScenicPageHeaderTitle } from './page-header';
import { PageTitle } from './page-title';

interface EmptyPageProps {
  defaultHref: string;
  title?: ReactNode;
  message?: ReactNode;
}

/** A page with only a message, for example if the hero in the URL no longer exists. */
export function EmptyPage({ defaultHref, title, message }: EmptyPageProps) {
  const { t } = useTranslation();
  return (
    <PageContainer>
      <header className="relative flex min-h-11 items-center px-3 pt-[calc(0.5rem+var(--safe-top))]">
        <BackButton defaultHref={defaultHref} replaceDefaultHref />
        {title && <ScenicPageHeaderTitle className="flex-1 pe-10 text-center">{title}</ScenicPageHeaderTitle>}
      </header>
      <PageContent columnClassName="h-full">
        {message && <EmptyState fill message={title ? message : <PageTitle>{message}</PageTitle>} />}
      </PageContent>
      <footer className="flex justify-center pb-[calc(1rem+var(--safe-bottom))]">
        <CircleButton
          aria-label={t.ui.word.close}
          data-testid="empty-page-close"
          onClick={() => navigateTo(defaultHref, { action: 'replace', direction: 'back' })}
          size="lg"
          vectorIcon={X}
        />
      </footer>
    </PageContainer>
  );
}

export const renderEmptyPage = (t: Translator, defaultHref: string, props?: Partial<EmptyPageProps>) => (
  <EmptyPage defaultHref={defaultHref} message={t.ui.error.page404.description} {...props} />
);
