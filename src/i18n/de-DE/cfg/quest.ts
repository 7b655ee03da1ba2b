/*
 * Contains the German quest names, hints and dialogue, split into a main story and side stories
 * that are merged into one exported record keyed by quest id. Dialogue is an ordered list in which
 * a plain string is narration and a two-element array is a speaker followed by the spoken text.
 * Speakers are placeholders instead of fixed names, so the texts need not repeat who gives or
 * receives a quest. Names of NPCs, places, items and features are mostly drawn in through
 * bracketed tags.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker slot for the character who hands out the quest. It is an ordinary placeholder string, to
 * be replaced when the text is rendered, so it must keep its braces and spelling.
 */
const GIVER = '{givenBy}';
/**
 * Speaker slot for the character to whom the quest is returned, who may differ from the giver. The
 * same {returnTo} placeholder also appears inside names and sentences, as in quest 1001002, where
 * the giver talks about that character.
 */
const KEEPER = '{returnTo}';
/**
 * Speaker slot for the player's own lines, used in quests 1001009 and 1001010. Inside a sentence
 * the placeholder addresses the player by name, as the giver does near the end of the second one.
 */
const PLAYER = '{player}';

/**
 * The array order is the order of the conversation: in 1001010 the giver speaks, the player
 * answers, and the giver speaks again. The speaker is chosen line by line and not by the list it
 * stands in, so in 1001008 the KEEPER speaks the opening lines. Both guide and returnTexts may be
 * absent; 1001001 has neither. Record<number, QuestTexts> checks the form of each entry but not
 * which ids exist, so a forgotten quest raises no error here. Wording around tags must suit the
 * inserted name: "Unser [npc:100003]" fits "Ältester", whereas "der" would require "Älteste".
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Albtraum beim Erwachen',
    givenTexts: [
      'Als du schliefst, glitt ein dunkler Schatten an deinem Fenster vorbei.',
      'Die Wellen verstummen. Weit draußen auf dem Meer öffnet sich etwas Blutrotes wie ein Auge.',
      'Es blickt auf das Dorf. Dann blickt es dich an.',
      '„Nein!“ Du fährst hoch, dein Herz rast, und deine Hand greift nach einem Schwert, das nicht da ist.',
      'Nur das graue Licht des Morgens. Nur ein Traum. Und doch ist der Boden nass von Meerwasser.',
    ],
  },
  1001002: {
    name: '{returnTo} wartet auf dich',
    guide: 'Geh zur [tile:90001]. Dort wartet unser {returnTo} auf dich.',
    givenTexts: [
      [
        GIVER,
        'Du siehst aus, als wäre dir ein Geist begegnet. Ein rotes Licht auf dem Meer? Ich fische hier mein Leben lang. Das hast du geträumt.',
      ],
      [
        GIVER,
        'Aber von Träumen verstehe ich nichts. Unser {returnTo} wartet in der [tile:90001] auf dich. Geh schnell.',
      ],
    ],
    returnTexts: [[KEEPER, 'Da bist du ja. Ich wollte dich gerade suchen.']],
  },
  1001003: {
    name: 'Prüfung der [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Ein Traum wie deiner ist ein Ruf. Doch das Meer nimmt keine Ungeprüften: Deine wahre Prüfung wartet in der [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Du bist auf eigenen Füßen zurückgekommen. Gut. Trag das hier, es hat bessere Kämpfer als mich überlebt.',
      ],
    ],
  },
  1001004: {
    name: 'Ort in der Morgenkiste speichern',
    givenTexts: [
      [GIVER, 'Nimm diese Morgenkiste. Sie merkt sich Orte und trägt dich im Nu dorthin zurück.'],
      [GIVER, 'Versuch es gleich. Merke dir den Ort, an dem du stehst, dann findest du immer nach Hause.'],
    ],
    returnTexts: [
      [KEEPER, 'Gut gemacht. So weit du auch wanderst, meine Tür ist jetzt nur einen Schritt entfernt.'],
    ],
  },
  1001005: {
    name: 'Piratengefahr',
    givenTexts: [
      [
        GIVER,
        'An der Felsküste sind Piraten gelandet. Sie rauben die Fischer aus und lachen darüber. Jag sie zurück ins Meer.',
      ],
    ],
    returnTexts: [[KEEPER, 'Die Boote fahren wieder hinaus. Nimm das, du hast es dir verdient.']],
  },
  1001006: {
    name: 'Krise der Gezeitenebene',
    givenTexts: [
      [
        GIVER,
        'Jetzt wimmelt der Strand von diesen Biestern, groß wie Hunde: [npc:100009] an [npc:100009]. Niemand traut sich mehr, Muscheln zu sammeln. Hilfst du den Dorfbewohnern?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Die Kinder sind wieder am Strand. Sie haben dir eine Krone aus Muscheln gemacht. Die behalte ich, dafür bekommst du das hier.',
      ],
    ],
  },
  1001007: {
    name: '[npc:100010]-Katastrophe',
    givenTexts: [
      [
        GIVER,
        'Wir haben uns zu früh gefreut. Aus der Gezeitengrotte quillt ein ganzer Schwarm, eine [npc:100010] nach der anderen.',
      ],
      [GIVER, 'Geh hinein und räum die Höhle, bevor sie den Weg ins Dorf finden.'],
    ],
    returnTexts: [
      [KEEPER, 'Kein einziger Kratzer! Du bist für dieses Leben geboren, ob es dir gefällt oder nicht.'],
    ],
  },
  1001008: {
    name: 'Die Höhle untersuchen',
    guide: 'Geh in die Tiefe Gezeitengrotte und sieh dich um.',
    givenTexts: [
      [
        KEEPER,
        'Bei der Gezeitengrotte verschwinden Schafe. Im Sand sind Spuren, tiefe Spuren, und alle führen hinein.',
      ],
      [KEEPER, 'Da unten hat etwas Hunger. Durchsuch die Höhle bis ans Ende.'],
    ],
    returnTexts: [
      'Tief in der Höhle trifft das Licht deiner Fackel auf eine Wand aus Glas. Dann dreht sich die Wand um. Du hast die [npc:100011] geweckt.',
    ],
  },
  1001009: {
    name: 'Dringende Meldung',
    givenTexts: [
      'Das also hat die anderen vertrieben: eine [npc:100011]. Unser [npc:100003] muss sofort davon erfahren.',
    ],
    returnTexts: [
      [PLAYER, '[npc:100003]! Am Grund der Höhle sitzt eine [npc:100011], so hoch wie dein Haus.'],
      [PLAYER, 'Sie hat die Schafe gefressen, und sie wächst noch. Wir müssen sie jetzt vernichten.'],
    ],
  },
  1001010: {
    name: '[npc:100011] erlegen',
    givenTexts: [
      [
        GIVER,
        'So hoch wie mein Haus ... Niemand im Dorf setzt einen Fuß in diese Höhle, und ich kann es keinem verdenken.',
      ],
      [PLAYER, 'Dann gehe ich allein. Ich habe ihr in die Augen gesehen. Sie ist nur eine Krabbe.'],
      [
        GIVER,
        'Nur eine Krabbe. Möge die Morgendämmerung mit dir gehen, {player}, und dich uns zurückbringen.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Ich habe sie bis hierher fallen hören. In diesem Dorf wird man noch von dir singen, wenn es mich längst nicht mehr gibt.',
      ],
    ],
  },
  1001011: {
    name: 'Abschiedsritus',
    givenTexts: [
      [
        GIVER,
        'Diese Insel ist dir zu klein geworden. Geh zum [tile:90029] und bitte den [npc:100007], dich nach Aveon zu fahren.',
      ],
      [
        GIVER,
        'Und nimm meinen Brief mit für [npc:100020], den Wirt im Gasthaus Stolz der Morgendämmerung. Er schuldet mir mehr als eine Mahlzeit.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Nach Aveon? Dann halt dich gut fest. Auf der Aufgehende-Sonne-See ändern die Winde ihre Meinung schneller als jeder König.',
      ],
    ],
  },
  1001012: {
    name: 'Reise nach Aveon',
    guide: 'Finde [npc:100020] im Gasthaus Stolz der Morgendämmerung.',
    givenTexts: [
      [
        GIVER,
        'Sobald wir an Land gehen, trennen sich unsere Wege. Halt unterwegs die Augen offen: Es heißt, dort gehen wieder Dämonen um.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Du bringst mir also den [item:50002]. Seine Handschrift ist nicht besser geworden. Setz dich, iss und frag mich, was du willst: In dieser Stadt kenne ich jede Tür und wer dahinter steht.',
      ],
    ],
  },
};

/**
 * Each quest here stands alone in its own million range, unlike the consecutive ids of the main
 * story. Quest 5000001 also has talks, a map from NPC id to lines; its key 100008 is the lost
 * turtle, so her lines are kept apart from the giver's and keeper's dialogue. The title of 4000001
 * appends a genitive "s" directly to {returnTo}, which works for a name such as "Kane" but not for
 * one that already ends in "s". Return texts may be pure narration, as in 2000001, where no
 * speaker is named.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: '[npc:100013] erlegen',
    givenTexts: [
      [
        GIVER,
        'GESUCHT! Der [npc:100013] hat sich im [tile:90014] verschanzt. Wer ihn erlegt, erhält unseren Dank und einen Beutel Gold.',
      ],
    ],
    returnTexts: [
      'Glückwunsch! In diesen Gewässern herrscht wieder Frieden. Reiß den Steckbrief ab und hole dein Kopfgeld.',
    ],
  },
  3000001: {
    name: 'Wunsch des Vielfraßes',
    givenTexts: [
      [
        GIVER,
        'Riechst du das? Ich auch nicht! Keine gegrillte Krabbe mehr, seit diese Biester den Strand besetzt haben. Es ist ein Trauerspiel.',
      ],
      [
        GIVER,
        'Bring mir [item:50001], fünf schöne Stücke, und dieser Beutel Gold gehört dir. Gold kann man sowieso nicht grillen.',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Oh, es brutzelt noch! Ein ausgezeichnetes Geschäft für uns beide. Vor allem für mich.'],
    ],
  },
  4000001: {
    name: '{returnTo}s Problem',
    givenTexts: [
      [
        GIVER,
        'Piraten! Nachts haben sie meinen Zaun eingerissen und meine Pferde fortgetrieben. Bitte, bring sie heim, bevor sie verkauft werden.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Alle vier, und keines lahmt! Such dir eins aus ... nein, ich suche aus: Dieses Pony hat dich schon ins Herz geschlossen.',
      ],
    ],
  },
  5000001: {
    name: 'Finde die kleine Meeresschildkröte',
    givenTexts: [
      [
        GIVER,
        'Meine kleine Meeresschildkröte ist weg! Ich habe mich nur umgedreht, um eine Blume zu pflücken.',
      ],
      [GIVER, 'Sie liebt warmen Sand. Suchst du am Strand nach ihr? Bitte?'],
    ],
    returnTexts: [
      [KEEPER, 'Du hast sie gefunden! Schau, sie winkt. Komm, meine Kleine, wir gehen nach Hause.'],
      [
        KEEPER,
        'Du wirst noch viel mehr von unserem Dorf sehen, versprochen. Und sie vergisst dich nie. Ich auch nicht.',
      ],
    ],
    talks: { 100008: ['Da bist du ja, meine Kleine! Jemand vermisst dich schrecklich.'] },
  },
};

/**
 * Merges both groups into one flat record, so a lookup by id need not know which story a quest
 * belongs to. With object spread a later entry replaces an earlier one that has the same id,
 * without any error; the two groups share no id at present, and new quests must keep it that way.
 * The annotation checks the merged record against the type of the English quests.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
