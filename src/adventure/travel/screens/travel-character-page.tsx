/*
 * Renders a travel sub-page that puts the shared character tab content over a meteor background.
 * It keeps no state of its own, and the travel tab is the default target of its footer.
 */
import { ROUTES } from '@/core/routes';
import { CharacterTabContent } from '@/hero-screens/character/character-page';
import { useTranslation } from '@/i18n-shared';
import { MeteorBackground } from '@/kit/meteor-shower';
import { PageContainer, PageContent, PageFooter, PageHeader } from '@/page';

export function TravelCharacterPage() {
  const { travel } = useTranslation().t.ui;
  return (
    <PageContainer>
      <MeteorBackground number={8} />
      <PageHeader hideTitle title={travel.viewCharacter} headerClassName="min-h-0!" />
      <PageContent columnClassName="flex flex-col gap-4">
        <CharacterTabContent />
      </PageContent>
      <PageFooter defaultHref={ROUTES.TABS_TRAVEL} />
    </PageContainer>
  );
}
