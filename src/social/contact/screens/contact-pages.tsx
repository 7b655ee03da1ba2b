/*
 * Two pages that list the blocked and the pending contacts. Both use one layout, in which the
 * contact type decides the title, the list and the footer.
 */
import { observer } from 'mobx-react-lite';
import { ROUTES } from '@/core/routes';
import { useTranslation } from '@/i18n-shared';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';
import { ContactType } from '@/proto-enums';
import { ContactList, ContactListFooter } from './contact-list';

/**
 * Both pages hand this address to their footer, so it has to keep selecting the friends tab.
 */
const FRIENDS_ADDRESS = `${ROUTES.TAB_SOCIAL}?tab=friends`;

const ContactPage = observer(({ type }: { type: ContactType }) => (
  <PageContainer>
    <PageHeader title={useTranslation().t.enum.contactType[type]} headerClassName="contact-page-header" />
    <PageContent>
      <ContactList type={type} />
    </PageContent>
    <PageFooter defaultHref={FRIENDS_ADDRESS}>
      <ContactListFooter type={type} />
    </PageFooter>
  </PageContainer>
));

export const ContactBlockedPage = () => <ContactPage type={ContactType.BLOCKED} />;
export const ContactPendingPage = () => <ContactPage type={ContactType.PENDING} />;
