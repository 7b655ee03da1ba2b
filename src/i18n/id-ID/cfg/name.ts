/*
 * Gives the shared name helper the Indonesian word lists for player names, together with the rule
 * for gluing two half words into one. The lists are long strings of words separated by white
 * space, which keeps hundreds of entries readable. The helper takes them apart, so white space is
 * the only boundary between entries. Only the join rule is code; it exists because word order
 * inside a compound depends on the language. Words can be added or removed without touching
 * anything else here, as no entry is tied to an id.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * A multi-word entry must be written as one word with inner capitals, as in TakTerbatas or
 * SinarBulan; with a space it would count as two entries. The template strings begin with a line
 * break and indentation, so entries are separated by runs of white space, not by single spaces.
 * The lists are not sets: Anya stands twice in names and Girang twice in prefixes, so do not use
 * an entry as a unique key. In halves the order of the two lists matters, because join treats them
 * differently: 20 words in the first and 35 in the second allow 700 pairs.
 */
export const name = playerNames({
  names: `
    Ivan Mila Natasha Karina Kira Sasha Anya Larry Tamara Luka
    Ryan Nikita Maxim Philip Selina Dia Nikolai Natalia Tatyana Zoya
    Milena Darwin Juliana Tanya Nadine Margarita Katerina Sonya Anisha Daryl
    Katya Violeta Marlon James Fidel Anya Mikhail Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nicholas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Menawan Bersih Mendesak Sayang Kemudian Sempurna Sibuk SangatSibuk Penting Hangat
    Ragu Cakap Mahir Hanyut Sepuh Lincah Sejuk Waspada Hidup Dingin
    Ambar Lapang Terhibur Purba Marah Cocok Gaib Bergelora Gersang Bersenjata
    Cerdik Kelabu Astral Arif Keras Bergairah Terjaga Sadar Kagum Biru
    Angker Nyaman Berduri Malu Biasa Lusuh Berseri Berjanggut Kalah Memikat
    Ramah Bengkok Mengamuk Pahit Menyala Suram Terberkati Riang Kebiruan Blakblakan
    Tumpul Ribut Berani Elok Terpelajar TakTerbatas Berkepang Lancang Gagah Kekar
    Nekat Berangin Singkat Terang Cemerlang Gesit Kasap Getas Lebar Patah
    Perunggu Murung Ketus Ceria Terapung Tegap Membakar Lebat Tenang Jujur
    Cermat Cermat Santai Ceroboh Peduli Kasual Awas Angkuh Surgawi Pasti
    Suci Cerewet Nakal Gembira Girang Ketua Adem Ksatria Terpilih Kronis
    Melingkar Sopan Jernih Pintar Berjubah Mendung Kikuk Pesisir Beku Raksasa
    Jelita Kocak Umum Lengkap Teduh Berlawanan Sejuk Tembaga Akrab Kosmis
    Santun Rahasia Betah Licik Judes Berderit Kreatif Merayap Merah Renyah
    Miring Bermahkota Misterius Kristal Beradab Lihai Penasaran Keriting Terkutuk Pendek
    Imut Mungil Lembap Menari Necis Bernyali Gelap Tersayang Tampan TakGentar
    Pusing Menyilaukan Mematikan Kekal Layak Dalam Terampil Menantang Halus Tersipu
    Padat Gurun Curang Setia Saleh Berembun Berbeda Redup Tekun Genting
    Bijaksana Jauh Kahyangan Puyeng Ulet Celaka Ganda Masam Lesu Kusam
    Dramatis Ngeri Ditakuti Melamun Muram Mengalir Ngantuk Kering Pudar Senja
    Berdebu Patuh Dinamis Antusias Dini Sungguh Membumi Timur Mudah Hitam
    Eksentrik Seram Tetua Zamrud Anggun Girang Ajaib Elit Sukar Peri
    Ternama Kosong Terpesona TakBerujung Epik Setara Pengelana Abadi Halimun Rata
    Jahat Tepat Luhur Terbuang Ahli Ekstrem Dongeng Luntur Lemah Adil
    Taat Jatuh Masyhur Terkenal Mewah Ujung Takdir TakGentar Dahsyat Galak
    Buas Khusyuk Meriah Mistis Labil Bengis Garang Berapi Final Baik
    Teguh Pertama Bugar Berkobar Mencolok Cepat Genit Berbunga Empuk Terbang
    Fokus Suka Bodoh Terlupakan Resmi Terlantar Lugas Rubah Rapuh Terbuka
    Panik Berbintik Bebas Segar Bersahabat Membeku Lasak Bersalju Mengkristal Hemat
    Penuh Lucu Murka Berbulu Diam Rewel Depan Perwira Cekung Dermawan
    Peramah Lembut Asli Hantu Arwah Gergasi Limbung Berbakat Keemasan Senang
    Bening Berkilau Fasih Dunia Kelam Mulia Licin Bersinar Sedih Emas
    Bagus Luwes Murah Agung Bersyukur Khidmat Kelabu Besar Rakus Hijau
    Sangar Tabah Sempoyongan Parau Pemarah Terkawal Polos Kencang Kuyu Keramat
    Ganteng Telaten Bahagia Tahan TakBerbahaya Kejam Terburu Pongah Berhantu Berkabut
    TanpaKepala Sehat Sungguh Langit Berat Lalai Penolong Pahlawan Tersembunyi Tinggi
    Kudus Rumahan Lurus Terhormat Berkerudung Optimis Bertanduk Bermusuhan Panas Melolong
    Besar RendahHati Bersenandung Lapar Diburu Hening Serak Es Ideal Nganggur
    Tersohor TakMati Usil Bawaan Kesohor Neraka TakTerhingga Legam Batin Murni
    Terilham Bertekad Pemberani Inovatif TakKasat Besi Gading Giok Jenuh Bergerigi
    Bergaya Cemburu Jenaka Periang Sukacita Sukaria Bersorak Benar Tajam BaikHati
    Kerabat Raja Kesatria Tahu Dikenal Jangkung Gede Terakhir Telat Tertawa
    Royal Sah Liar Malas Rimbun Ramping Terpelajar Legenda Maut Lentur
    Kecil Hidup Bernyawa Menjulang Sendiri Sepi Kesepian Panjang Longgar Ningrat
    Hilang Lantang Penyayang Sahaja Setia Gamblang Mujur Bercahaya Bulan Mengintai
    Sihir Magnet Megah Marmer Bertanda Hebat Bertopeng Masif Jago TakTertandingi
    Jinak Merdu Mengancam Pengampun Keji Riuh Kuat Lunak Militan Eling
    Samar Lincah Mengejek Santun Leleh Moody SinarBulan Bermoral Kelabu Fana
    Berlumut Belang Berlumpur Teredam Keruh Bermusik Merenung Kebatinan Mitos Lugu
    TanpaNama Sempit Bahari Dekat Rapi Gugup Bawah Baru Manis Sip
    Tangkas Bangsawan Nokturnal Gaduh Nomaden Normal Utara Kepo Menonjol Dicatat
    Anyar Gila Ek Penurut Serong Kabur Aneh Tua Dahulu Mengerikan
    Tunggal Oniks Opal Terbuka Optimal Makmur Tertib Lazim Berhias Terkucil
    Luar Buron Vokal Berlukis Pucat Kertas Sabar Damai Mutiara TakTertara
    Termenung Pedas Lincah Kecil Siluman Takwa Kalem Sederhana Main Menyenangkan
    Puas Pemberani Puitis Anteng Kutub Sopan Lamban Ampuh Berharga Presisi
    Cantik Berduri Primal Utama Asri Pribadi Idaman Hebat Mendalam Tepat
    Pantas Nubuat Bangga Bijak Jernih Ungu Bingung Kuno Kilat Sunyi
    Unik Khayal Gemilang Lusuh Mengamuk Laju Langka Gegabah Gagak Lahap
    Mentah Siap Nyata Pembangkang Sembrono Berbudi Baginda Andal Gigih Terpencil
    Kondang Mantap Gelisah Pendiam Kaya Kaku Ranum Terbit Berkelana Mengaum
    Sentosa Bandit Merona Kasar Bulat Berisik Kerajaan Kemerahan Terjal Rune
    Desa Cokelat Pedusunan Berkarat Tega Sakral Pilu Bestari Alim Asin
    Berpasir Waras Safir Centil Satin Ganas Cerdas Merah Berparut Tersebar
    Permai Terselubung Tentram Pilihan Damai Serius Berbayang Rindang Gondrong Runcing
    Curam Gemerlap Pendek Cerdik Pemalu Bungkam Sutra Konyol Perak Simpel
    Tulus Tunggal Seringai Trampil Mulus Begadang Kantuk Semampai Licin Langsing
    Pelan Culas Mini Pandai Tersenyum Berasap Licin Jumawa Kenes Menyelinap
    Salju Hangat Melayang Waras Sosial Empuk Surya Tunggal Khidmat Padu
    Sendu Bernyanyi Menenangkan DukaLara Selatan Berkerlip Jarang Spesial Gentayangan Ngebut
    Rempah Runcing Bersemangat Indah Seram Bersih Tutul Riang Sigap Stabil
    Anteng Tegar Berbintang Bintang Kaget Gagah Kukuh Ajek Senyap Baja
    Tegas Diam Tenang Datar Berbatu Badai Gempal Lurus Asing Tersesat
    Ketat Memukau Perkasa Bandel Kokoh Mentereng Samar Mendadak Cemberut Benderang
    Cerah Super Istimewa Gemulai Tertinggi Yakin Berang Ramping Gula Deras
    Rimba Tersirat Taktis Berbakat Ceriwis Tinggi Patuh Kusut Terlambat Ternoda
    Tegang KuningTua Toska Berurai Sedang Kukuh Mesra Kencang Gawat Sewot
    Bersyukur Haus Onak Teliti Perhatian Irit Menggelegar Rapi Abadi Tepat
    Penakut Kerdil TakLelah Titan Terik Alot Menjulang Tragis Tentrem Gemetar
    Rumit Apik Berjaya Sejati Tepercaya Percaya Andalan Jujur Remang Kembar
    Terpilin Puncak Kosong TakTerkalahkan Baru Lepas Utuh Ganjil TakGoyah TakPunah
    Resah Tunggal Bersatu TakDikenal Badung TakTampak TakDipuji TakJinak Janggal Cerah
    Tegak Urban Gencar Berguna Mutlak Kelana Sombong Heroik Luas Bercadar
    Beledu Pendendam Menghijau Paham Bergetar Jaya Siaga Lembayung Berbudi Terang
    Bersuara Labil Gembul Mengembara Hangat Cemas Mengawasi Lilin Bandel Letih
    Menikah Nyentrik Disambut Barat Jenaka Berbisik Seutuhnya Durjana Lebar Liar
    Cerdik Berangin Bersayap Menang Beku Bijak Rindu Jenius Penyihir Menakjubkan
    Kayu Hutan Duniawi Patut Terluka Beringas Sinis Ramah Mendamba Mengalah
    Muda Remaja Edan Getol Gurih
  `,
  halves: [
    'Abu Tulang Fajar Petang Bara Embun Hantu Emas Besi Bulan Malam Jati Rune Langit Bintang Baja Badai Surya Duri Serigala',
    `
      Lahir Ikat Asuh Balut Sumpah Sobek Usang Kecup Sentuh Tanda
      Mata Tangan Hati Kaki Suara Sayap Cakar Taring Surai Mahkota
      Jubah Topeng Cadar Bilah Sinar Parut Berkat Kutuk Tempa Ukir
      Tenun Panggil Pilih Ajar Bijak
    `,
  ],
  // Puts the second half in front, because in Indonesian the main noun comes before the word that
  // describes it. With "Serigala" (wolf) from the first list and "Mata" (eye) from the second, the
  // result is "MataSerigala", the eye of a wolf; first + second would turn the sense around. No
  // space is added, so the result is one word, and the capital of each half shows where they meet.
  // Both halves therefore need their capital in the lists. The two lists share no word, so a pair
  // cannot repeat the same half.
  join: (first, second) => second + first,
});
