/*
 * Supplies the word pools from which Filipino player names are put together, and the rule for
 * gluing two name halves into one word. The pools are plain strings of words parted by white
 * space: personal names, descriptive prefixes, and a pair of lists for compound names. All of it
 * goes to playerNames in a single call, which receives join as a callback next to the data.
 * Nothing here picks a word or draws a random number; this code settles the vocabulary and the
 * order of the halves.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * White space is the separator in these pools, so an entry has to be a single word. Compounds stay
 * together through a hyphen, as in Walang-takot or Di-matalo; written with a space, they would
 * read as two entries. The line breaks and indentation are part of the template strings too and
 * carry no meaning beyond parting words. Words may occur more than once, as Ania does among the
 * names and Tahimik among the prefixes, so the length of a pool is not its number of distinct
 * words. The two halves hold 20 and 35 words, which allows 20 × 35 = 700 pairs.
 */
export const name = playerNames({
  names: `
    Ivan Mira Natasha Karina Kira Sasha Ania Larry Tamara Luka
    Rayan Nikita Maxim Philip Selina Tia Nikolai Natalia Tatiana Zoya
    Milena Darwin Yuliana Tania Nadine Margarita Katerina Sonya Anissa Daryl
    Katya Violeta Maren James Fidel Ania Mikhail Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Ellie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alejandra
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Catherine Phoebe
    George Stephen Nicholas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Kaakit-akit Malinis Mahalaga Mahal Pagkatapos Perpekto Abala Okupado Importante Mainit
    Alanganin Kwalipikado Bihasa Lutang Matanda Maliksi Maaliwalas Alerto Buhay Malayo
    Ambar Sagana Aliw Sinauna Galit Akma Mahiwaga Marubdob Tigang Armado
    Malikhain Abuhin Pantala Matalas Matipid Sabik Gising Malay Manghang Asulado
    Masama Maginhawa Matinik Mahiyain Payak Bugbog Nakangiti Balbas Talunan Kaibig-ibig
    Mabait Baluktot Baliw Mapait Nagliliyab Mapanglaw Pinagpala Masaya Asul Bolero
    Mapurol Maingay Matapang Bonita Palabasa Walang-dulo Tirintas Padalos Magiting Matipuno
    Walang-hiya Mahangin Maikli Maningning Magaling Mabilis Makupad Marupok Malapad Basag
    Tanso Nag-iisip Prangka Bibo Lumulutang Maskulado Nagbabaga Malago Kalmado Tapat
    Maingat Masinop Malaya Pabaya Maalaga Kaswal Mapagmataas Makalangit Tiyak Sigurado
    Dalisay Madaldal Pilyo Masigla Masayahin Pinuno Malamig Maginoo Hinirang Talamak
    Umiikot Sibil Malinaw Matalino Nakabalabal Maulap Lampa Dalampasigan Maginaw Dambuhala
    Marikit Komiko Karaniwan Kumpleto Panatag Kontra Presko Kobre Magiliw Kosmiko
    Magalang Lihim Maaliwalas Tuso Mainitin Maingit Malikhain Gumagapang Krimson Malutong
    Liko-liko Nakakorona Palaisipan Kristal Edukado Mapanlinlang Mausisa Kulot Isinumpa Matipid
    Cute Pino Basa Sumasayaw Postura Pangahas Madilim Sinta Makisig Walang-takot
    Lutang Nakasisilaw Nakamamatay Imortal Disente Malalim Sanay Mapanlaban Maselan Mahinhin
    Siksik Disyerto Mapanlinlang Deboto Madasalin Mahamog Naiiba Malamlam Masipag Malubha
    Lihim Malayo Banal Nahihilo Matiyaga Tadhana Doble Masungit Malumbay Mapanglaw
    Madrama Nakakatakot Katatakutan Mapangarapin Malungkot Inaanod Antok Tuyo Mapurol Takipsilim
    Maalikabok Masunurin Dinamiko Sabik Maaga Taimtim Makalupa Silangan Madali Ebano
    Kakaiba Kababalaghan Nakatatanda Esmeralda Elegante Tuwang-tuwa Misteryoso Elite Mailap Elfin
    Tanyag Hungkag Engkantado Habambuhay Epiko Patas Pagala-gala Eternal Makalangit Pantay
    Buktot Eksakto Dakila Tapon Eksperto Sukdulan Maalamat Kupas Malabo Makatarungan
    Tapat Nahulog Sikat Bantog Magarbo Malayo Tadhana Walang-takot Malagim Palaban
    Mabangis Maalab Maligaya Diwata Pabago-bago Maladimonyo Marahas Nag-aapoy Huli Pino
    Matatag Una Malusog Lagablab Makinang Matulin Pihikan Mabulaklak Malambot Lumilipad
    Tutok Malambing Hangal Nalimutan Pormal Ulila Diretso Tuso Babasagin Prangka
    Natataranta Pekas-pekas Libre Sariwa Palakaibigan Nagyeyelo Malikot Mayelo Yelado Matipid
    Puno Nakakatawa Poot Mabalahibo Palihim Maselan Hinaharap Galante Patpatin Mapagbigay
    Masigla Banayad Tunay Kahindik Multo Higante Hilo Talentado Ginintuan Natutuwa
    Malasalamin Kumikinang Matabil Pandaigdig Makulimlim Maluwalhati Makintab Maningning Matamlay Ginto
    Mabuti Magilas Mapagbigay Engrande Salamat Seryoso Abo Dakila Sakim Berde
    Mabagsik Maligasgas Groge Magaspang Masungit Bantay Inosente Mahangin Pagod Pinabanal
    Guwapo Handa Masaya Matibay Mabait Malupit Nagmamadali Suplado Minumulto Maulap
    Walang-ulo Malusog Matakaw Makalangit Mabigat Pabaya Matulungin Bayani Tago Mataas
    Banal Payak Matapat Marangal Talukbong Umaasa May-sungay Kalaban Mainit Umaalulong
    Napakalaki Mababa Humuhuni Gutom Tinutugis Tahimik Paos Nagyeyelo Huwaran Tamad
    Bantog Imortal Pilyo Likas Kilabot Impiyerno Walang-wakas Itim Panloob Walang-sala
    Inspirado Sadya Matapang Imbentor Di-nakikita Bakal Garing Jade Sawa Tulis-tulis
    Masigla Selosa Palabiro Masayahin Kwela Maligaya Nagdiriwang Makatarungan Matalas Mabait
    Kaanak Hari Kabalyero Maalam Kilala Matangkad Malaki Panghuli Huli Tumatawa
    Marangya Legal Labag Tamad Madahon Payat Pantas Alamat Nakamamatay Malambot
    Munti Bibo Buhay Matayog Nag-iisa Malungkot Mag-isa Mahaba Maluwag Maharlika
    Ligaw Maingay Mapagmahal Aba Matapat Malinaw Masuwerte Maliwanag Buwan Nagkukubli
    Mahika Magneto Maringal Marmol Markado Kamangha Nakamaskara Malawak Dalubhasa Natatangi
    Maamo Banayad Mapanganib Maawain Walang-awa Masaya Malakas Mahina Militante Mapagmasid
    Maulap Palipat Mapangutya Katamtaman Tunaw Sumpungin Buwanan Moral Malagim Mortal
    Malumot Sari-sari Maputik Pigil Malabo Musikal Nagninilay Mistiko Mitiko Musmos
    Di-kilala Makitid Marino Kalapit Maayos Ninenerbiyos Kailaliman Bago Mabuti Mahusay
    Maliksi Marangal Panggabi Maingay Lagalag Normal Hilaga Usisero Pansinin Natatangi
    Nobela Luko-luko Roble Masunurin Pahilis Malabo Kakatwa Luma Dati Nagbabadya
    Tangi Oniks Opalo Bukas Pinakamainam Marangya Maayos Ordinaryo Magarbo Itinakwil
    Panlabas Tulisan Prangka Pininta Maputla Papel Matiyaga Mapayapa Perlas Bukod-tangi
    Nag-iisip Maanghang Masigla Maliit Multo Relihiyoso Payapa Simple Mapaglaro Kaaya-aya
    Nalulugod Matapang Makata Tiwasay Polar Magalang Mabigat Mabisa Mamahalin Wasto
    Maganda Matusok Primal Pangunahin Malinis Pribado Tinatangi Alibugha Malalim Agad
    Angkop Propeta Mapagmalaki Maingat Puro Lila Nalilito Kakaiba Matulin Tahimik
    Kakatwa Mapangarapin Maningning Gulanit Nagngangalit Rapido Bihira Padalos Uwak Hayok
    Hilaw Handa Tunay Rebelde Walang-ingat Pino Maharlika Maaasahan Walang-tigil Liblib
    Tanyag Desidido Balisa Tahimik Mayaman Matigas Hinog Tumataas Gumagala Umaangil
    Matatag Pusong Rosas Magaspang Bilog Magulo Maharlika Mapula Barako Rune
    Probinsya Kayumanggi Bukid Kalawangin Malupit Sagrado Malungkot Pantas Santa Maalat
    Mabuhangin Matino Sapiro Maldita Satin Mabagsik Listo Iskarlata May-peklat Kalat
    Magandang Lihim Kalmado Pili Payapa Seryoso Anino Malilim Mabuhok Matalim
    Matarik Kumikislap Maikli Matalas Mahiyain Walang-imik Seda Luko Pilak Simple
    Taos Solo Makasalanan Dalubhasa Makinis Puyat Inaantok Payat Madulas Payat
    Mabagal Maabilidad Maliit Marunong Nakangiti Mausok Makinis Mayabang Bugnutin Palihim
    Maniyebe Komportable Lumilipad Sobrang Sosyal Malambot Solar Nag-iisa Taimtim Solido
    Mapanglaw Maawit Nakaaaliw Luksa Timog Kumikislap Kalat-kalat Espesyal Multo Matulin
    Maanghang Tinik-tinik Masigla Napakaganda Kilabot Walang-bahid Batik-batik Masigla Maliksi Matatag
    Pormal Matipuno Mabituin Tala Gulat Marilag Matatag Panatag Palihim Asero
    Istrikto Payapa Estoiko Pormal Mabato Bagyo Malusog Tuwid Kakaiba Ligaw
    Mahigpit Kapansin Malakas Matigas-ulo Matibay Suwabe Banayad Bigla Nagtatampo Maaraw
    Maaraw Super Napakahusay Malambot Pinakamataas Sigurado Masungit Payat Matamis Matulin
    Gubat Tahimik Mataktika Talentado Madaldal Matangkad Maamo Gusot Huli Kupas
    Banat Kulay-leon Berdeasul Maluha Katamtaman Matiyaga Malambing Tensyonado Kakila Mainitin
    Salamat Uhaw Matinik Masinsin Maalalahanin Masinop Kulog Maayos Walang-kupas Napapanahon
    Mahiyain Munti Walang-pagod Titan Napakainit Matigas Matayog Trahedya Payapa Nanginginig
    Madaya Maayos Matagumpay Totoo Katiwala Mapagtiwala Maaasahan Tapat Takipsilim Kambal
    Pilipit Sukdulan Walang-armas Di-matalo Di-isinilang Malaya Buo Kakaiba Di-sumusuko Imortal
    Balisa Natatangi Nagkakaisa Di-kilala Pasaway Di-nakita Di-inaawit Mailap Di-karaniwan Masaya
    Matuwid Lungsod Apurado Pakinabang Lubos Palaboy Banidoso Magiting Malawak Nakabelo
    Terciopelo Mapaghiganti Luntian Bihasa Makulay Matagumpay Mapagbantay Biyoleta Banal Makulay
    Maboses Pabago Matakaw Gumagala Mainit Maingat Mapagmasid Pagkit Suwail Pagod
    Kasal Weirdo Tanggap Kanluran Pabiro Bumubulong Buo Masama Malapad Ligaw
    Tuso Mahangin May-pakpak Nananalo Taglamig Pantas Nananabik Matalas Salamangka Himala
    Kahoy Kagubatan Makamundo Nararapat Sugatan Poot Mapanuya Palakaibigan Nananabik Sumusuko
    Bata Bagets Luko-luko Masigasig Maanghang
  `,
  halves: [
    'Abo Buto Liwayway Takipsilim Baga Yelo Multo Ginto Bakal Buwan Gabi Roble Rune Langit Tala Asero Bagyo Araw Tinik Lobo',
    `
      Anak Gapos Alaga Balot Panata Punit Kupas Halik Haplos Marka
      Mata Kamay Puso Paa Tinig Pakpak Kuko Pangil Buhok Korona
      Kapa Maskara Belo Talim Liwanag Peklat Basbas Sumpa Panday Gawa
      Habi Tawag Hirang Turo Pantas
    `,
  ],
  // Puts the second half in front because Filipino names the thing first and lets the describing
  // word follow, where English does the reverse. The first list of halves holds materials, times
  // and natural things, the second mostly body parts, garments and deeds. For first = 'Abo' (ash)
  // and second = 'Mata' (eye) the result is 'MataAbo', an eye of ash; plain first + second would
  // give 'AboMata', which reads as the ash of an eye. The function adds no space or hyphen and
  // leaves the capitals of both halves as they are. Swapping the two lists in halves would
  // therefore also turn the compounds around.
  join: (first, second) => second + first,
});
