import { playerNames } from '@/i18n-shared/player-names';

export const name = playerNames({
  names: `
    Ivan Mira Natacha Karina Kira Sacha Ania Larry Tamara Luca
    Rayan Nikita Maxime Philippe Célina Tia Nicolas Natalia Tatiana Zoé
    Miléna Darwin Juliana Tania Nadine Margarita Catherine Sonia Anissa Daryl
    Katia Violetta Maren James Fidel Ania Mikhaïl Dio Jack Chloé
    Nicolas Lucas Ella Megan Kayla Landon Zoé Ellie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alejandra
    Angelina Mélanie Eleanor Mia Maria Damien Melissa Georgia Kathryn Phoebe
    George Stephen Nicolas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Menawan Bersih Mendesak Sayang Kemudian Sempurna Sibuk Kalut Penting Hangat
    Ragu Cekap Mahir Hanyut Berusia Lincah Nyaman Berjaga Hidup Dingin
    Ambar Lapang Terhibur Purba Marah Cocok Gaib Bergelora Gersang Bersenjata
    Cerdik Kelabu Astral Arif Keras Bergairah Terjaga Sadar Kagum Biru
    Angker Nyaman Berduri Malu Biasa Lusuh Berseri Berjanggut Kalah Memikat
    Ramah Bengkok Mengamuk Pahit Menyala Suram Terberkati Riang Kebiruan Terus
    Tumpul Ribut Berani Elok Terpelajar TakTerbatas Berkepang Lancang Gagah Kekar
    Nekat Berangin Singkat Terang Cemerlang Gesit Kasar Rapuh Lebar Patah
    Perunggu Murung Ketus Ceria Terapung Tegap Membakar Lebat Tenang Jujur
    Cermat Cermat Santai Cuai Prihatin Santai Awas Angkuh Syurgawi Pasti
    Suci Cerewet Nakal Gembira Girang Ketua Redup Kesateria Terpilih Kronis
    Melingkar Sopan Jernih Pintar Berjubah Mendung Kekok Pesisir Beku Raksasa
    Jelita Lucu Umum Lengkap Teduh Berlawanan Nyaman Tembaga Akrab Kosmis
    Santun Rahsia Betah Licik Garang Berderit Kreatif Merayap Merah Rangup
    Miring Bermahkota Misterius Kristal Beradab Lihai InginTahu Keriting Terkutuk Pendek
    Comel Mungil Lembap Menari Segak Pemberani Gelap Tersayang Tampan TakGentar
    Pusing Menyilaukan Mematikan Kekal Layak Dalam Terampil Menantang Halus Tersipu
    Padat Gurun Curang Setia Saleh Berembun Berbeza Redup Tekun Genting
    Bijaksana Jauh Kayangan Pening Gigih Celaka Ganda Masam Lesu Kusam
    Dramatis Ngeri Ditakuti Melamun Muram Mengalir Mengantuk Kering Pudar Senja
    Berdebu Patuh Dinamis Antusias Awal Sungguh Membumi Timur Mudah Hitam
    Eksentrik Seram Tetua Zamrud Anggun Girang Ajaib Elit Sukar Peri
    Ternama Kosong Terpesona TakBerujung Epik Setara Pengelana Abadi Halimun Rata
    Jahat Tepat Luhur Terbuang Ahli Ekstrem Dongeng Pudar Lemah Adil
    Taat Jatuh Masyhur Terkenal Mewah Ujung Takdir TakGentar Dahsyat Galak
    Buas Khusyuk Meriah Mistis Labil Bengis Garang Berapi Final Baik
    Teguh Pertama Cergas Berkobar Menyerlah Cepat Manja Berbunga Lembut Terbang
    Fokus Suka Bodoh Terlupakan Resmi Terlantar Lugas Rubah Rapuh Jujur
    Panik Berbintik Bebas Segar Bersahabat Membeku Lasak Bersalju Mengkristal Hemat
    Penuh Lucu Murka Berbulu Diam Cerewet Depan Perwira Cengkung Dermawan
    Peramah Lembut Asli Hantu Arwah Gergasi Huyung Berbakat Keemasan Senang
    Bening Berkilau Fasih Dunia Kelam Mulia Licin Bersinar Sedih Emas
    Bagus Luwes Pemurah Agung Bersyukur Khidmat Kelabu Besar Rakus Hijau
    Sangar Tabah Huyung Parau Perengus Terkawal Polos Kencang Muram Keramat
    Kacak Tekun Bahagia Tahan TakBerbahaya Kejam Tergesa Bongkak Berhantu Berkabut
    TanpaKepala Sihat Sungguh Langit Berat Lalai Penolong Pahlawan Tersembunyi Tinggi
    Kudus Rumahan Lurus Terhormat Berkerudung Optimistik Bertanduk Bermusuhan Panas Melolong
    Besar RendahHati Bersenandung Lapar Diburu Hening Serak Ais Ideal Terbiar
    Tersohor TakMati Nakal Bawaan Keji Neraka TakTerhingga Legam Batin Murni
    Terilham Bertekad Pemberani Inovatif Halimunan Besi Gading Jed Jenuh Bergerigi
    Bergaya Cemburu Jenaka Periang Sukacita Sukaria Bersorak Benar Tajam BaikHati
    Kerabat Raja Kesatria Tahu Dikenal Tinggi Besar Terakhir Lewat Ketawa
    Mewah Sah Liar Malas Rimbun Ramping Terpelajar Legenda Maut Lentur
    Kecil Hidup Bernyawa Menjulang Sendiri Sepi Kesepian Panjang Longgar Bangsawan
    Hilang Lantang Penyayang Sahaja Setia Gamblang Mujur Bercahaya Bulan Mengintai
    Sihir Magnet Megah Marmer Bertanda Hebat Bertopeng Masif Handal TakTertandingi
    Jinak Merdu Mengancam Pengampun Keji Riuh Kuat Lunak Militan Peka
    Samar Lincah Mengejek Santun Leleh Berangin SinarBulan Bermoral Kelabu Fana
    Berlumut Belang Berlumpur Teredam Keruh Bermusik Merenung Kebatinan Mitos Lugu
    TanpaNama Sempit Bahari Dekat Rapi Gugup Bawah Baharu Manis Hebat
    Tangkas Bangsawan Nokturnal Gaduh Nomaden Normal Utara Sibuk Menonjol Dicatat
    Baharu Gila Oak Penurut Condong Kabur Pelik Tua Dahulu Mengerikan
    Tunggal Oniks Opal Terbuka Optimal Makmur Tertib Lazim Berhias Terkucil
    Luar Buruan Vokal Berlukis Pucat Kertas Sabar Damai Mutiara TakTertara
    Termenung Pedas Lincah Kecil Siluman Takwa Tenang Sederhana Main Menyenangkan
    Puas Cekal Puitis Tenang Kutub Sopan Lamban Ampuh Berharga Presisi
    Cantik Berduri Primal Utama Asri Pribadi Idaman Hebat Mendalam Tepat
    Pantas Nubuat Bangga Bijak Jernih Ungu Bingung Purba Kilat Sunyi
    Unik Khayal Gemilang Lusuh Mengamuk Laju Jarang Gegabah Gagak Lahap
    Mentah Siap Nyata Pembangkang Sembrono Berbudi Berdaulat Andal Gigih Terpencil
    Masyhur Mantap Gelisah Pendiam Kaya Kaku Masak Terbit Berkelana Mengaum
    Sentosa Bandit Merona Kasar Bulat Berisik Diraja Kemerahan Terjal Rune
    Desa Perang Kampung Berkarat Tega Sakral Pilu Bestari Alim Asin
    Berpasir Siuman Safir Manja Satin Ganas Cerdas Merah Berparut Tersebar
    Permai Terselubung Tenteram Pilihan Damai Serius Berbayang Rindang Lebat Runcing
    Curam Gemerlap Rendah Cerdik Pemalu Bungkam Sutera Lawak Perak Simpel
    Tulus Tunggal Sengih Cekap Mulus Berjaga Kantuk Tinggi Licin Langsing
    Pelan Licik Mini Pandai Tersenyum Berasap Licin Angkuh Manja Menyelinap
    Salju Hangat Melayang Siuman Sosial Lembut Surya Tunggal Khidmat Padu
    Sendu Bernyanyi Menenangkan DukaLara Selatan Berkerlip Jarang Istimewa Gentayangan Laju
    Rempah Runcing Bersemangat Indah Seram Bersih Berbintik Riang Tangkas Stabil
    Anteng Tegar Berbintang Bintang Terkejut Gagah Kukuh Ajek Senyap Waja
    Tegas Diam Tenang Datar Berbatu Ribut Gempal Lurus Asing Tersesat
    Ketat Memukau Perkasa Degil Kukuh Bergaya Samar Mendadak Masam Benderang
    Cerah Super Istimewa Gemulai Tertinggi Yakin Berang Ramping Manis Deras
    Rimba Tersirat Taktis Berbakat Becok Tinggi Patuh Kusut Terlambat Ternoda
    Tegang KuningTua Firus Berurai Sedang Kukuh Mesra Kencang Gawat Marah
    Bersyukur Haus Onak Teliti Memahami Jimat Menggelegar Rapi Abadi Tepat
    Penakut Kerdil TakLelah Titan Terik Liat Menjulang Tragis Tenteram Gemetar
    Rumit Kemas Berjaya Sejati Tepercaya Percaya Andalan Jujur Remang Kembar
    Berpintal Puncak Kosong TakTerkalahkan Baharu Lepas Utuh Ganjil TakGoyah TakPunah
    Resah Tunggal Bersatu TakDikenal Nakal TakTampak TakDipuji TakJinak Janggal Cerah
    Tegak Urban Gencar Berguna Mutlak Kelana Sombong Heroik Luas Bercadar
    Baldu Pendendam Menghijau Paham Bergetar Jaya Siaga Ungu Berbudi Terang
    Bersuara Labil Gelojoh Mengembara Hangat Cemas Mengawasi Lilin Degil Letih
    Menikah Pelik Disambut Barat Jenaka Berbisik Seutuhnya Durjana Lebar Liar
    Cerdik Berangin Bersayap Menang Beku Bijak Rindu Genius Penyihir Menakjubkan
    Kayu Hutan Duniawi Patut Terluka Beringas Sinis Ramah Mendamba Mengalah
    Muda Remaja Gila Rajin Lazat
  `,
  halves: [
    'Abu Tulang Fajar Petang Bara Embun Hantu Emas Besi Bulan Malam Jati Rune Langit Bintang Waja Ribut Surya Duri Serigala',
    `
      Lahir Ikat Asuh Balut Sumpah Koyak Usang Kecup Sentuh Tanda
      Mata Tangan Hati Kaki Suara Sayap Cakar Taring Surai Mahkota
      Jubah Topeng Cadar Bilah Sinar Parut Berkat Kutuk Tempa Ukir
      Tenun Panggil Pilih Ajar Bijak
    `,
  ],
  join: (first, second) => second + first,
});
