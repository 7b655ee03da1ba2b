export const worldBoss: Readonly<Record<number, { name: string; desc: string } | undefined>> = {
  1: {
    name: 'Mist Weaver · Morzar',
    desc: 'Mist Weaver · Morzar dwells where the marsh has swallowed the road. From breath and drowned voices it spins a fog in which whole armies lost their way. When the bells of the border towns ring without wind, it has come closer.',
  },
  2: {
    name: 'Withered Heart · Barluk',
    desc: 'Barluk was once the guardian of the oldest grove, until the axes came and its heart dried up. Now the giant walks the land at dusk, and where it rests nothing grows for a hundred years. Some say it is still looking for the seed it was meant to protect.',
  },
};
