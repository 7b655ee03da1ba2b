/*
 * Provides the Polish word lists from which player names are put together, and the rule for gluing
 * two half-words into one. There are three sources: complete given names, adjectives to stand in
 * front, and a pair of noun lists whose words are combined. The lists are plain text with words
 * separated by spaces and line breaks, so one entry cannot itself contain a space. The grammar
 * lives in the word forms chosen here and in the join function, which depend on each other:
 * changing the case of the nouns or their order means changing both.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * The prefixes are adjectives in the masculine singular, such as "Czujny" or "Dawny", so a new one
 * should have the same form; "Super" fits because it does not inflect. The lists are not sets:
 * "Ania" stands twice among the names and "Beztroski" twice among the prefixes, so do not rely on
 * entries being unique. In halves, the order of the two strings matters. The first holds 20 nouns
 * in the genitive ("Prochu", of dust), the second 35 nouns in the nominative ("Syn", son), which
 * makes 20 × 35 = 700 possible pairs.
 */
export const name = playerNames({
  names: `
    Iwan Mila Natasza Karina Kira Sasza Ania Larry Tamara Luka
    Ryan Nikita Maksim Filip Selina Dia Nikolaj Natalia Tatiana Zoja
    Milena Darwin Juliana Tania Nadine Margarita Katerina Sonia Anisha Daryl
    Katia Violeta Marlon James Fidel Ania Michaił Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nikolas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Uroczy Czysty Ważny Drogi Późniejszy Idealny Zajęty Zabiegany Istotny Ciepły
    Nieokreślony Zdatny Biegły Dryfujący Wiekowy Zwinny Przewiewny Czujny Żywy Odległy
    Bursztynowy Obfity Rozbawiony Starożytny Gniewny Pojętny Tajemny Gorliwy Suchy Uzbrojony
    Zręczny Popielaty Astralny Bystry Surowy Chciwy Przebudzony Świadomy Zdumiony Lazurowy
    Zgubny Balsamiczny Kolczasty Nieśmiały Podstawowy Poobijany Promienny Brodaty Pobity Zwodniczy
    Łagodny Zgięty Oszalały Gorzki Gorejący Ponury Błogi Beztroski Niebieski Szczery
    Tępy Hałaśliwy Śmiały Nadobny Oczytany Bezkresny Zapleciony Zuchwały Odważny Krzepki
    Bezczelny Rześki Krótki Jasny Błyskotliwy Dziarski Najeżony Kruchy Szeroki Złamany
    Brązowy Zadumany Szorstki Musujący Pogodny Barczysty Płonący Krzaczasty Spokojny Otwarty
    Przebiegły Ostrożny Beztroski Niedbały Troskliwy Swobodny Rozważny Dumny Niebiański Pewny
    Cnotliwy Gadatliwy Figlarny Wesoły Radosny Naczelny Chłodny Rycerski Wybrany Przewlekły
    Krążący Uprzejmy Klarowny Mądry Okryty Pochmurny Niezdarny Nadmorski Zimny Kolosalny
    Urodziwy Komiczny Pospolity Zupełny Opanowany Przekorny Fajny Miedziany Serdeczny Kosmiczny
    Dworski Skryty Przytulny Chytry Zrzędliwy Skrzypiący Twórczy Pełzający Karmazynowy Chrupiący
    Krzywy Ukoronowany Zagadkowy Kryształowy Kulturalny Sprytny Ciekawy Kędzierzawy Przeklęty Oschły
    Słodziutki Filigranowy Wilgotny Tańczący Elegancki Waleczny Mroczny Kochany Szykowny Nieugięty
    Oszołomiony Olśniewający Zabójczy Wieczny Przyzwoity Głęboki Wprawny Krnąbrny Delikatny Powściągliwy
    Gęsty Pustynny Pokrętny Oddany Pobożny Zroszony Odmienny Przyćmiony Pilny Straszliwy
    Dyskretny Odległy Boski Skołowany Uparty Skazany Podwójny Kwaśny Przygnębiony Szarawy
    Dramatyczny Okropny Przeraźliwy Marzycielski Posępny Płynący Senny Wytrawny Matowy Zmierzchowy
    Zakurzony Obowiązkowy Dynamiczny Chętny Wczesny Poważny Ziemisty Wschodni Łatwy Hebanowy
    Dziwaczny Niesamowity Starszy Szmaragdowy Wytworny Rozanielony Upiorny Elitarny Nieuchwytny Elficki
    Wybitny Pusty Zaczarowany Nieskończony Epicki Równy Błędny Odwieczny Eteryczny Gładki
    Zły Dokładny Wyniesiony Wygnany Doświadczony Skrajny Bajeczny Wyblakły Mdły Sprawiedliwy
    Wierny Upadły Sławetny Sławny Wymyślny Daleki Fatalny Nieulękły Przerażający Zadziorny
    Zdziczały Żarliwy Świąteczny Wróżebny Kapryśny Diabelski Zaciekły Ognisty Ostateczny Świetny
    Mocny Pierwszy Wysportowany Płomienny Krzykliwy Rączy Płochy Kwiecisty Puszysty Latający
    Skupiony Czuły Niemądry Zapomniany Uroczysty Opuszczony Szczery Lisi Łamliwy Bezpośredni
    Szalony Piegowaty Wolny Świeży Przyjazny Lodowaty Rozbrykany Oszroniony Zamarznięty Oszczędny
    Pełny Zabawny Wściekły Futrzasty Ukradkowy Wybredny Przyszły Szarmancki Wychudły Hojny
    Jowialny Łagodny Prawdziwy Koszmarny Widmowy Gigantyczny Roztrzepany Uzdolniony Pozłacany Zadowolony
    Szklisty Lśniący Wygadany Światowy Mroczny Chwalebny Połyskliwy Żarzący Markotny Złoty
    Dobry Wdzięczny Łaskawy Wspaniały Zobowiązany Grobowy Szary Wielki Łakomy Zielony
    Srogi Zawzięty Zamroczony Burkliwy Gderliwy Strzeżony Prostoduszny Porywisty Wymizerowany Uświęcony
    Przystojny Przydatny Szczęśliwy Hartowny Nieszkodliwy Chropawy Pospieszny Wyniosły Nawiedzony Mglisty
    Bezgłowy Zdrowy Rubaszny Podniebny Ciężki Nieuważny Pomocny Heroiczny Ukryty Wysoki
    Święty Swojski Uczciwy Zaszczycony Zakapturzony Ufny Rogaty Wrogi Gorący Wyjący
    Ogromny Skromny Nucący Głodny Ścigany Wyciszony Ochrypły Oblodzony Doskonały Bezczynny
    Znamienity Wiekuisty Psotny Wrodzony Niesławny Piekielny Nieprzebrany Atramentowy Wewnętrzny Niewinny
    Natchniony Skupiony Dzielny Pomysłowy Niewidzialny Żelazny Alabastrowy Jadeitowy Zblazowany Poszarpany
    Żwawy Zazdrosny Żartobliwy Ucieszny Jowialny Uradowany Rozradowany Prawy Dociekliwy Miły
    Pokrewny Królewski Rycerski Wiedzący Znany Chuderlawy Duży Ostatni Spóźniony Roześmiany
    Szczodry Praworządny Bezprawny Leniwy Liściasty Szczupły Uczony Legendarny Zabójczy Gibki
    Mały Ożywiony Żyjący Strzelisty Samotny Osamotniony Odludny Długi Luźny Pański
    Zagubiony Głośny Kochający Pokorny Lojalny Przejrzysty Fartowny Świetlisty Księżycowy Czyhający
    Magiczny Magnetyczny Królewski Marmurowy Naznaczony Cudowny Zamaskowany Masywny Mistrzowski Niezrównany
    Potulny Dojrzały Groźny Miłosierny Bezlitosny Rozweselony Potężny Umiarkowany Bojowy Uważny
    Zamglony Ruchliwy Drwiący Skromny Stopiony Humorzasty Księżycowy Moralny Chorobliwy Śmiertelny
    Omszały Pstry Błotnisty Stłumiony Mętny Muzykalny Rozmarzony Mistyczny Mityczny Naiwny
    Bezimienny Wąski Żeglarski Pobliski Schludny Nerwowy Otchłanny Nowy Sympatyczny Zmyślny
    Zręczny Szlachetny Nocny Rozgadany Wędrowny Normalny Północny Wścibski Znaczny Zauważony
    Nowatorski Orzechowy Dębowy Posłuszny Ukośny Niejasny Dziwny Stary Dawny Złowieszczy
    Jedyny Onyksowy Opalowy Otwarty Optymalny Zbytkowny Porządny Zwyczajny Ozdobny Wyrzucony
    Zewnętrzny Wyklęty Bezpośredni Malowany Blady Papierowy Cierpliwy Pokojowy Perłowy Niedościgły
    Zamyślony Pieprzny Ożywczy Drobny Fantomowy Nabożny Niewzruszony Prosty Swawolny Przyjemny
    Zadowolony Mężny Poetycki Zrównoważony Polarny Grzeczny Ociężały Silny Cenny Precyzyjny
    Ładny Kłujący Pierwotny Najlepszy Nietknięty Prywatny Ceniony Marnotrawny Dogłębny Prędki
    Właściwy Proroczy Dumny Roztropny Niezmącony Purpurowy Zdziwiony Osobliwy Szybki Cichy
    Dziwaczny Donkiszotowy Promienny Obdarty Szalejący Błyskawiczny Rzadki Pochopny Kruczy Wygłodniały
    Surowy Gotowy Rzeczywisty Buntowniczy Lekkomyślny Wyrafinowany Władczy Niezawodny Nieustępliwy Oddalony
    Słynny Zdecydowany Niespokojny Małomówny Bogaty Sztywny Dojrzały Wschodzący Wędrowny Ryczący
    Rosły Łotrowski Różany Szorstki Okrągły Awanturniczy Monarszy Rumiany Chropowaty Runiczny
    Wiejski Rdzawy Rustykalny Zardzewiały Bezwzględny Sakralny Smutny Rozumny Świątobliwy Słony
    Piaszczysty Rozsądny Szafirowy Pyskaty Atłasowy Dziki Obeznany Szkarłatny Naznaczony Rozproszony
    Malowniczy Sekretny Stateczny Doborowy Pogodny Poważny Cienisty Podejrzany Kudłaty Ostry
    Stromy Błyszczący Krótki Przenikliwy Płochliwy Milczący Jedwabny Głupiutki Srebrny Nieuczony
    Szczery Pojedynczy Złowrogi Wprawiony Opływowy Bezsenny Śpiący Smukły Obrotny Wiotki
    Powolny Szczwany Niewielki Rozgarnięty Uśmiechnięty Dymny Gładki Zarozumiały Energiczny Podstępny
    Śnieżny Przytulny Szybujący Trzeźwy Towarzyski Miękki Słoneczny Wyłączny Podniosły Solidny
    Żałobny Śpiewny Kojący Żałosny Południowy Iskrzący Skąpy Szczególny Spektralny Prędziutki
    Pikantny Kolczasty Uduchowiony Okazały Straszny Nieskalany Nakrapiany Żywotny Rześki Stabilny
    Stonowany Nieulękły Gwiezdny Gwiaździsty Zaskoczony Dostojny Niezachwiany Stały Cichociemny Stalowy
    Surowy Nieruchomy Stoicki Flegmatyczny Kamienny Burzowy Tęgi Prosty Obcy Bezpański
    Ścisły Uderzający Silny Nieustępliwy Krzepki Ogładzony Subtelny Nagły Nadąsany Rozświetlony
    Słoneczny Super Znakomity Giętki Najwyższy Pewny Gburowaty Kształtny Słodki Chyży
    Leśny Niemy Taktowny Utalentowany Rozmowny Wysoki Oswojony Splątany Opieszały Zaśniedziały
    Napięty Płowy Turkusowy Płaczliwy Umiarkowany Wytrwały Tkliwy Spięty Okrutny Drażliwy
    Wdzięczny Spragniony Ciernisty Gruntowny Troskliwy Gospodarny Gromowładny Schludny Ponadczasowy Terminowy
    Bojaźliwy Malutki Niestrudzony Tytaniczny Skwarny Twardy Górujący Tragiczny Niezmącony Drżący
    Zawiły Zadbany Triumfalny Prawdziwy Zaufany Ufny Sprawdzony Prawdomówny Zmierzchowy Bliźniaczy
    Skręcony Ostateczny Bezbronny Niepokonany Nienarodzony Niespętany Niezłomny Niesamowity Niestrwożony Nieumarły
    Niepewny Unikalny Zjednoczony Nieznany Niesforny Niewidziany Nieopiewany Nieposkromny Niezwykły Pogodny
    Wyprostowany Miejski Pilny Pożyteczny Kompletny Zbłąkany Próżny Dziarski Rozległy Spowity
    Aksamitny Mściwy Zieleniejący Obyty Wibrujący Zwycięski Baczny Fioletowy Cnotliwy Wyrazisty
    Donośny Wybuchowy Żarłoczny Wędrujący Ciepły Nieufny Czuwający Woskowy Niesforny Znużony
    Zaślubiony Cudaczny Pożądany Zachodni Fantazyjny Szepczący Cały Nikczemny Szeroki Dziki
    Cwany Wietrzny Skrzydlaty Wygrywający Zimowy Mądry Tęskny Dowcipny Czarowny Cudny
    Drewniany Borowy Światowy Godny Ranny Gniewny Ironiczny Gościnny Spragniony Ustępliwy
    Młody Młodzieńczy Cudaczny Gorliwy Pikantny
  `,
  halves: [
    'Prochu Kości Świtu Zmroku Żaru Mrozu Ducha Złota Żelaza Luny Nocy Dębu Runy Nieba Gwiazd Stali Burzy Słońca Cierni Wilka',
    `
      Syn Więzy Ród Zbroja Druh Rana Cień Czar Dotyk Znak
      Oko Dłoń Serce Krok Głos Lot Szpon Kieł Grzywa Korona
      Kaptur Maska Welon Ostrze Blask Blizna Łaska Klątwa Kowal Młot
      Tkacz Zew Herold Uczeń Mag
    `,
  ],
  // Reverses the pair because in Polish the genitive follows the noun it belongs to. With "Wilka"
  // (of the wolf) from the first list and "Kieł" (fang) from the second, the result is
  // "KiełWilka"; joined in list order it would read "WilkaKieł", which is the wrong way round. No
  // space is added, so the capital letter of the genitive is what marks where the second word
  // begins. Keep both lists capitalised, or the two words will run together without a visible
  // boundary.
  join: (first, second) => second + first,
});
