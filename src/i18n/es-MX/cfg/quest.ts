/*
 * Holds the Spanish quest names and dialogue, keyed by quest id. Two tables, one for the main
 * story and one for side quests, are merged into the exported quest. A line is either a plain
 * string, as for narration, or a pair of speaker and text, where the speaker is one of the
 * placeholder constants. Many names of places, characters, items and features come in through
 * bracketed tokens such as [tile:90001], so the articles written around a token have to agree with
 * a name that is stored elsewhere.
 */
import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

/**
 * Speaker slot for the one who hands out the quest. It is a placeholder and not a name, so one
 * constant serves many quests, and its spelling in braces has to stay as it is for the name to be
 * filled in. The speaker does not follow from the list a line stands in: in 1001008, KEEPER speaks
 * the givenTexts.
 */
const GIVER = '{givenBy}';
/**
 * Speaker slot for the character the quest is returned to. The same placeholder also stands inside
 * names and guides, as in "Hablar con el {returnTo}". The masculine article is fixed there, so
 * moving such a quest to a character whose name is feminine or takes no article means rewording
 * the sentence.
 */
const KEEPER = '{returnTo}';
/**
 * Speaker slot for the player's own lines, as in the returnTexts of 1001009. Quest 1001010 also
 * uses the placeholder in the middle of a sentence, so the value has to read well in both places.
 */
const PLAYER = '{player}';

/**
 * The story builds in id order, and later entries refer back to earlier ones. Fields other than
 * name and givenTexts can be left out: 1001001 has no guide and no returnTexts. Articles follow
 * the tile names: "a la [tile:90001]" fits "Cabaña del Anciano", "al [tile:90029]" fits "Muelle
 * del Alba". "Gruta de las Mareas" is typed out in 1001007 and 1001008, so renaming tiles 90027
 * and 90028 means changing these lines as well. The same holds for "Caja del alba", which condType
 * also spells out.
 */
const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Pesadilla despierta',
    givenTexts: [
      'Mientras duermes, una sombra oscura se desliza frente a tu ventana.',
      'Las olas callan. Mar adentro, algo carmesí se abre como un ojo.',
      'Mira la aldea. Luego te mira a ti.',
      '"¡No!" Te incorporas de golpe, con el corazón desbocado y la mano cerrada sobre una espada que no está ahí.',
      'Solo la luz gris de la mañana. Solo un sueño. Y aun así, el piso está mojado de agua de mar.',
    ],
  },
  1001002: {
    name: 'Hablar con el {returnTo}',
    guide: 'Ve a la [tile:90001] y habla con el {returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Parece que viste un fantasma. ¿Una luz roja en el mar? Llevo toda la vida pescando en estas aguas. Seguro lo soñaste.',
      ],
      [GIVER, 'Aunque los sueños no son mi oficio. El {returnTo} te espera en la [tile:90001]. Date prisa.'],
    ],
    returnTexts: [[KEEPER, 'Ahí estás. Estaba por salir a buscarte.']],
  },
  1001003: {
    name: 'Prueba de [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Un sueño como el tuyo es un llamado. Pero el mar no acepta a quien no se ha puesto a prueba: tu verdadero desafío te espera en la [feat:campaign].',
      ],
    ],
    returnTexts: [
      [KEEPER, 'Volviste por tu propio pie. Bien. Ponte esto: ha sobrevivido a mejores guerreros que yo.'],
    ],
  },
  1001004: {
    name: 'Marcar con la Caja del alba',
    givenTexts: [
      [
        GIVER,
        'Toma esta caja. Recuerda los lugares y te lleva de vuelta a ellos en un abrir y cerrar de ojos.',
      ],
      [GIVER, 'Pruébala aquí. Registra el sitio donde estás y siempre encontrarás el camino a casa.'],
    ],
    returnTexts: [[KEEPER, 'Muy bien. Por lejos que vayas, mi puerta queda ahora a un paso.']],
  },
  1001005: {
    name: 'Amenaza pirata',
    givenTexts: [
      [
        GIVER,
        'Los piratas desembarcaron en la costa rocosa. Roban a los pescadores y se ríen de ello. Échalos de vuelta al mar.',
      ],
    ],
    returnTexts: [[KEEPER, 'Las barcas vuelven a salir. Toma esto, te lo has ganado.']],
  },
  1001006: {
    name: 'Crisis en la marisma',
    givenTexts: [
      [
        GIVER,
        'Ahora, en cada rincón de la playa hay un [npc:100009] del tamaño de un perro. Nadie se atreve a juntar conchas. ¿Nos ayudas?',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Los niños volvieron a la playa. Te hicieron una corona de conchas. Yo me la quedé; a cambio te traigo esto.',
      ],
    ],
  },
  1001007: {
    name: 'Calamidad: [npc:100010]',
    givenTexts: [
      [
        GIVER,
        'Cantamos victoria demasiado pronto. De la Gruta de las Mareas sale un [npc:100010] tras otro.',
      ],
      [GIVER, 'Entra y limpia la cueva antes de que encuentren el camino a la aldea.'],
    ],
    returnTexts: [[KEEPER, '¡Ni un rasguño! Naciste para esta vida, te guste o no.']],
  },
  1001008: {
    name: 'Investigar la cueva',
    guide: 'Ve a las Profundidades de la Gruta de las Mareas y echa un vistazo.',
    givenTexts: [
      [
        KEEPER,
        'Faltan ovejas cerca de la Gruta de las Mareas. Hay huellas en la arena, muy hondas, y todas van hacia adentro.',
      ],
      [KEEPER, 'Allá abajo hay algo con hambre. Registra la cueva hasta el fondo.'],
    ],
    returnTexts: [
      'En lo más hondo de la cueva, tu antorcha alumbra una pared de vidrio. Entonces la pared se da vuelta. Has despertado al [npc:100011].',
    ],
  },
  1001009: {
    name: 'Informe urgente',
    givenTexts: [
      'Así que esto es lo que ahuyentó a los demás: el [npc:100011]. El [npc:100003] debe saberlo cuanto antes.',
    ],
    returnTexts: [
      [PLAYER, '¡[npc:100003]! En el fondo de la cueva hay un [npc:100011], tan alto como tu casa.'],
      [PLAYER, 'Se comió las ovejas y sigue creciendo. Tenemos que acabar con él ahora mismo.'],
    ],
  },
  1001010: {
    name: 'Derrotar al [npc:100011]',
    givenTexts: [
      [GIVER, 'Tan alto como mi casa... Nadie en la aldea pondrá un pie en esa cueva, y no puedo culparlos.'],
      [PLAYER, 'Entonces iré sin compañía. He visto sus ojos. No es más que un cangrejo.'],
      [GIVER, 'No es más que un cangrejo. Que el alba camine a tu lado, {player}, y te traiga de vuelta.'],
    ],
    returnTexts: [
      [KEEPER, 'Lo oí caer desde aquí. En esta aldea cantarán sobre ti mucho después de que yo me haya ido.'],
    ],
  },
  1001011: {
    name: 'Rito de partida',
    givenTexts: [
      [
        GIVER,
        'Esta isla ya te queda chica. Ve al [tile:90029] y pídele al [npc:100007] que te lleve a Aveon.',
      ],
      [
        GIVER,
        'Y llévale mi carta a [npc:100020], el dueño de la Posada Orgullo del Alba. Me debe más que una comida.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        '¿A Aveon? Entonces agárrate fuerte. Los vientos del Mar del Sol Naciente cambian de opinión más rápido que cualquier rey.',
      ],
    ],
  },
  1001012: {
    name: 'Viaje a Aveon',
    guide: 'Busca a [npc:100020] en la Posada Orgullo del Alba.',
    givenTexts: [
      [
        GIVER,
        'Cuando toquemos tierra, se separarán nuestros caminos. Ten los ojos abiertos, amigo: dicen que los demonios vuelven a andar por ahí.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Así que traes la [item:50002]. Su letra no ha mejorado. Siéntate, come y pregúntame lo que quieras: en esta ciudad conozco cada puerta y a quien está detrás.',
      ],
    ],
  },
};

/**
 * Entry 5000001 is the one with talks, keyed by 100008, a number in the same range as those in the
 * npc tokens; its lines are plain strings without a speaker. Amounts in the dialogue are ordinary
 * words, such as "cinco buenos trozos" in 3000001 and "Los cuatro" in 4000001. Nothing updates
 * them if the quest's own numbers change, so they have to be edited by hand.
 */
const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Eliminar al [npc:100013]',
    givenTexts: [
      [
        GIVER,
        '¡SE BUSCA! El [npc:100013] se atrincheró en el [tile:90014]. Quien acabe con él tendrá su peso en agradecimientos y una bolsa de oro.',
      ],
    ],
    returnTexts: [
      '¡Felicidades! Estas aguas vuelven a estar en paz. Arranca el cartel y cobra tu recompensa.',
    ],
  },
  3000001: {
    name: 'El antojo del glotón',
    givenTexts: [
      [
        GIVER,
        '¿Hueles eso? ¡Yo tampoco! Nada de cangrejo asado desde que esas bestias tomaron la playa. Es una tragedia.',
      ],
      [
        GIVER,
        'Tráeme [item:50001], cinco buenos trozos, y esta bolsa de oro es tuya. De todos modos, el oro no se puede asar.',
      ],
    ],
    returnTexts: [
      [KEEPER, '¡Oh, todavía chisporrotea! Un trato excelente para los dos. Sobre todo para mí.'],
    ],
  },
  4000001: {
    name: 'Problemas del {returnTo}',
    givenTexts: [
      [
        GIVER,
        '¡Piratas! Anoche rompieron mi cerca y se llevaron mis caballos. Por favor, tráelos a casa antes de que los vendan.',
      ],
    ],
    returnTexts: [
      [KEEPER, '¡Los cuatro, y ninguno cojea! Elige... no, elijo yo: este poni ya te tomó cariño.'],
    ],
  },
  5000001: {
    name: 'Encontrar a la tortuguita',
    givenTexts: [
      [GIVER, '¡Mi tortuguita desapareció! Solo me di la vuelta para cortar una flor.'],
      [GIVER, 'Le encanta la arena calientita. ¿Podrías buscarla en la playa? ¿Por favor?'],
    ],
    returnTexts: [
      [KEEPER, '¡La encontraste! Mira, te está saludando. Ven, pequeña, nos vamos a casa.'],
      [
        KEEPER,
        'Vas a conocer mucho más de nuestra aldea, te lo prometo. Y ella nunca te olvidará. Yo tampoco.',
      ],
    ],
    talks: { 100008: ['¡Ahí estás, pequeña! Alguien te extraña muchísimo.'] },
  },
};

/**
 * On a shared id the side story would replace the main one, because it is spread last; the two id
 * ranges do not overlap. Both sources are typed as records over any number, so an id left out of
 * them raises no compile error, even though the result is checked against the English type.
 */
export const quest: typeof english.quest = { ...mainStory, ...sideStories };
