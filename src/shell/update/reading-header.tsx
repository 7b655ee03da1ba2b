import { ScenicPageHeaderTitle } from '@/page/page-header';

/** Just a title: pages to read from need no room for a picture. */
export const ReadingHeader = ({ title }: { title: string }) => (
  <header className="flex min-h-14 shrink-0 items-center justify-center px-3 pt-safe-top">
    <ScenicPageHeaderTitle>{title}</ScenicPageHeaderTitle>
  </header>
);
