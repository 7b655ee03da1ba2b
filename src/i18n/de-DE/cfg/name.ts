/*
 * Provides the German word lists for generated player names and passes them to playerNames, which
 * returns the exported value. There are three sources: given names, standalone descriptive words,
 * and a pair of lists whose words are the front and back parts of compounds. The lists are written
 * as long strings instead of arrays, which keeps hundreds of words compact. No English type is
 * imported here, so nothing in this module ties the number or order of words to another language.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * Whitespace separates the entries, and the backtick strings also contain line breaks, indentation
 * and blank ends. An entry must therefore be a single word, which is why compounds such as
 * "Verlorengeglaubt" are written closed up. Prefixes use the uninflected adjective form, so
 * "Tapfer" can stand before Iwan or Mila without a gender ending. In halves the order of the two
 * strings counts: the first has 20 capitalised fronts with any linking letters included, the
 * second 35 lowercase endings. "Sternen" and "geboren" fit as "Sternengeboren", and the two lists
 * allow 20 times 35, or 700, such pairs.
 */
export const name = playerNames({
  names: `
    Iwan Mila Natascha Karina Kira Sascha Anja Larry Tamara Luka
    Ryan Nikita Maxim Philipp Selina Dia Nikolai Natalia Tatjana Zoja
    Milena Darwin Juliana Tanja Nadine Margarita Katerina Sonja Anisha Daryl
    Katja Violetta Marlon James Fidel Ania Michail Dio Jack Chloe
    Nicholas Lukas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nicolas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Charmant Sauber Dringend Lieb Später Perfekt Beschäftigt Belegt Wichtig Warm
    Unbestimmt Befähigt Geübt Treibend Gereift Wendig Luftig Wachsam Lebendig Abgewandt
    Bernstein Reichlich Amüsiert Uralt Zornig Passend Arkan Inbrünstig Trocken Bewaffnet
    Kunstvoll Aschfahl Astral Scharfsinnig Karg Begierig Aufgewacht Bewusst Ehrfurchtgebietend Azur
    Unheilvoll Lau Stachlig Schüchtern Schlicht Ramponiert Strahlend Bärtig Geschlagen Betörend
    Gütig Gebeugt Berserker Bitter Lodernd Öde Gesegnet Unbekümmert Blau Schroff
    Stumpf Ausgelassen Kühn Hübsch Belesen Grenzenlos Geflochten Dreist Tapfer Muskulös
    Unverschämt Windig Kurz Hell Brillant Flott Borstig Spröde Breit Gebrochen
    Bronze Grübelnd Barsch Sprudelnd Schwimmend Stämmig Brennend Buschig Ruhig Offenherzig
    Gewieft Vorsichtig Sorgenfrei Sorglos Fürsorglich Lässig Behutsam Hochmütig Himmlisch Gewiss
    Keusch Geschwätzig Frech Fröhlich Heiter Haupt Kühl Ritterlich Erwählt Chronisch
    Kreisend Zivil Klar Klug Vermummt Wolkig Tollpatschig Küsten Kalt Kolossal
    Ansehnlich Komisch Gewöhnlich Vollständig Gefasst Widerspenstig Cool Kupfern Herzlich Kosmisch
    Höfisch Verdeckt Gemütlich Gerissen Mürrisch Knarrend Kreativ Schleichend Karmesin Knackig
    Krumm Gekrönt Rätselhaft Kristall Kultiviert Listig Neugierig Lockig Verflucht Kurzangebunden
    Niedlich Zierlich Klamm Tanzend Adrett Wagemutig Dunkel Liebling Schneidig Unverzagt
    Benommen Blendend Tödlich Todlos Anständig Tief Geschickt Trotzig Delikat Sittsam
    Dicht Wüsten Durchtrieben Ergeben Fromm Taufrisch Anders Schummrig Fleißig Grausig
    Diskret Fern Göttlich Schwindlig Verbissen Verdammt Doppelt Griesgrämig Bedrückt Fade
    Dramatisch Furchtbar Gefürchtet Träumerisch Trist Driftend Schläfrig Dürr Matt Dämmrig
    Staubig Pflichtbewusst Dynamisch Eifrig Früh Ernsthaft Erdig Östlich Leicht Ebenholz
    Exzentrisch Unheimlich Ältest Smaragd Elegant Beschwingt Schauerlich Elite Flüchtig Elfisch
    Eminent Leer Verzaubert Endlos Episch Gleich Irrend Ewig Ätherisch Eben
    Böse Exakt Erhaben Verbannt Erfahren Extrem Sagenhaft Verblasst Schwach Gerecht
    Treu Gefallen Berühmt Bekannt Schick Weit Schicksalhaft Furchtlos Furchterregend Aufmüpfig
    Verwildert Glühend Festlich Feenhaft Wankelmütig Teuflisch Grimmig Feurig Letzt Fein
    Fest Erst Fit Flammend Auffällig Flink Flatterhaft Blumig Flauschig Fliegend
    Fokussiert Zugetan Töricht Vergessen Förmlich Verloren Geradeheraus Fuchsig Zerbrechlich Offen
    Hektisch Sommersprossig Frei Frisch Freundlich Eiskalt Verspielt Frostig Gefroren Sparsam
    Voll Lustig Wütend Pelzig Verstohlen Pingelig Künftig Galant Hager Großzügig
    Leutselig Sanft Echt Grässlich Geisterhaft Riesig Übermütig Begabt Vergoldet Froh
    Gläsern Funkelnd Zungenfertig Global Düster Glorreich Glänzend Glimmend Verdrossen Golden
    Gut Anmutig Gnädig Prächtig Dankbar Ernst Grau Groß Gierig Grün
    Finster Sandkörnig Groggy Ruppig Grantig Behütet Arglos Böig Ausgezehrt Geheiligt
    Stattlich Praktisch Glücklich Zäh Harmlos Rau Hastig Hochnäsig Spukend Diesig
    Kopflos Gesund Herzhaft Paradiesisch Schwer Achtlos Hilfreich Heldenhaft Verborgen Hoch
    Heilig Heimelig Ehrlich Geehrt Verhüllt Hoffnungsvoll Gehörnt Feindselig Heiß Heulend
    Gewaltig Demütig Summend Hungrig Gejagt Verstummt Heiser Eisig Ideal Müßig
    Illuster Unsterblich Koboldhaft Angeboren Berüchtigt Höllisch Unendlich Tintig Inner Unschuldig
    Inspiriert Entschlossen Unerschrocken Erfinderisch Unsichtbar Eisern Elfenbein Jade Abgebrüht Gezackt
    Keck Eifersüchtig Scherzend Vergnügt Jovial Freudig Jubelnd Redlich Scharf Nett
    Verwandt Königlich Ritterhaft Wissend Vertraut Schlaksig Mächtiggroß Zuletzt Spät Lachend
    Verschwenderisch Rechtmäßig Gesetzlos Faul Blättrig Mager Gelehrt Legendär Letal Geschmeidig
    Klein Lebhaft Belebt Luftighoch Allein Einsam Verlassen Lang Locker Herrschaftlich
    Verirrt Laut Liebevoll Bescheiden Loyal Luzid Glückhaft Leuchtend Lunar Lauernd
    Magisch Magnetisch Majestätisch Marmor Gezeichnet Wunderbar Maskiert Massiv Meisterhaft Unvergleichlich
    Sanftmütig Mild Bedrohlich Barmherzig Gnadenlos Munter Mächtig Milde Kämpferisch Bedacht
    Neblig Mobil Spöttisch Sittlich Geschmolzen Launisch Mondhell Moralisch Morbid Sterblich
    Moosig Buntscheckig Schlammig Gedämpft Trüb Musikalisch Sinnierend Mystisch Mythisch Naiv
    Namenlos Schmal Nautisch Nah Ordentlich Nervös Jenseitig Neu Angenehm Pfiffig
    Gewandt Edel Nachtaktiv Lärmend Nomadisch Normal Nördlich Naseweis Beachtlich Namhaft
    Neuartig Nussig Eichen Gehorsam Schräg Obskur Seltsam Alt Altertümlich Ominös
    Einzig Onyx Opal Geöffnet Optimal Üppig Geordnet Üblich Verziert Ausgestoßen
    Äußer Geächtet Freimütig Bemalt Blass Papier Geduldig Friedlich Perlig Beispiellos
    Nachdenklich Pfeffrig Quirlig Grazil Phantom Gottesfürchtig Friedvoll Einfach Spielerisch Gefällig
    Zufrieden Mutig Poetisch Ausgeglichen Polar Höflich Schwerfällig Potent Kostbar Präzise
    Schmuck Kratzbürstig Urtümlich Erstklassig Makellos Privat Geschätzt Verlorengeglaubt Tiefgründig Prompt
    Korrekt Prophetisch Stolz Besonnen Rein Purpurn Verdutzt Altmodisch Schnell Still
    Schrullig Weltfremd Sonnenhaft Zerlumpt Rasend Rapide Selten Voreilig Raben Heißhungrig
    Roh Bereit Wirklich Rebellisch Rücksichtslos Raffiniert Hoheitsvoll Zuverlässig Unerbittlich Abgelegen
    Renommiert Standhaft Rastlos Zurückhaltend Reich Starr Reif Steigend Streunend Brüllend
    Robust Schurkisch Rosig Grob Rund Rauflustig Fürstlich Rotwangig Schroffkantig Runen
    Ländlich Rotbraun Rustikal Rostig Skrupellos Sakral Traurig Weise Engelsgleich Salzig
    Sandig Vernünftig Saphir Vorlaut Satin Wildwüchsig Clever Scharlach Vernarbt Zerstreut
    Malerisch Geheim Gesetzt Auserlesen Gelassen Seriös Schattenhaft Schattig Zottig Spitz
    Schier Scheinend Knapp Scharfblickend Scheu Lautlos Seidig Albern Silbern Simpel
    Aufrichtig Ledig Sinister Versiert Schnittig Schlaflos Müde Schlank Glatt Dünn
    Langsam Verschlagen Winzig Schlau Lächelnd Rauchig Geschliffen Selbstgefällig Zackig Heimlich
    Schneeig Behaglich Segelnd Nüchtern Gesellig Weich Solar Alleinig Feierlich Solide
    Schwermütig Klangvoll Beruhigend Kummervoll Südlich Glitzernd Spärlich Besonders Spektral Rasant
    Würzig Dornig Temperamentvoll Prachtvoll Gruselig Blitzblank Gefleckt Rüstig Agil Stabil
    Bieder Handfest Sternenhell Sternig Erschrocken Würdevoll Unbeirrt Stetig Schleichfüßig Stählern
    Streng Reglos Stoisch Gleichmütig Steinig Stürmisch Beleibt Gerade Fremd Entlaufen
    Strikt Markant Stark Stur Stabilgebaut Weltgewandt Subtil Plötzlich Schmollend Sonnenhell
    Sonnig Super Hervorragend Biegsam Höchst Sicher Bärbeißig Grazienhaft Süß Geschwind
    Waldig Wortlos Taktvoll Talentiert Redselig Hochgewachsen Zahm Verheddert Säumig Angelaufen
    Straff Gelbbraun Petrol Tränenreich Gemäßigt Hartnäckig Zart Gespannt Schrecklich Gereizt
    Dankerfüllt Durstig Dornenreich Gründlich Rücksichtsvoll Haushälterisch Donnernd Aufgeräumt Zeitlos Rechtzeitig
    Ängstlich Klitzeklein Unermüdlich Titanisch Sengend Hart Hochragend Tragisch Seelenruhig Zitternd
    Knifflig Gepflegt Triumphierend Wahr Vertrauenswürdig Vertrauend Verlässlich Wahrhaftig Zwielichtig Zwilling
    Verdreht Ultimativ Unbewaffnet Ungeschlagen Ungeboren Ungebunden Ungebrochen Nichtgeheuer Unverdrossen Unvergänglich
    Unruhig Einzigartig Vereint Unbekannt Ungebärdig Ungesehen Unbesungen Ungezähmt Ungewöhnlich Optimistisch
    Aufrecht Urban Eilig Nützlich Völlig Vagabundisch Eitel Heroisch Weitläufig Verschleiert
    Samten Rachsüchtig Grünend Bewandert Vibrierend Siegreich Aufmerksam Violett Tugendhaft Bildhaft
    Stimmgewaltig Explosiv Gefräßig Wandernd Wärmend Argwöhnisch Wachend Wächsern Eigensinnig Ermattet
    Vermählt Sonderbar Willkommen Westlich Wunderlich Flüsternd Ganz Verrucht Weitreichend Wild
    Ausgebufft Zugig Geflügelt Gewinnend Winterlich Lebensklug Wehmütig Witzig Zauberhaft Wundersam
    Hölzern Forstlich Weltlich Würdig Verwundet Grollend Trockenwitzig Gastfreundlich Sehnsüchtig Nachgiebig
    Jung Jugendlich Verrückt Glaubenseifrig Pikant
  `,
  halves: [
    'Aschen Knochen Morgen Abend Glut Frost Geister Gold Eisen Mond Nacht Eichen Runen Himmels Sternen Stahl Sturm Sonnen Dornen Wolfs',
    `
      geboren gebunden gezüchtet gewandet geschworen gerissen getragen geküsst berührt gezeichnet
      äugig händig herzig füßig stimmig flügelig krallig zahnig mähnig kronig
      verhüllt maskiert verschleiert klingig beleuchtet vernarbt gesegnet verflucht geschmiedet gewirkt
      gewoben gerufen erwählt gelehrt weise
    `,
  ],
});
