/*
 * Lets a signed-in user without a player choose an avatar and a name, then creates the player and
 * enters the game. The form starts with a random avatar and a proposed name, and the proposal is
 * renewed on a language change or by the dice button. Refs hold the input element, the last
 * proposal and the outcome of earlier attempts, because asynchronous code must read their current
 * values and not those of an old render. Submitting runs the name rule first, then the server
 * request, then either the entry into the game or the error handling.
 */
import { Dices } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { useForm } from 'react-hook-form';
import { resolve } from '@/core/container';
import { randomElement } from '@/core/seeded-random';
import { HeroRules } from '@/hero/hero-rules';
import { useTranslation, gameTextsReady } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { CircleButton } from '@/kit/circle-button';
import { Form, FormControl, FormField, FormItem, FormMessage } from '@/kit/form';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { randomPlayerName } from '@/kit/random-player-name';
import { TextInput } from '@/kit/text-input';
import { AvatarTile } from '@/kit/tiles';
import { authState } from '@/net/auth-state';
import { Session } from '@/net/session';
import { PageTitle } from '@/page/page-title';
import { NAME_MAX_WIDTH, playerNameRule } from '@/player/name-rule';
import { PlayerService } from '@/player/player-service';
import { PlayerConfig } from '@/player/tables/player-config';
import { openAvatarDialog } from '@/player/ui/avatar-dialog';
import { ErrorCode } from '@/proto-enums';
import { enterAsPlayer, enterIfCreated } from './enter-as-player';

export const PlayerCreateForm = observer(function PlayerCreateForm() {
  const { t, locale } = useTranslation();
  const { player, word } = t.ui;
  const { avatarIds } = resolve(PlayerConfig).cfg;
  // The initializer runs only for the first render, so the random choice stays until the player
  // picks another avatar. The `!` relies on `avatarIds` having at least one entry.
  const [avatarId, setAvatarId] = useState(() => randomElement(avatarIds)!);
  const [created, setCreated] = useState(false);
  const form = useForm({ defaultValues: { name: '' }, mode: 'onChange' });
  // Read during render, because react-hook-form re-renders only for the parts of `formState` that
  // were read.
  const { isSubmitting } = form.formState;
  // `created` keeps the form blocked after a success, so that a second submit cannot send another
  // request while the game is being entered.
  const blocked = created || authState.isPlayer;
  /** Whether an earlier attempt failed for an unknown reason. The server might have created the player then. */
  const mightExist = useRef(false);

  const field = useRef<HTMLInputElement>(null);
  // Starts equal to the empty field, so the untouched form counts as holding a proposal and may be
  // filled.
  const proposedName = useRef('');
  // `shouldReplace` is called after the wait for the texts, not before it, so a name typed during
  // the wait is noticed. The dice button passes nothing and therefore replaces typed names, too.
  const proposeName = async (shouldReplace = () => true) => {
    await gameTextsReady();
    if (!shouldReplace()) return;
    // Set before the form value, because the effect that selects the text compares the new value
    // with this ref.
    proposedName.current = randomPlayerName(t, NAME_MAX_WIDTH);
    form.setValue('name', proposedName.current, { shouldValidate: true });
  };
  // Subscribes this component to the field, so the effect on `name`, the loading state and
  // `submit` get the value as it changes.
  const name = form.watch('name');
  // Select a proposed name, so that typing replaces it.
  useEffect(() => {
    // The focus check leaves the selection alone while the player is elsewhere, for example on the
    // dice button.
    if (name === proposedName.current && document.activeElement === field.current) field.current?.select();
  }, [name]);
  // True until a name has been proposed. Names need the game texts, which can load later than this page.
  const [isProposing, setIsProposing] = useState(true);
  // Propose a name when the form opens and when the language changes, but keep a name that the player has typed.
  useEffect(() => {
    // Used for success and failure alike. Without the second case, a failed proposal would leave
    // the submit button loading for as long as the name is empty.
    const settle = () => setIsProposing(false);
    // When the form opens, the field and the ref are both empty, so a name is proposed. If the
    // player then types "Ann" and changes the language, "Ann" differs from the stored proposal and
    // stays.
    proposeName(() => field.current?.value === proposedName.current).then(settle, settle);
    // eslint-disable-next-line react/exhaustive-deps -- without `proposeName`, which is new in each render
  }, [locale]);

  // `handleSubmit` calls this only after `playerNameRule` has accepted the name.
  const submit = async () => {
    if (blocked) return;
    const failure = await PlayerService.create(name, avatarId);
    if (failure === null) {
      // Set before entering, so the button stays disabled even after `isSubmitting` has ended.
      setCreated(true);
      return enterAsPlayer();
    }
    // A taken name is a definite answer, shown at the field. Other codes leave open whether the
    // player was created, so they set the flag.
    if (failure === ErrorCode.PLAYER_NAME_EXISTS) form.setError('name', { message: t.enum.error[failure] });
    else mightExist.current = true;
    // The flag outlasts the attempt that set it. If the first attempt ends with an unknown error
    // and the second reports the name as taken, the first may have created the player, so this
    // check runs then as well.
    if (mightExist.current) await enterIfCreated();
  };
  return (
    <Form {...form}>
      <form
        noValidate
        className={`${PANEL_CLASS} panel-frame flex flex-col items-center gap-4 p-5`}
        onSubmit={form.handleSubmit(submit)}
      >
        <PageTitle className="font-display text-xl text-parchment">{player.name.create.cardTitle}</PageTitle>
        <button
          type="button"
          aria-label={player.avatar.ariaLabel}
          className="w-28 rounded-md transition active:scale-95"
          onClick={() => openAvatarDialog({ avatarIds, onSelect: setAvatarId })}
        >
          <AvatarTile icon={HeroRules.icon(avatarId)} />
        </button>
        <p className="-mt-2 text-xs text-muted-foreground">{player.avatar.description}</p>
        <FormField<{ name: string }, 'name'>
          name="name"
          rules={{ validate: playerNameRule }}
          render={({ field: { ref, ...control } }) => (
            <FormItem className="w-full">
              <div className="flex items-center gap-2.5">
                <FormControl>
                  <TextInput
                    data-testid="player-create-name"
                    aria-label={player.name.label}
                    placeholder={player.name.label}
                    autoComplete="off"
                    spellCheck={false}
                    maxLength={NAME_MAX_WIDTH}
                    {...control}
                    ref={(input) => {
                      // The input has a single `ref`, but react-hook-form and this component both
                      // need the element, so one callback serves both.
                      ref(input);
                      field.current = input;
                    }}
                  />
                </FormControl>
                <CircleButton
                  aria-label={player.name.random}
                  vectorIcon={Dices}
                  onClick={() => proposeName()}
                />
              </div>
              <FormMessage />
            </FormItem>
          )}
        />
        <div className="grid w-full grid-cols-2 gap-3">
          <AsyncButton variant="outline" onClick={() => resolve(Session).logout()}>
            {word.logout}
          </AsyncButton>
          <AsyncButton
            type="submit"
            data-testid="player-create-submit"
            disabled={blocked}
            loading={isSubmitting || (isProposing && !name)}
          >
            {player.name.create.submit}
          </AsyncButton>
        </div>
      </form>
    </Form>
  );
});
