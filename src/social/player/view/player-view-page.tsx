/*
 * Shows the public profile of the player whose id is in the query of the page location. The page
 * passes the id to a loader, which requests the data, wraps the response in a `PublicProfile` and
 * only then renders the body. The body keeps one selection, either the character or a hero, and a
 * click in the lineup changes which details appear below it. Without an id, no request is made and
 * an error message takes the place of the content.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ROUTES } from '@/core/routes';
import { LineupFormation } from '@/hero-screens/lineup-edit/lineup-formation';
import { LineupHeroCell } from '@/hero-screens/lineup-edit/lineup-formation-view';
import type { Hero } from '@/hero/hero';
import { HeroRules } from '@/hero/hero-rules';
import { isCharacterHeroId } from '@/hero/lineup/occupant';
import { HeroDetailView } from '@/hero/ui/hero-equipment-panel';
import { useTranslation } from '@/i18n-shared';
import { EmptyState } from '@/kit/empty-state';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { QualityStyle } from '@/kit/quality-style';
import { Separator } from '@/kit/separator';
import { PageContainer, PageContent, PageFooter, PageHeader, usePageLocation } from '@/page';
import { ContentPlaceholder, useLoad } from '@/page/content-placeholder';
import { PlayerService } from '@/player/player-service';
import { ErrorCode } from '@/proto-enums';
import { playerCache } from '../player-cache';
import { PlayerEntry } from '../player-entry';
import { ProfileCharacter } from './profile-character';
import { PublicProfile } from './public-profile';

interface BodyProps {
  profile: PublicProfile;
}

/**
 * Gets a finished profile, so it has no loading state of its own. Its first selection is taken
 * from the profile only when it mounts.
 */
const PlayerViewBody = observer(function PlayerViewBody({ profile }: BodyProps) {
  const { t } = useTranslation();
  const { player, character, heroes, lineup } = profile;
  // The string stands for the character, because it isn't a `Hero`. Without a character and
  // without heroes the selection is undefined, and neither detail section is rendered.
  const [selected, setSelected] = useState<Hero | 'character' | undefined>(
    character ? 'character' : heroes[0],
  );
  // A missing lineup gives an empty team, which hides the whole formation along with its heading.
  const team = lineup?.toViewHeroes(heroes, { avatarId: player.avatarId ?? 0, level: player.level }) ?? [];
  // An id that can't be resolved keeps the current selection. This happens, for instance, if the
  // hero was left out of the profile because its config is unknown.
  const select = (id: string) => {
    if (isCharacterHeroId(id)) setSelected(character ? 'character' : selected);
    else setSelected(profile.findHero(id) ?? selected);
  };
  return (
    <div className="flex flex-col gap-4">
      <div className={`${PANEL_CLASS} p-3`}>
        <PlayerEntry playerId={player.id} vip />
      </div>
      {team.length > 0 && (
        <>
          <Separator>{t.ui.player.lineup.tips}</Separator>
          <LineupFormation
            render={(pos) => (
              <LineupHeroCell
                hero={team.find((member) => member.pos === pos)}
                allowCharacterClick
                onClick={select}
              />
            )}
          />
        </>
      )}
      {selected === 'character' && character && (
        <>
          <Separator>
            <bdi>{player.name}</bdi>
          </Separator>
          <ProfileCharacter profile={profile} character={character} />
        </>
      )}
      {selected && selected !== 'character' && (
        <>
          <Separator>
            <span className={QualityStyle.text(selected.cfg.quality)}>
              {HeroRules.getName(t, selected.cfg.baseId)}
            </span>
          </Separator>
          <HeroDetailView hero={selected} attrs={profile.calcHeroAttrs(selected)} />
        </>
      )}
    </div>
  );
});

/**
 * The page uses the id as the key of this component. Another id therefore mounts a new loader,
 * which starts a new request instead of keeping the profile of the previous player.
 */
function PlayerViewLoader({ id }: { id: string }) {
  const [profile, setProfile] = useState<PublicProfile>();
  const loading = useLoad(async () => {
    const response = await PlayerService.view(id);
    // A response without a player counts as a failed load. The check must come before the profile
    // is created, because its constructor relies on the player being there.
    if (!response?.player) throw new Error('A player could not be loaded');
    setProfile(new PublicProfile(response));
  });
  return profile ? <PlayerViewBody profile={profile} /> : <ContentPlaceholder {...loading} />;
}

export const PlayerViewPage = observer(function PlayerViewPage() {
  const { t } = useTranslation();
  // The header takes the name from the player cache, not from the loaded profile. Creating the
  // profile updates the same cache.
  const id = usePageLocation(ROUTES.TABS_PLAYER_VIEW).queries.getString('id');
  return (
    <PageContainer>
      <PageHeader hideTitle title={id && playerCache.getPlayer(id).name} headerClassName="min-h-0!" />
      <PageContent>
        {id ? (
          <PlayerViewLoader key={id} id={id} />
        ) : (
          <EmptyState message={t.enum.error[ErrorCode.PLAYER_NOT_FOUND]} />
        )}
      </PageContent>
      <PageFooter defaultHref={ROUTES.TAB_HOME} />
    </PageContainer>
  );
});
