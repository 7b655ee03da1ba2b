import { ScenicPageHeaderTitle } from '@/page/page-header';

/** A low header without a background image, for pages with long texts. */
export const ReadingHeader = ({ title }: { title: string }) => (
  <header className="flex min-h-14 shrink-0 items-center justify-center px-3 pt-safe-top">
    <ScenicPageHeaderTitle>{title}</ScenicPageHeaderTitle>
  </header>
);
