/*
 * Holds the English quest texts by quest id: the name, an optional guide, and the dialogs shown
 * when a quest is given and returned. A dialog is a list of steps in reading order. A step is
 * either a pair of speaker and line, or a plain string for narration without a speaker. Main and
 * side stories are written as two tables and merged into the one exported at the end. Names of
 * people, places and items appear as placeholders in braces or as bracket tags with an id, so that
 * a renamed NPC needs no change here.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';

/** Speakers in dialogs. The game replaces these placeholders with names. */
const GIVER = '{givenBy}';
/**
 * Whoever takes the quest back, which can be someone other than the giver: in 1001002 the giver
 * sends the player on to {returnTo}. This speaker mostly appears in returnTexts, but also opens
 * 1001008 in its givenTexts.
 */
const KEEPER = '{returnTo}';
/**
 * Lets the player character speak, as in the report of 1001009. The constants fill only the
 * speaker's place; inside names and lines the same placeholder is spelled out, as in the farewell
 * of 1001010, so a renamed placeholder has to be changed in both.
 */
const PLAYER = '{player}';

/**
 * The twelve quests run in order of their ids and refer back to each other: 1001007 opens with "We
 * were glad too soon" after the crabs of 1001006, and the letter mentioned in 1001011 is delivered
 * in 1001012. Reword a line with its neighbors in mind. Tags are surrounded by ordinary grammar:
 * "[npc:100009]s" reads "Tide Crabs" with the name in the npc table, and "the [npc:100003]" reads
 * "the Elder". A new NPC name must therefore still fit the article and the plural s around it. The
 * first quest has no returnTexts, as its dream is told in narration alone.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Waking Nightmare',
    givenTexts: [
      'While you sleep, a dark shadow glides past your window.',
      'The waves fall silent. Far out at sea, something crimson opens like an eye.',
      'It looks at the village. Then it looks at you.',
      '"No!" You start up, your heart pounding, your hand closed around a sword that is not there.',
      'Only the gray light of morning. Only a dream. And yet the floor is wet with sea water.',
    ],
  },
  1001002: {
    name: 'Speak with {returnTo}',
    guide: 'Go to [tile:90001] and speak with {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'You look as if you had seen a ghost. A red light at sea? I have fished these waters all my life. You must have dreamt it.',
      ],
      [GIVER, 'Still, dreams are not my trade. {returnTo} is waiting for you at [tile:90001]. Go quickly.'],
    ],
    returnTexts: [[KEEPER, 'There you are. I was just about to look for you.']],
  },
  1001003: {
    name: '[feat:campaign] Trial',
    givenTexts: [
      [
        GIVER,
        'A dream like yours is a call. But the sea does not take the untried: your true test awaits you in the [feat:campaign].',
      ],
    ],
    returnTexts: [
      [KEEPER, 'You came back on your own feet. Good. Wear this, it has outlived better fighters than me.'],
    ],
  },
  1001004: {
    name: 'Record Dawn Box',
    givenTexts: [
      [GIVER, 'Take this box. It remembers places, and it carries you back to them in the blink of an eye.'],
      [GIVER, 'Try it here. Record where you stand, so that you always find your way home.'],
    ],
    returnTexts: [[KEEPER, 'Well done. However far you wander, my door is now one step away.']],
  },
  1001005: {
    name: 'Pirate Threat',
    givenTexts: [
      [
        GIVER,
        'Pirates have landed on the rocky shore. They rob the fishermen and laugh about it. Drive them back into the sea.',
      ],
    ],
    returnTexts: [[KEEPER, 'The boats are going out again. Take this, you have earned it.']],
  },
  1001006: {
    name: 'Tidal Flat Crisis',
    givenTexts: [
      [
        GIVER,
        'Now the beach is crawling with [npc:100009]s as big as dogs. Nobody dares to gather shells. Will you help them?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'The children are back on the beach. They made you a crown of shells. I kept it and bring you this instead.',
      ],
    ],
  },
  1001007: {
    name: '[npc:100010] Calamity',
    givenTexts: [
      [GIVER, 'We were glad too soon. A whole swarm of [npc:100010]s is pouring out of the Tide Grotto.'],
      [GIVER, 'Go in and clear the cave, before they find the way to the village.'],
    ],
    returnTexts: [[KEEPER, 'Not a scratch on you! You were born for this life, whether you like it or not.']],
  },
  1001008: {
    name: 'Investigate the Cave',
    guide: 'Go to the Deep Tide Grotto and look around.',
    givenTexts: [
      [
        KEEPER,
        'Sheep are missing near the Tide Grotto. There are tracks on the sand, deep ones, and all of them lead inside.',
      ],
      [KEEPER, 'Something down there is hungry. Search the cave to its very end.'],
    ],
    returnTexts: [
      'Deep in the cave your torch finds a wall of glass. Then the wall turns round. You have woken the [npc:100011].',
    ],
  },
  1001009: {
    name: 'Urgent Report',
    givenTexts: [
      'So this is what drove the others out: the [npc:100011]. The [npc:100003] must hear of it at once.',
    ],
    returnTexts: [
      [PLAYER, '[npc:100003]! At the bottom of the cave sits a [npc:100011], as tall as your house.'],
      [PLAYER, 'It has eaten the sheep, and it is still growing. We have to destroy it now.'],
    ],
  },
  1001010: {
    name: 'Slay [npc:100011]',
    givenTexts: [
      [
        GIVER,
        "As tall as my house... Nobody in the village will set foot in that cave, and I can't blame them.",
      ],
      [PLAYER, 'Then I will go alone. I have seen its eyes. It is only a crab.'],
      [GIVER, 'Only a crab. May the dawn walk beside you, {player}, and bring you back to us.'],
    ],
    returnTexts: [
      [KEEPER, 'I heard it fall from here. They will sing about you in this village long after I am gone.'],
    ],
  },
  1001011: {
    name: 'Departure Rite',
    givenTexts: [
      [
        GIVER,
        'This island has become too small for you. Go to [tile:90029] and ask the [npc:100007] to sail you to Aveon.',
      ],
      [
        GIVER,
        'And take my letter to [npc:100020], who keeps the Pride of Dawn Inn. He owes me more than a meal.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'To Aveon? Then hold on tight. The winds of the Rising Sun Sea change their mind faster than any king.',
      ],
    ],
  },
  1001012: {
    name: 'Journey to Aveon',
    guide: 'Find [npc:100020] at the Pride of Dawn Inn.',
    givenTexts: [
      [
        GIVER,
        'Once we land, our ways part. Keep your eyes open on the road, friend: they say that demons walk it again.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        "So you bring the [item:50002]. His handwriting hasn't improved. Sit down, eat, and ask me anything: in this city I know every door and who stands behind it.",
      ],
    ],
  },
};

/**
 * Each side story is a single quest that stands on its own. Amounts in the dialogs are plain
 * words, such as the five pieces of [item:50001] in 3000001 or the four horses in 4000001, so they
 * have to be kept in step by hand with what the quest asks for. talks adds lines for an NPC met
 * along the way, keyed by NPC id: in 5000001 the key 100008 is the lost turtle itself, which is
 * neither giver nor keeper in the dialog.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Slay [npc:100013]',
    givenTexts: [
      [
        GIVER,
        'WANTED! The [npc:100013] has dug himself in at the [tile:90014]. Whoever slays him shall have his weight in thanks and a purse of gold.',
      ],
    ],
    returnTexts: [
      'Congratulations! These waters are at peace again. Tear off the poster and claim your bounty.',
    ],
  },
  3000001: {
    name: "Glutton's Request",
    givenTexts: [
      [
        GIVER,
        'Do you smell that? Neither do I! No grilled crab, not since those beasts took over the beach. It is a tragedy.',
      ],
      [
        GIVER,
        "Bring me [item:50001], five good pieces, and this purse of gold is yours. Gold doesn't grill well anyway.",
      ],
    ],
    returnTexts: [[KEEPER, 'Oh, it still sizzles! An excellent bargain, for both of us. Mostly for me.']],
  },
  4000001: {
    name: "{returnTo}'s Trouble",
    givenTexts: [
      [
        GIVER,
        'Pirates! They broke my fence at night and drove off my horses. Please, bring them home before they are sold.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'All four, and not one of them lame! Choose... no, I choose: this pony has already taken a liking to you.',
      ],
    ],
  },
  5000001: {
    name: 'Find the Little Sea Turtle',
    givenTexts: [
      [GIVER, 'My little sea turtle is gone! I only turned round to pick a flower.'],
      [GIVER, 'She loves warm sand. Could you look for her on the beach? Please?'],
    ],
    returnTexts: [
      [KEEPER, 'You found her! Look, she is waving. Come, little one, we are going home.'],
      [
        KEEPER,
        'You will see much more of our village, I promise. And she will never forget you. Neither will I.',
      ],
    ],
    talks: { 100008: ['There you are, little one! Somebody misses you terribly.'] },
  },
};

/**
 * The ids of the two tables must stay distinct: on a clash the spread keeps the side story and
 * drops the main one without an error. Now they can't meet, as main quests start at 1001001 and
 * side stories at 2000001. The type adds undefined, which the two source tables leave out, so that
 * callers have to handle an id without texts.
 */
export const quest: Readonly<Record<number, QuestTexts | undefined>> = { ...mainStory, ...sideStories };
