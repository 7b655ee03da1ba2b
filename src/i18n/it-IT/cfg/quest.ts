import type { QuestTexts } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/quest';

const GIVER = '{givenBy}';
const KEEPER = '{returnTo}';
const PLAYER = '{player}';

const mainStory: Record<number, QuestTexts> = {
  1001001: {
    name: 'Incubo al risveglio',
    givenTexts: [
      "Mentre dormi, un'ombra scura scivola davanti alla tua finestra.",
      'Le onde tacciono. Lontano, in mare, qualcosa di cremisi si apre come un occhio.',
      'Guarda il villaggio. Poi guarda te.',
      '"No!" Ti svegli di soprassalto, con il cuore in gola e la mano chiusa attorno a una spada che non c\'è.',
      'Solo la luce grigia del mattino. Solo un sogno. Eppure il pavimento è bagnato di acqua di mare.',
    ],
  },
  1001002: {
    name: 'Parla con l’{returnTo}',
    guide: 'Vai alla [tile:90001] e parla con l’{returnTo}.',
    givenTexts: [
      [
        GIVER,
        'Hai la faccia di chi ha visto un fantasma. Una luce rossa in mare? Pesco in queste acque da una vita. Devi averla sognata.',
      ],
      [
        GIVER,
        'Ma i sogni non sono il mio mestiere. Alla [tile:90001] ti aspetta il nostro {returnTo}. Sbrigati.',
      ],
    ],
    returnTexts: [[KEEPER, 'Eccoti. Stavo giusto per venirti a cercare.']],
  },
  1001003: {
    name: 'Prova di [feat:campaign]',
    givenTexts: [
      [
        GIVER,
        'Un sogno come il tuo è una chiamata. Ma il mare non prende chi non è stato messo alla prova: la vera prova ti aspetta nella [feat:campaign].',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Sei tornato con le tue gambe. Bene. Indossa questo, è sopravvissuto a guerrieri migliori di me.',
      ],
    ],
  },
  1001004: {
    name: "Registra nella Cassetta dell'Alba",
    givenTexts: [
      [GIVER, "Prendi questa cassetta. Ricorda i luoghi e ti ci riporta in un batter d'occhio."],
      [GIVER, 'Provala qui. Registra il punto in cui ti trovi, così ritroverai sempre la via di casa.'],
    ],
    returnTexts: [[KEEPER, 'Ben fatto. Per quanto lontano tu vada, ora la mia porta è a un passo.']],
  },
  1001005: {
    name: 'Minaccia dei pirati',
    givenTexts: [
      [
        GIVER,
        'I pirati sono sbarcati sulla costa rocciosa. Derubano i pescatori e ci ridono sopra. Ricacciali in mare.',
      ],
    ],
    returnTexts: [[KEEPER, 'Le barche escono di nuovo. Prendi, te lo sei meritato.']],
  },
  1001006: {
    name: 'Crisi della battigia',
    givenTexts: [
      [
        GIVER,
        "Ora in ogni angolo della spiaggia c'è un [npc:100009] grande come un cane. Nessuno osa più raccogliere conchiglie. Ci aiuterai?",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'I bambini sono tornati sulla spiaggia. Ti hanno fatto una corona di conchiglie. Io me la sono tenuta e ti porto questo.',
      ],
    ],
  },
  1001007: {
    name: 'Calamità: [npc:100010]',
    givenTexts: [
      [GIVER, "Abbiamo esultato troppo presto. Dalla Grotta della Marea esce un [npc:100010] dopo l'altro."],
      [GIVER, 'Entra e libera la grotta, prima che trovino la strada per il villaggio.'],
    ],
    returnTexts: [[KEEPER, 'Neanche un graffio! Sei nato per questa vita, che ti piaccia o no.']],
  },
  1001008: {
    name: 'Indaga nella grotta',
    guide: 'Vai nella Grotta della Marea Profonda e guardati intorno.',
    givenTexts: [
      [
        KEEPER,
        'Spariscono pecore vicino alla Grotta della Marea. Ci sono tracce sulla sabbia, profonde, e portano tutte dentro.',
      ],
      [KEEPER, 'Qualcosa laggiù ha fame. Perlustra la grotta fino in fondo.'],
    ],
    returnTexts: [
      'In fondo alla grotta la tua torcia trova una parete di vetro. Poi la parete si gira. Hai svegliato il [npc:100011].',
    ],
  },
  1001009: {
    name: 'Rapporto urgente',
    givenTexts: ["Ecco cosa scacciava gli altri: il [npc:100011]. L'[npc:100003] deve saperlo subito."],
    returnTexts: [
      [PLAYER, "[npc:100003]! In fondo alla grotta c'è un [npc:100011] alto come la tua casa."],
      [PLAYER, 'Ha mangiato le pecore e continua a crescere. Dobbiamo distruggerlo adesso.'],
    ],
  },
  1001010: {
    name: 'Uccidi il [npc:100011]',
    givenTexts: [
      [
        GIVER,
        'Alto come la mia casa... Nessuno del villaggio metterà piede in quella grotta, e non posso biasimarli.',
      ],
      [PLAYER, 'Allora ci andrò io. Ho visto i suoi occhi. È solo un granchio.'],
      [GIVER, "Solo un granchio. Che l'alba cammini al tuo fianco, {player}, e ti riporti da noi."],
    ],
    returnTexts: [
      [
        KEEPER,
        "L'ho sentito cadere da qui. In questo villaggio canteranno di te quando io non ci sarò più da un pezzo.",
      ],
    ],
  },
  1001011: {
    name: 'Rito di partenza',
    givenTexts: [
      [
        GIVER,
        "Quest'isola è diventata troppo piccola per te. Vai al [tile:90029] e chiedi al [npc:100007] di portarti ad Aveon.",
      ],
      [
        GIVER,
        "E porta la mia lettera a [npc:100020], l'oste dell'Orgoglio dell'Alba. Mi deve più di un pasto.",
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Ad Aveon? Allora tieniti forte. I venti del Mare del Sol Levante cambiano idea più in fretta di un re.',
      ],
    ],
  },
  1001012: {
    name: 'Viaggio ad Aveon',
    guide: "Trova [npc:100020] alla Locanda Orgoglio dell'Alba.",
    givenTexts: [
      [
        GIVER,
        'Una volta a terra, le nostre strade si dividono. Occhi aperti per via, amico: dicono che i demoni siano tornati a percorrerla.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Ah, mi porti la [item:50002]. La sua calligrafia non è migliorata. Siediti, mangia e chiedimi quel che vuoi: in questa città conosco ogni porta e chi ci sta dietro.',
      ],
    ],
  },
};

const sideStories: Record<number, QuestTexts> = {
  2000001: {
    name: 'Uccidi il [npc:100013]',
    givenTexts: [
      [
        GIVER,
        "RICERCATO! Il [npc:100013] si è asserragliato nell'[tile:90014]. Chi lo ucciderà avrà il suo peso in gratitudine e una borsa d'oro.",
      ],
    ],
    returnTexts: [
      'Congratulazioni! Queste acque sono di nuovo in pace. Strappa il manifesto e riscuoti la taglia.',
    ],
  },
  3000001: {
    name: 'La richiesta del goloso',
    givenTexts: [
      [
        GIVER,
        "Lo senti questo profumo? Neanch'io! Niente granchio alla griglia, da quando quelle bestie si sono prese la spiaggia. È una tragedia.",
      ],
      [
        GIVER,
        "Portami [item:50001], cinque bei pezzi, e questa borsa d'oro è tua. Tanto l'oro non si può grigliare.",
      ],
    ],
    returnTexts: [[KEEPER, 'Oh, sfrigola ancora! Un ottimo affare per tutti e due. Soprattutto per me.']],
  },
  4000001: {
    name: 'I guai del {returnTo}',
    givenTexts: [
      [
        GIVER,
        'Pirati! Di notte hanno rotto il mio recinto e portato via i cavalli. Ti prego, riportali a casa prima che li vendano.',
      ],
    ],
    returnTexts: [
      [
        KEEPER,
        'Tutti e quattro, e nessuno zoppo! Scegli... no, scelgo io: questo pony si è già affezionato a te.',
      ],
    ],
  },
  5000001: {
    name: 'Trova la piccola tartaruga marina',
    givenTexts: [
      [GIVER, 'La mia tartarughina è sparita! Mi ero solo girata a cogliere un fiore.'],
      [GIVER, 'Adora la sabbia calda. Puoi cercarla sulla spiaggia? Per favore?'],
    ],
    returnTexts: [
      [KEEPER, "L'hai trovata! Guarda, ti saluta. Vieni, piccolina, andiamo a casa."],
      [
        KEEPER,
        'Vedrai ancora tanto del nostro villaggio, te lo prometto. E lei non ti dimenticherà mai. E nemmeno io.',
      ],
    ],
    talks: { 100008: ["Eccoti, piccolina! C'è qualcuno a cui manchi da morire."] },
  },
};

export const quest: typeof english.quest = { ...mainStory, ...sideStories };
