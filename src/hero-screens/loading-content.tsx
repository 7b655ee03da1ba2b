import { PageContent } from '@/page';
import { LoadingFlame } from '@/page/loading-flame';

/** A reload shows a page before what the player owns is there. */
export const LoadingContent = () => (
  <PageContent columnClassName="grid h-full place-items-center">
    <LoadingFlame />
  </PageContent>
);
