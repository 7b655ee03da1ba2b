/*
 * Tests the validation rules for account fields and player names, and the helpers that decide
 * which sign-in methods can be linked or removed. A rule returns true for a valid value and the
 * translated message otherwise, so the tables compare with the exact English texts. The helpers
 * are pure functions of a list of identities and need no store.
 */
import { beforeAll, expect, it } from 'vitest';
import { currentTranslation, setTranslation } from '@/i18n-shared';
import { I18N_EN_US } from '@/i18n/en-US';
import { randomPlayerName } from '@/kit/random-player-name';
import { NAME_MAX_WIDTH, playerNameRule } from '@/player/name-rule';
import { AuthProvider } from '@/proto-enums';
import { codeRule, confirmPasswordRule, emailRule, passwordRule, usernameRule } from './field-rules';
import { canUnbindProvider, isGuestOnly, unboundProviders } from './identities';

// The rules take their messages from the current translation, so it must be set before any of them
// runs.
beforeAll(() => void setTranslation(I18N_EN_US));

/**
 * Shared by the name cases with a second space, a trailing space or a blank-looking character.
 */
const SPECIAL = 'Special characters are not allowed. One space is allowed in the middle.';

it.each([
  [usernameRule, 'ab', 'Username must be at least 3 characters'],
  [usernameRule, 'a'.repeat(51), 'Username must not exceed 50 characters'],
  [usernameRule, 'a b c', 'Username may contain numbers, letters, and @._%+-'],
  [usernameRule, 'ann@mail.test', true],
  [passwordRule, '12345', 'Password must be at least 6 characters'],
  [passwordRule, '1'.repeat(21), 'Password must not exceed 20 characters'],
  [passwordRule, 'secret', true],
  [confirmPasswordRule, 'secret', true],
  [confirmPasswordRule, 'Secret', 'Passwords do not match'],
  [emailRule, 'ann@mail', 'Invalid email format'],
  [codeRule, '12345', 'Invalid verification code format'],
  [codeRule, '12345a', 'Invalid verification code format'],
  [codeRule, '012345', true],
  [playerNameRule, '王a', 'Character name must be at least 4 characters'],
  [playerNameRule, '王后', true],
  [playerNameRule, 'a'.repeat(17), 'Character name cannot exceed 16 characters'],
  [playerNameRule, 'Ann Lee', true],
  [playerNameRule, 'Ann B Lee', SPECIAL],
  [playerNameRule, 'Annie ', SPECIAL],
  [playerNameRule, '\u3164\u3164', SPECIAL],
  [playerNameRule, 'Ann\u2800', SPECIAL],
  [playerNameRule, 'Ann❤️', true],
  [playerNameRule, 'น้ำฝน', true],
])('the result of %o for "%s" is "%s"', (rule, value, verdict) =>
  expect(rule(value, { password: 'secret' })).toBe(verdict),
);

// The names are random, so a large sample is drawn. Comparing the invalid ones with an empty list
// prints the offending names if the test fails.
it('all generated player names are valid', () => {
  const names = Array.from({ length: 2000 }, () => randomPlayerName(currentTranslation.t, NAME_MAX_WIDTH));
  expect(names.filter((name) => playerNameRule(name) !== true)).toEqual([]);
});

const { apple, email, google, guest, username } = AuthProvider;

// A guest or username identity is never offered for linking or removal. It doesn't always count as
// a remaining method either: with guest and e-mail, the e-mail address can't be removed.
it.each<[linked: AuthProvider[], guestOnly: boolean, linkable: AuthProvider[], removable: AuthProvider[]]>([
  [[], false, [email, google, apple], []],
  [[guest], true, [email, google, apple], []],
  [[username], false, [email, google, apple], []],
  [[guest, email], false, [google, apple], []],
  [[guest, username, email, google], false, [apple], [email, google]],
])(
  'users can link missing sign-in methods, and remove all but the last one: %j',
  (linked, guestOnly, linkable, removable) => {
    const list = linked.map((provider) => ({ provider, verified: true }));
    expect(isGuestOnly(list)).toBe(guestOnly);
    // The order is part of the result: e-mail, Google, Apple, regardless of the order in which
    // methods were linked.
    expect(unboundProviders(list)).toEqual(linkable);
    // Asks about each linked provider separately against the full list. With e-mail and Google,
    // both are removable, because each would leave the other.
    expect(linked.filter((provider) => canUnbindProvider(list, provider))).toEqual(removable);
  },
);
