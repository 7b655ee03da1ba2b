import type * as english from '@/i18n/en-US/cfg/world-boss';

export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Penenun Kabus · Morzar',
    desc: 'Morzar tinggal di tempat paya menelan jalan. Daripada nafas dan suara yang lemas ia menenun kabus, tempat seluruh angkatan tentera sesat. Apabila loceng pekan sempadan berbunyi tanpa angin, ia telah mendekat.',
  },
  2: {
    name: 'Hati Layu · Barluk',
    desc: 'Barluk dahulu penjaga rimba tertua, sehingga kapak datang dan hatinya mengering. Kini gergasi itu berjalan pada waktu senja, dan di tempat ia berehat tiada apa tumbuh selama seratus tahun. Ada yang berkata ia masih mencari benih yang patut dilindunginya.',
  },
};
