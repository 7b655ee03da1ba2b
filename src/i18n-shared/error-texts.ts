/** Creates many similar error texts from a few translated words, so that locale files don't list each one. */

type Endings = Record<'above' | 'below' | 'mismatch', string>;
type RequirementCode<S> = `${keyof S & string}_${'ABOVE' | 'BELOW' | 'NOT_MATCH'}_REQUIREMENT`;

const fill = (ending: string, subject: string) =>
  ending.replace('{}', () => subject).replace(/^\p{Ll}/u, (letter) => letter.toUpperCase());

/**
 * Creates three error texts for each subject. For example, the subject "Arena wins" and the ending "{} too high" become
 * the text "Arena wins too high".
 */
export const requirementErrors = <S extends Record<string, string>>(subjects: S, endings: Endings) =>
  Object.fromEntries(
    Object.entries(subjects).flatMap(([code, subject]) => [
      [`${code}_ABOVE_REQUIREMENT`, fill(endings.above, subject)],
      [`${code}_BELOW_REQUIREMENT`, fill(endings.below, subject)],
      [`${code}_NOT_MATCH_REQUIREMENT`, fill(endings.mismatch, subject)],
    ]),
  ) as Record<RequirementCode<S>, string>;

/** All these errors have the same text, because the player can only try again. */
const MISSING_CONFIGURATION = [
  'VIP_CONFIG_NOT_FOUND',
  'HERO_CONFIG_NOT_FOUND',
  'HERO_GEM_CONFIG_NOT_FOUND',
  'HERO_SHOP_CONFIG_NOT_FOUND',
  'GEAR_CONFIG_NOT_FOUND',
  'TRINKET_CONFIG_NOT_FOUND',
  'ITEM_CONFIG_NOT_FOUND',
  'SUMMON_SHOP_CONFIG_NOT_FOUND',
  'CAMPAIGN_QUEST_NOT_FOUND',
  'ARTIFACT_CONFIG_NOT_FOUND',
  'ARENA_SHOP_CONFIG_NOT_FOUND',
  'EXPEDITION_CONFIG_NOT_FOUND',
  'EXPEDITION_SHOP_CONFIG_NOT_FOUND',
  'WHEEL_SHOP_CONFIG_NOT_FOUND',
  'GUILD_DONATION_CONFIG_NOT_FOUND',
  'GUILD_SHOP_CONFIG_NOT_FOUND',
  'GOLD_SHOP_CONFIG_NOT_FOUND',
  'DAILY_SHOP_CONFIG_NOT_FOUND',
  'GENERAL_SHOP_CONFIG_NOT_FOUND',
  'SOLITARY_SHOP_CONFIG_NOT_FOUND',
  'BATTLE_PASS_SHOP_CONFIG_NOT_FOUND',
  'REFERRAL_CONFIG_NOT_FOUND',
  'QUEST_CONFIG_NOT_FOUND',
] as const;

export const missingConfigurationErrors = (text: string) =>
  Object.fromEntries(MISSING_CONFIGURATION.map((code) => [code, text])) as Record<
    (typeof MISSING_CONFIGURATION)[number],
    string
  >;
