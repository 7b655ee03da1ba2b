/*
 * Romanian word lists from which player names are made up. There are three sources: given names,
 * descriptive prefixes, and two lists of halves that are glued into one compound word. playerNames
 * receives all of them together with join, which decides how two halves meet, so this language
 * controls both its vocabulary and its word order. Nothing here is tied to the English lists by
 * type, so the lists can differ in length and need not be translations of each other word by word.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * Whitespace is the only separator in these strings, including the line breaks and indentation of
 * the backtick blocks, so an entry must be a single word; a phrase of two words would become two
 * entries. Row breaks carry no meaning and exist for reading only. Prefixes are given in the
 * masculine singular where Romanian distinguishes gender, so a new adjective should follow that
 * form. Diminutives stand beside their base words, as with Modest and Modestuț or Ursuz and
 * Ursuzel, and count as entries of their own. Keep the diacritics, since they are part of the
 * spelling that players see.
 */
export const name = playerNames({
  names: `
    Ivan Mila Natașa Karina Kira Sașa Ania Larry Tamara Luca
    Ryan Nikita Maxim Filip Selina Dia Nicolae Natalia Tatiana Zoia
    Milena Darwin Iuliana Tania Nadina Margareta Ecaterina Sonia Anisha Daryl
    Katia Violeta Marlon James Fidel Anca Mihail Dio Jack Chloe
    Nicolas Lucas Ella Megan Kayla Landon Zoe Allie Caterina Kelly
    Caitlin Nicole Rebeca Katie Maia Alexa Timotei Ariana Seth Alexandru
    Angelina Melania Eleonora Mia Maria Damian Melisa Georgia Kathryn Febe
    Jorge Ștefan Nicușor Quinn Gage Kate Teodor
  `,
  prefixes: `
    Fermecător Curat Important Drag Ulterior Perfect Ocupat Prins Însemnat Cald
    Nehotărât Calificat Priceput Rătăcitor Bătrân Agil Aerisit Alert Viu Distant
    Ambră Amplu Amuzat Antic Supărat Apt Arcan Arzător Arid Înarmat
    Iscusit Cenușiu Astral Isteț Auster Avid Treaz Conștient Uimit Azuriu
    Funest Blând Ghimpat Sfios Simplu Hărtănit Radios Bărbos Bătut Seducător
    Benign Îndoit Berserk Amar Învăpăiat Sumbru Binecuvântat Jovial Albastru Franc
    Tocit Gălăgios Îndrăzneț Drăguț Studios Nemărginit Împletit Obraznic Viteaz Vânjos
    Semeț Vântos Scurt Luminos Strălucit Vioi Țepos Friabil Lat Rupt
    Bronz Gânditor Brusc Zglobiu Plutitor Voinic Mistuitor Stufos Calm Candid
    Șiret Grijuliu Nepăsător Neglijent Atent Degajat Prudent Trufaș Ceresc Sigur
    Cast Vorbăreț Poznaș Vesel Voios Șef Rece Cavaleresc Ales Cronic
    Rotitor Civic Clar Deștept Învăluit Noros Stângaci Litoral Friguros Colosal
    Chipeș Comic Comun Complet Stăpânit Contrar Răcoros Cupru Cordial Cosmic
    Curtenitor Ascuns Primitor Viclean Ursuz Scârțâitor Creativ Târâtor Purpuriu Crocant
    Strâmb Încoronat Criptic Cristalin Cultivat Șmecher Curios Creț Blestemat Tăios
    Simpatic Delicat Umed Dansator Elegant Cutezător Întunecat Iubit Falnic Neînfricat
    Amețit Orbitor Letal Nemuritor Decent Adânc Dibaci Sfidător Gingaș Modest
    Dens Deșertic Întortocheat Devotat Evlavios Înrourat Diferit Slab Sârguincios Cumplit
    Discret Îndepărtat Divin Năuc Îndârjit Osândit Dublu Posac Abătut Șters
    Dramatic Groaznic Temut Visător Mohorât Purtat Somnoros Uscat Mat Amurgit
    Prăfuit Cuminte Dinamic Nerăbdător Timpuriu Serios Pământiu Estic Ușor Abanos
    Excentric Straniu Vârstnic Smarald Rafinat Exaltat Supranatural Elitist Eluziv Elfic
    Eminent Gol Vrăjit Nesfârșit Epic Egal Pribeag Etern Eteric Par
    Malefic Exact Înălțat Exilat Expert Extrem Fabulos Decolorat Firav Drept
    Fidel Căzut Faimos Celebru Pretențios Depărtat Fatidic Curajos Înfricoșător Bătăios
    Feral Fervent Festiv Feeric Schimbător Diabolic Feroce Focos Final Fin
    Ferm Prim Atletic Flamboaiant Țipător Iute Frivol Floral Pufos Zburător
    Concentrat Afectuos Nesăbuit Uitat Formal Părăsit Direct Vulpesc Fragil Sincer
    Frenetic Pistruiat Liber Proaspăt Prietenos Geros Jucăuș Brumat Înghețat Cumpătat
    Plin Hazliu Furios Blănos Furiș Mofturos Viitor Galant Costeliv Generos
    Cordialissim Delicios Autentic Macabru Fantomatic Uriaș Zăpăcit Înzestrat Aurit Bucuros
    Sticlos Lucitor Volubil Global Posomorât Glorios Lucios Strălucitor Trist Auriu
    Bun Grațios Milostiv Măreț Recunoscător Grav Gri Mare Lacom Verde
    Sinistru Dârz Buimac Morocănos Cârcotaș Rezervat Naiv Furtunos Slăbit Sfințit
    Frumos Îndemânatic Fericit Rezistent Inofensiv Aspru Grăbit Arogant Bântuit Cețos
    Decapitat Sănătos Inimos Celest Greu Necugetat Săritor Eroic Tainic Înalt
    Sfânt Casnic Onest Onorat Glugat Optimist Cornut Ostil Fierbinte Urlător
    Enorm Umil Zumzăitor Flămând Hăituit Tăcut Răgușit Glacial Ideal Trândav
    Ilustru Nepieritor Năzdrăvan Înnăscut Infam Infernal Infinit Cerneliu Interior Inocent
    Inspirat Hotărât Temerar Inventiv Invizibil Fier Ivoriu Jad Plictisit Zimțat
    Ștrengar Gelos Glumeț Bonom Voiosel Mulțumit Jubilant Corect Ager Amabil
    Înrudit Regal Ostășesc Știutor Cunoscut Deșirat Masiv Ultim Târziu Râzător
    Somptuos Legal Proscris Leneș Frunzos Slăbănog Învățat Legendar Ucigător Suplu
    Mic Viguros Viețuitor Semețel Singur Singuratic Însingurat Lung Larg Domnesc
    Pierdut Sonor Iubitor Smerit Loial Lucid Norocos Luminiscent Lunar Pânditor
    Magic Magnetic Maiestuos Marmorat Însemnător Minunat Mascat Robust Magistral Neasemuit
    Supus Molcom Amenințător Îndurător Nemilos Petrecăreț Puternic Temperat Militant Chibzuit
    Neguros Mobil Zeflemitor Modestuț Topit Capricios Selenar Moral Morbid Muritor
    Mușchios Pestriț Noroios Înfundat Tulbure Muzical Meditativ Mistic Mitic Credul
    Anonim Îngust Nautic Apropiat Îngrijit Nervos Abisal Nou Plăcut Fercheș
    Sprinten Nobil Nocturn Zgomotos Nomad Normal Nordic Băgăcios Notabil Renumit
    Inedit Țicnit Stejar Ascultător Oblic Obscur Ciudat Vechi Străvechi Amenințat
    Unic Onix Opal Deschis Optim Opulent Ordonat Obișnuit Ornat Surghiunit
    Exterior Haiduc Răspicat Pictat Palid Hârtie Răbdător Pașnic Perlat Neîntrecut
    Cugetător Piperat Săltăreț Mărunt Fantomă Pios Placid Neted Jovialuț Agreabil
    Satisfăcut Brav Poetic Echilibrat Polar Politicos Greoi Potent Prețios Precis
    Drăgălaș Înțepător Primordial Primar Imaculat Privat Prețuit Risipitor Profund Prompt
    Cuvenit Profetic Mândru Precaut Pur Violet Nedumerit Pitoresc Rapid Liniștit
    Bizar Donquijotesc Radiant Zdrențuit Turbat Grabnic Rar Pripit Corb Hămesit
    Crud Gata Real Rebel Nechibzuit Distins Împărătesc Fiabil Neînduplecat Izolat
    Vestit Rezolut Neliniștit Reticent Bogat Rigid Copt Răsărind Hoinar Mugitor
    Solid Tâlhar Rozaliu Zgrunțuros Rotund Scandalagiu Domnitor Rumen Colțuros Runic
    Rural Roșcat Rustic Ruginit Hain Sacru Întristat Înțelept Cuvios Sărat
    Nisipos Întreg Safir Impertinent Satinat Sălbatic Perspicace Stacojiu Brăzdat Împrăștiat
    Panoramic Secret Potolit Selectat Senin Solemn Umbros Dubios Lățos Ascuțit
    Abrupt Sclipitor Scurtuț Viclenaș Timid Mut Mătăsos Neghiob Argintiu Elementar
    Veritabil Celibatar Rău Dotat Lustruit Nedormit Adormit Zvelt Alunecos Subțire
    Lent Șugubăț Micuț Inteligent Zâmbitor Fumuriu Fluid Încrezut Spontan Pișicher
    Nins Adăpostit Planant Sobru Social Moale Solar Exclusiv Grăitor Trainic
    Cernit Cântăreț Alinător Îndurerat Sudic Scânteietor Răzleț Special Spectral Zorit
    Picant Țepuit Spirituos Splendid Înspăimântător Nepătat Pătat Săltat Vânos Stabil
    Așezat Neclintit Stelar Înstelat Tresărit Impunător Statornic Constant Pitit Oțelit
    Sever Nemișcat Stoic Impasibil Pietros Vijelios Trupeș Rectiliniu Ieșit Vagabond
    Strict Frapant Tare Încăpățânat Zdravăn Manierat Subtil Subit Îmbufnat Scăldat
    Însorit Super Superb Mlădios Suprem Cert Ursuzel Siluetă Dulce Repede
    Silvestru Tacit Diplomat Talentat Limbut Înăltuț Îmblânzit Încâlcit Întârziat Pătimaș
    Încordat Roșcovan Turcoaz Înlăcrimat Moderat Tenace Tandru Tensionat Teribil Irascibil
    Îndatorat Însetat Spinos Minuțios Meditabund Econom Tunător Curățel Atemporal Oportun
    Sperios Minuscul Neobosit Titanic Torid Dur Copleșitor Tragic Tihnit Tremurător
    Înșelător Aranjat Triumfător Adevărat Încredințat Încrezător Devotaț Veridic Crepuscular Geamăn
    Răsucit Definitiv Dezarmat Neînvins Nenăscut Dezlegat Neatins Misterios Necutremurat Nestins
    Stingher Singular Unit Necunoscut Neascultător Nevăzut Necântat Neîmblânzit Neobișnuit Plinuț
    Vertical Urban Urgent Util Total Haimana Vanitos Vitejesc Vast Voalat
    Catifelat Răzbunător Înverzit Versat Vibrant Victorios Vigilent Violaceu Virtuos Intens
    Vocal Volatil Vorace Călător Călduț Circumspect Veghetor Ceros Năbădăios Obosit
    Căsătorit Ciudățel Binevenit Occidental Fantezist Șoptitor Complex Perfid Lărguț Năvalnic
    Mehenghi Vântureț Înaripat Câștigător Iernatic Sapient Nostalgic Spiritual Vrăjitor Mirific
    Lemnos Codrean Lumesc Demn Rănit Mânios Ironic Ospitalier Doritor Cedant
    Tânăr Tineresc Trăsnit Zelos Picănțel
  `,
  halves: [
    'Cenușă Os Zori Amurg Jar Ger Spectru Aur Fier Lună Noapte Stejar Rună Cer Stea Oțel Furtună Soare Spin Lup',
    `
      Leagăn Laț Neam Mantie Jurământ Zdreanță Urmă Sărut Atingere Semn
      Ochi Mână Inimă Picior Glas Aripă Gheară Colț Coamă Coroană
      Pelerină Mască Văl Lamă Lumină Cicatrice Har Blestem Forjă Cioplire
      Țesătură Chemare Ales Știință Înțelept
    `,
  ],
  // Romanian puts the main noun before the word that qualifies it, the reverse of English
  // compounds such as "wolf eye", so the second half goes in front: join('Lup', 'Ochi') gives
  // "OchiLup". No space is added and both capitals stay, which keeps the two parts readable. The
  // 20 words of the first list and the 35 of the second allow 700 pairs. The longest pairs have 16
  // letters, for example "CicatriceFurtună"; weigh this before adding longer words if names have a
  // length limit.
  join: (first, second) => second + first,
});
