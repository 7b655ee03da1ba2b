/*
 * Supplies the Turkish word lists from which playerNames builds player names. names holds given
 * names, prefixes holds describing words to go in front of a name, and halves holds two lists
 * whose words pair up into a compound. The words are separated by spaces and line breaks, so the
 * row layout has no meaning and rows can be wrapped freely. Turkish adjectives do not change with
 * gender or number, so a prefix fits whichever name follows it without further grammar rules.
 */
import { playerNames } from '@/i18n-shared/player-names';

/**
 * A space ends a word, so an expression of two words is written as one, as in GökMavisi or
 * BaşıDönmüş; with a space it would become two entries. Words repeat, for example Önemli twice in
 * the first row of prefixes, so the lists cannot serve as unique keys. The order inside halves
 * matters: 20 first parts and 35 second parts give 700 pairs, such as Demir with Kalpli,
 * iron-hearted. Words are stored capitalised. Lowercasing İ with JavaScript's plain toLowerCase
 * yields two code points, so changing case later can alter a word's length.
 */
export const name = playerNames({
  names: `
    İvan Mila Nataşa Karina Kira Saşa Anya Larry Tamara Luka
    Ryan Nikita Maxim Philip Selina Dia Nikolai Natalia Tatyana Zoya
    Milena Darwin Juliana Tanya Nadine Margarita Katerina Sonya Anisha Daryl
    Katya Violeta Marlon James Fidel Anya Mikhail Dio Jack Chloe
    Nicholas Lucas Ella Megan Kayla Landon Zoe Allie Catherine Kelly
    Caitlin Nicole Rebecca Katie Maya Alexa Timothy Ariana Seth Alexander
    Angelina Melanie Eleanor Mia Maria Damian Melissa Georgia Kathryn Phoebe
    Jorge Stephen Nicholas Quinn Gage Kate Theodore
  `,
  prefixes: `
    Çekici Temiz Önemli Sevgili Geç Mükemmel Meşgul Dolu Önemli Sıcak
    Belirsiz Nitelikli Usta Sürüklenen Yaşlı Çevik Ferah Tetikte Canlı Mesafeli
    Kehribar Bol Eğlenen Kadim Kızgın Uygun Gizemli Ateşli Kurak Silahlı
    Hünerli Küllü Yıldızsı Zeki Sade Hevesli Uyanık Farkında Şaşkın GökMavisi
    Uğursuz Ilıman Dikenli Çekingen Temel Hırpalanmış Işıldayan Sakallı Yenik Büyüleyen
    İyicil Eğik Çılgın Acı Alevli Kasvetli Kutlu Neşeli Mavi Palavracı
    Kör Gürültücü Gözüpek Güzel Kitapsever Sınırsız Örgülü Atılgan Cesur Kaslı
    Arsız Esintili Kısa Parlak Pırıltılı Diri Kıllı Kırılgan Geniş Kırık
    Bronz Düşünceli Ters Köpüklü Batmaz Yapılı Yanan Gür Sakin Açıksözlü
    Tedbirli Dikkatli Kaygısız Dikkatsiz Şefkatli Rahat Kibirli Göksel Emin Kesin
    İffetli Konuşkan Yüzsüz Şen Keyifli Şef Serin Şövalye Seçilmiş Süreğen
    Dönen Nazik Berrak Akıllı Pelerinli Bulutlu Sakar Kıyılı Soğuk Devasa
    Alımlı Komik Sıradan Tam Ağırbaşlı Aykırı Havalı Bakır Samimi Kozmik
    Kibar Gizli Sıcacık Kurnaz Huysuz Gıcırtılı Yaratıcı Sürünen Kızıl Gevrek
    Çarpık Taçlı Şifreli Kristal Kültürlü Hinoğlu Meraklı Kıvırcık Lanetli Kestirme
    Tatlı Narin Nemli Dansçı Şık Cüretkâr Karanlık Sevimli Gösterişli Yılmaz
    Sersem Gözalıcı Ölümcül Ölümsüz Edepli Derin Becerikli AsiRuhlu Hassas Ölçülü
    Yoğun Çöllü Hilekâr Adanmış Dindar Çiyli Farklı Loş Çalışkan Vahim
    Sağduyulu Uzak İlahi BaşıDönmüş İnatçı Mahkûm Çifte Asık Mahzun Donuk
    Dramatik Korkunç Korkulan Hülyalı Sıkıcı Sürüklenen Uykulu Kuru Mat Alaca
    Tozlu Görevcil Dinamik İstekli Erkenci Ciddi Topraksı Doğulu Kolay Abanoz
    Tuhaf Ürkütücü Kıdemli Zümrüt Zarif Coşkun Esrarlı Elit Kaygan Elfçe
    Seçkin Boş Büyülü Sonsuz Destansı Eşit Gezgin Ebedi Uçucu Düz
    Kötü Kesin Yüce Sürgün Uzman Aşırı Efsane Solmuş Hafif Adil
    Sadık Düşmüş Ünlü Namlı Süslü Irak Kaderci Korkusuz Heybetli Hırçın
    Yabani Hararetli Şenlikli Perimsi Dönek Şeytani Vahşi Alevsi Son İnce
    Sağlam İlk Formda Alevlenen Frapan Tez Uçarı Çiçekli Pofuduk Uçan
    Odaklı Düşkün Ahmak Unutulmuş Resmi Kimsesiz Dobra Tilki Narin Dürüst
    Telaşlı Çilli Özgür Taze Dostça Buz Oynak Ayazlı Donmuş Tutumlu
    Dolgun Gülünç Öfkeli Kürklü Sinsi Titiz Gelecek Yiğit Sıska Cömert
    Güleryüzlü Yumuşak Hakiki Dehşetli Hayalet Dev Başıhavada Yetenekli Yaldızlı Memnun
    Camsı Işıltılı Çenebaz Küresel Kapanık Şanlı Cilalı Parıldayan Somurtkan Altın
    İyi Endamlı Lütufkâr Görkemli Minnettar Vakur Gri Büyük Açgözlü Yeşil
    Amansız Azimli Mahmur Hoyrat Aksi Temkinli Masum Fırtınalı Bitkin Kutsal
    Yakışıklı Elverişli Mutlu Dayanıklı Zararsız Sert Aceleci Mağrur Perili Puslu
    Başsız Sağlıklı İçten Cennetsi Ağır Umursamaz Yardımsever Kahraman Saklı Yüksek
    Aziz Sade Dürüst Onurlu Kukuletalı Umutlu Boynuzlu Düşman Sıcak Uluyan
    Kocaman Mütevazı Mırıldanan Aç Avlanan Suskun Boğuk Buzlu İdeal Aylak
    Meşhur Ölmez Haylaz Doğuştan Kötüünlü Cehennemi Sınırsız Mürekkepli İçsel Suçsuz
    İlhamlı Kararlı Cesur Mucit Görünmez Demir Fildişi Yeşim Bezgin Pürüzlü
    Cakalı Kıskanç Şakacı Neşeli Şakrak Sevinçli Coşkulu Adil Keskin İyi
    Akraba Kralvari Şövalye Bilgili Bilinen Sırık İri Son Geç Gülen
    Savurgan Yasal Yasasız Tembel Yapraklı İnce Bilgin Efsanevi Ölümcül Kıvrak
    Küçük Hareketli Yaşayan Ulu Yalnız Issız Tekbaşına Uzun Gevşek Lordumsu
    Kayıp Gürültülü Seven Alçakgönül Vefalı Duru Şanslı Işıklı Aylı Pusuda
    Sihirli Manyetik Haşmetli Mermer İşaretli Harika Maskeli Kütlesel Usta Eşsiz
    Uysal Olgun Tehditkâr Merhametli Acımasız Şen Kudretli Hafif Savaşkan Bilinçli
    Sisli Gezici Alaycı Alçakgönül Erimiş Dalgın Ayışıklı Ahlaklı Marazi Fani
    Yosunlu Rengârenk Çamurlu Boğuk Bulanık Müzikal Dalgın Mistik Mitik Saf
    Adsız Dar Denizci Yakın Derli Gergin Yeraltı Yeni Hoş Zarif
    Atik Soylu Gececi Gürültücü Göçebe Normal Kuzeyli Meraklı Dikkatçeken Tanınmış
    Orijinal Kaçık Meşe İtaatkâr Dolaylı Anlaşılmaz Garip Yaşlı Eski Uğursuz
    Biricik Oniks Opal Açık Optimum Varlıklı Düzenli Sıradan Süslü Dışlanmış
    Dışsal Kanunsuz Açıksözlü Boyalı Solgun Kâğıt Sabırlı Barışçıl İncili Emsalsiz
    Düşünceli Biberli Canlı Minyon Hayalet Sofu Dingin Sade Oyuncu Hoş
    Hoşnut Yürekli Şiirsel Dengeli Kutuplu Kibar Hantal Güçlü Değerli Titiz
    Güzel Dikenli İlkel Birinci Eldeğmemiş Özel Kıymetli Savurgan Derin Dakik
    Düzgün Kâhin Gururlu Tedbirli Saf Mor Şaşkın Şirin Hızlı Sessiz
    Acayip Hayalci Işıl Yırtık Azgın Süratli Nadir Düşüncesiz Kuzgun Kurt
    Çiğ Hazır Gerçek Asi Pervasız İncelikli Şahane Güvenilir Amansız Ücra
    Ünlü Azimli Huzursuz Suskun Zengin Katı Olgun Yükselen Gezinen Kükreyen
    Dinç Haydut Pembe Pürüzlü Yuvarlak Kabadayı Kraliyet Kırmızı Engebeli Rünlü
    Kırsal Kızılca Köylü Paslı Acımasız Kutsal Üzgün Bilge Azizce Tuzlu
    Kumlu Aklıbaşında Safir Şımarık Saten Vahşi Bilgiç Al Yaralı Dağınık
    Manzaralı Gizli Ağırkanlı Seçme Huzurlu Ciddi Gölgeli Gölgelik Tüylü Keskin
    Sarp Parlayan Kısa Cin Utangaç Sessiz İpeksi Saçma Gümüş Basit
    İçten Tek Şeytani Becerikli Kaygan Uykusuz Uykucu İncecik Kaypak İnce
    Yavaş Hinoğlu Ufak Akıllı Gülümseyen Dumanlı Pürüzsüz Ukala Tezcanlı Sinsi
    Karlı Rahat Süzülen Ayık Sosyal Yumuşak Güneşli Yegâne Ağırbaşlı Sağlam
    Kasvetli Şarkılı Yatıştıran Kederli Güneyli Işıldak Seyrek Özel Hayaletsi Hızlı
    Baharatlı Sivri Ruhlu Muhteşem Ürkünç Lekesiz Benekli Çevik Dinç Dengeli
    Ağır Yiğit Yıldızışıklı Yıldızlı Ürkmüş Heybetli Sebatlı Sabit Gizlice Çelik
    Sert Durgun Metin Duygusuz Taşlı Fırtınalı Tıknaz Dosdoğru Tuhaf Başıboş
    Katı Çarpıcı Güçlü İnatçı Gürbüz Kibar İnce Ani Suratsız Güneşli
    Günlük Süper Enfes Esnek Yüce Emin Aksi Narin Tatlı Atik
    Ormanlı Örtük Nezaketli Yetenekli Konuşkan Uzun Evcil Dolaşık Gecikmiş Lekeli
    Gergin Kumral Turkuaz Gözüyaşlı Ilımlı Direngen Şefkatli Gergin Korkunç Alıngan
    Minnettar Susuz Dikenli Eksiksiz Düşünceli Tutumlu Gürleyen Tertipli Zamansız Zamanında
    Ürkek Minik Yorulmaz Titan Kavurucu Çetin Yükselen Trajik Dingin Titreyen
    Hileli Derli Muzaffer Gerçek Güvenilen Güvenen Güvenilir Doğru Alaca İkiz
    Bükük Nihai Silahsız Yenilmez Doğmamış Bağsız Kırılmaz Tekinsiz Yılmaz Ölmeyen
    Tedirgin Eşsiz Birleşik Bilinmeyen Asi Görünmeyen Övülmemiş Yabani Alışılmadık İyimser
    Dimdik Şehirli Acil Faydalı Mutlak Serseri Kibirli Yiğit Engin Peçeli
    Kadife Kinci Yemyeşil Bilgili Canlı Galip Tetikte Menekşe Erdemli Canlı
    Sesli Uçucu Doymaz Gezgin Sıcak Tedbirli Gözleyen Mumsu Dikbaşlı Yorgun
    Evli Garip Hoşgelen Batılı Kaprisli Fısıldayan Bütün Kötü Geniş Vahşi
    Kurnaz Rüzgârlı Kanatlı Kazanan Kışlık Bilge Özlemli Nükteli Büyücü Harikulade
    Ahşap Ormancı Görmüş Layık Yaralı Gazaplı Alaycı Konuksever Hasretli Uysal
    Genç Delikanlı Zırdeli Hevesli Lezzetli
  `,
  halves: [
    'Kül Kemik Şafak Gurup Köz Ayaz Hayal Altın Demir Ay Gece Meşe Rün Gök Yıldız Çelik Bora Güneş Diken Kurt',
    `
      Doğan Bağlı Soylu Örtülü Yeminli Yırtık Yıpranmış Öpmüş Dokunuş İzli
      Gözlü Elli Kalpli Adımlı Sesli Kanatlı Pençeli Dişli Yeleli Taçlı
      Pelerinli Maskeli Peçeli Kılıçlı Işıklı Yaralı Kutlu Lanetli Dövme İşçi
      Dokuma Çağrılı Seçkin Öğretili Bilge
    `,
  ],
});
