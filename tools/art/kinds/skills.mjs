/*
 * Deals emblems to the skills of all heroes and turns them, together with a fixed list of other
 * skills, into square icons. Each school has its colours and a list of emblems; the dealing walks
 * through the heroes in order and takes the next emblem from the list of the slot's school, with
 * one counter per school for all heroes. The dealt rows join the fixed ones, are sorted by name,
 * and each row is then handed to the drawing function as its arguments. Dealing happens once, when
 * the module loads, and drawing when an icon is asked for.
 */
import { colour, mix } from '../engine/colours.mjs';
import { body } from '../engine/emblem.mjs';
import { random } from '../engine/fields.mjs';
import { heroIds } from '../names/hero-steps.mjs';
import { schoolsOf, slotsOf } from '../names/skills.mjs';

/** Each school's ground and light, the colours of its emblems, and its emblems. */
const SCHOOLS = {
  arcane: [
    'indigo',
    'sky',
    'white>cyan sky',
    'magic-swirl orb-wand crystal-wand pentacle magic-portal spell-book book-aura fairy-wand rune-stone all-seeing-eye magic-gate crystal-eye embrassed-energy magic-palm hexes book-storm magic-shield',
  ],
  axe: [
    'crimson',
    'orange',
    'silver>steel amber',
    'battle-axe sharp-axe crossed-axes axe-swing battered-axe war-axe hatchets tomahawk magic-axe wood-axe',
  ],
  bat: [
    'plum',
    'magenta',
    'violet>plum red',
    'evil-bat bat-wing moon-bats batwing-emblem neck-bite vampire-cape fangs bat pretty-fangs',
  ],
  beast: [
    'leather',
    'amber',
    'amber>copper bone',
    'wolf-head claw-slashes beast-eye paw bear-head lion tiger-head direwolf bestial-fangs saber-tooth claws triple-scratches bull horned-reptile wolf-howl boar-tusks pounce charging-bull hound triple-claws',
  ],
  blade: [
    'navy',
    'sky',
    'white>steel sky',
    'quick-slash sword-spin crossed-swords saber-slash sword-clash relic-blade sword-array spinning-sword rune-sword energy-sword shining-sword two-handed-sword sword-brandish dervish-swords pointy-sword winged-sword striped-sword sparkling-sabre sword-slice',
  ],
  blood: [
    '#5a0c18',
    'red',
    'rose>crimson red',
    'bleeding-wound bloody-sword blood drop bleeding-heart ragged-wound heart-drop pierced-heart dripping-blade marrow-drain open-wound bleeding-eye chewed-heart transfuse pummeled enrage shattered-heart half-heart deadly-strike heart-organ',
  ],
  bone: [
    '#3c4a3a',
    'bone',
    'white>bone lime',
    'skull-crack death-skull crossed-bones skeletal-hand bone-knife ribcage broken-skull skull-staff raise-skeleton triple-skulls bone-mace chopped-skull dinosaur-bones broken-bone',
  ],
  bow: [
    'forest',
    'lime',
    'white>lime amber',
    'bow-arrow striking-arrows arrow-cluster supersonic-arrow winged-arrow high-shot target-arrows charged-arrow broadhead-arrow double-shot pocket-bow arrow-scope energy-arrow barbed-arrow quiver arrow-wings archer bullseye heavy-arrow arrow-flights',
  ],
  crow: [
    '#2c2844',
    'violet',
    'violet>indigo white',
    'raven feather crow-dive wing-cloak feathered-wing two-feathers bird-claw hawk-emblem eagle-head liberty-wing owl bird-mask feather-wound vulture',
  ],
  dagger: [
    '#2b2340',
    'magenta',
    'silver>violet red',
    'plain-dagger thrown-daggers flying-dagger backstab cloak-dagger daggers curvy-knife broad-dagger stiletto thrown-knife diving-dagger bowie-knife sacrificial-dagger dripping-knife hidden ninja-star assassin-pocket invisible',
  ],
  dragon: [
    '#7a1f10',
    'amber',
    'amber>red yellow',
    'dragon-head spiked-dragon-head dragon-breath wyvern dragon-spiral double-dragon dorsal-scales dragon-shield sea-dragon hydra dinosaur-rex fire-breath',
  ],
  fire: [
    '#7a1408',
    'orange',
    'yellow>red orange',
    'fireball flame fire-ring fire-wave fire-zone fire-punch burning-meteor fire-dash flame-spin fire-breath fire-spell-cast flaming-claw fire-shield smoking-volcano burning-embers fire-ray flame-claws fire-silhouette inferno-bomb celebration-fire lava fire-tail burning-passion flame-tunnel flamed-leaf fire-gem',
  ],
  hammer: [
    '#5a3a14',
    'amber',
    'silver>steel gold',
    'thor-hammer warhammer flat-hammer hammer-drop hammer-break anvil-impact quake-stomp spiked-mace flanged-mace gavel wood-club mace-head',
  ],
  heal: [
    '#1c6a4a',
    'lime',
    'white>lime rose',
    'healing heart-plus sunbeams glowing-hands lotus-flower health-increase regeneration first-aid-kit healing-shield remedy shining-heart health-potion heart-wings self-love holy-water caduceus rod-of-asclepius life-support chalice-drops fountain candle-light prayer',
  ],
  holy: [
    '#8a5a10',
    'yellow',
    'white>gold amber',
    'holy-symbol angel-wings sunbeams sun winged-shield holy-grail templar-shield divert winged-sword light-thorny-triskelion cross-flare star-prominences laurel-crown scales hand-of-god gold-scarab templar-heart aura heaven-gate angel-outfit holy-hand-grenade winged-scepter',
  ],
  ice: [
    '#123a78',
    'ice',
    'white>sky cyan',
    'ice-bolt snowflake-1 frozen-orb ice-spear icicles-aura frozen-block ice-shield snowflake-2 ice-spell-cast frostfire cold-heart ice-bomb frozen-arrow icicles-fence brain-freeze tension-snowflake frozen-ring frozen-body',
  ],
  insect: [
    '#2f4a1a',
    'lime',
    'lime>forest amber',
    'spider-web masked-spider scarab-beetle scorpion insect-jaws angular-spider web-spit praying-mantis wasp-sting crab-claw cobweb spider-face armoured-shell crab',
  ],
  machine: [
    '#3a4450',
    'orange',
    'silver>iron amber',
    'gears clockwork cannon mechanical-arm gear-hammer cogsplosion robot-golem circular-saw missile-swarm tesla-coil cog unlit-bomb blunderbuss laser-blast pocket-watch auto-repair energise rocket',
  ],
  music: ['#6a2a6a', 'rose', 'white>rose gold', 'harp lyre musical-notes love-song music-spell pan-flute'],
  nature: [
    '#1f5a1c',
    'lime',
    'lime>green yellow',
    'three-leaves vine-whip oak tree-roots thorny-vine vine-flower leaf-swirl sprout flower-twirl falling-leaf root-tip evil-tree plant-roots beanstalk maple-leaf curling-vines high-grass thorn-helix circle-forest solid-leaf spiral-bloom daisy super-mushroom carnivorous-plant dandelion-flower',
  ],
  poison: [
    '#2a4a12',
    'lime',
    'lime>forest violet',
    'poison-bottle poison-gas poison-cloud vile-fluid acid-blob bubbling-flask goo-skull toad-teeth dripping-goo gooey-impact round-potion slime fizzing-flask potion-of-madness',
  ],
  sand: [
    '#7a5214',
    'yellow',
    'paleGold>amber teal',
    'sandstorm ankh eye-of-horus scarab-beetle gold-scarab sands-of-time egyptian-pyramids anubis crook-flail mummy-head',
  ],
  shadow: [
    '#24103c',
    'violet',
    'violet>plum magenta',
    'shadow-grasp evil-moon bottled-shadow hood shadow-follower black-hole-bolas evil-eyes cursed-star two-shadows moon-claws spiral-tentacle vortex eclipse nested-eclipses evil-hand dread evil-wings death-zone psychic-waves terror night-sky cloaked-figure-on-horseback warlock-eye',
  ],
  shield: [
    '#24467a',
    'sky',
    'white>steel gold',
    'checked-shield shield-bash templar-shield shield-echoes shield-reflect spiked-shield layered-armor griffin-shield arrows-shield guarded-tower edged-shield bordered-shield rosa-shield breastplate',
  ],
  snake: [
    '#244a24',
    'yellow',
    'lime>green yellow',
    'snake cobra snake-bite snake-tongue snake-spiral rattlesnake snake-totem medusa-head',
  ],
  soul: [
    '#114a4a',
    'cyan',
    'white>teal cyan',
    'spectre soul ghost floating-ghost haunting soul-vessel candle-skull ghost-ally death-juice spark-spirit reaper-scythe grim-reaper elysium-shade paranoia overmind oppression scythe inner-self',
  ],
  star: [
    '#20246a',
    'yellow',
    'white>yellow cyan',
    'falling-star star-swirl polar-star beveled-star star-struck comet-spark star-formation galaxy moon-orbit star-prominences ringed-planet star-satellites lunar-wand sun-spear flat-star evil-comet explosion-rays',
  ],
  stone: [
    '#4a4038',
    'amber',
    'bone>stone amber',
    'stone-tower rock-golem earth-spit falling-rocks stone-pile golem-head earth-crack stone-wall stone-axe boulder-dash mountains stone-sphere stone-block stalactites mineral-heart groundbreaker',
  ],
  thunder: [
    '#1f2a7a',
    'yellow',
    'white>yellow sky',
    'lightning-storm lightning-arc thunder-struck chain-lightning heavy-lightning lightning-trio focused-lightning bolt-shield lightning-branches thunderball lightning-helix thunder-blade power-lightning lightning-shout sonic-lightning lightning-bow arcing-bolt',
  ],
  water: [
    '#0f3f7a',
    'cyan',
    'white>cyan blue',
    'wave-strike big-wave water-splash trident water-bolt wave-surfer droplets waterfall whale-tail fish-scales splashy-stream trident-shield sea-serpent kraken-tentacle harpoon-trident bubbles oyster-pearl',
  ],
  wind: [
    '#1c5a5a',
    'white',
    'white>teal lime',
    'whirlwind wind-slap tornado windy-stripes wingfoot sonic-boom dodging fluffy-swirl entangled-typhoon half-tornado stomp-tornado tornado-discs curly-wing sprint body-balance air-zigzag wind-hole quick-man',
  ],
};

/** The four slots take their schools in turn, so that a hero's row of skills is one family. */
function dealEmblems() {
  // How many emblems each school has given out so far, over all heroes. Because the counters are
  // not reset for each hero, two heroes of the same school get different emblems until the
  // school's list is used up.
  const next = {};
  const dealt = [];
  // The order of `heroIds` decides who gets which emblem. A hero added at the end leaves the
  // earlier ones as they are, while one inserted in the middle shifts the emblems of later heroes
  // that share a school with it.
  for (const id of heroIds) {
    // A hero with at least one slot needs at least one school, and each has to be a key of
    // SCHOOLS. With an empty list the remainder below is NaN, no school is found and the lookup of
    // its emblems throws.
    const own = schoolsOf(id);
    for (let slot = 0; slot < slotsOf(id); slot++) {
      // With two schools and four slots, the slots get the first, second, first and second school.
      const school = own[slot % own.length];
      // The names are separated by exactly one space; a double space would put an empty name into
      // the deal. The order of the list matters too, because an emblem inserted early moves those
      // dealt after it.
      const emblems = SCHOOLS[school][3].split(' ');
      // A school that has not been used yet has no counter, so it starts at 0.
      const turn = next[school] ?? 0;
      next[school] = turn + 1;
      // The remainder starts the list again when it runs out: music has 6 emblems, so its seventh
      // skill, with turn 6, gets `harp` again. Slots count from 0 here but from 1 in the name, and
      // only a hero's first slot is marked as active.
      dealt.push([`skill-${id}${slot + 1}`, school, emblems[turn % emblems.length], slot === 0]);
    }
  }
  return dealt;
}

/**
 * The parameters after `name` follow the order of the columns in `rows`, which are spread into
 * this call. An `ownTint` replaces the school's colours on the emblem only; the ground, streaks
 * and glow stay those of the school.
 */
function draw(name, school, icon, active, ownTint) {
  // The fourth value, the list of emblems, is left out here because the emblem has already been
  // chosen.
  const [ground, light, tint] = SCHOOLS[school];
  // Seeding with the digits of the name gives each skill its own streaks, independent of the order
  // of drawing. `skill-basic` has no digits, so its 0 is replaced by 1.
  const next = random(Number(name.replace(/\D/g, '')) || 1);
  // One random turn for the whole fan, so that the streaks of different icons do not start at the
  // same angle.
  const turn = next() * 360;
  const deep = mix(ground, '#050308', 0.55);
  // Each streak takes seven numbers: one for its angle, five for its shape and one for its
  // opacity. Another call of `next` in here changes the streaks that follow.
  const streaks = Array.from({ length: active ? 11 : 6 }, (_, i) => {
    // The spacing is 60 degrees for 6 streaks and about 32.7 for 11. The extra turn of up to 14
    // degrees is smaller than both, so the streaks look uneven but keep their order and do not
    // fall on one another's axis.
    const angle = turn + i * (360 / (active ? 11 : 6)) + next() * 14;
    // A curved wedge from the center at 50 50 to y -24. That is 74 units, more than the 70.7 to a
    // corner, so its outer edge is cut off by the clip at each angle.
    return `<path transform="rotate(${angle.toFixed(0)} 50 50)" d="M50 50Q${(62 + next() * 10).toFixed(0)} ${(20 + next() * 10).toFixed(0)} ${(44 + next() * 30).toFixed(0)} -24L${(58 + next() * 30).toFixed(0)} -24Q${(72 + next() * 8).toFixed(0)} 20 50 50z" fill="${colour(light)}" opacity="${(0.12 + next() * 0.2).toFixed(2)}"/>`;
  });
  // The layers go from back to front: ground, streaks, emblem, frame. The frame is a square with a
  // rounded hole, which needs the even-odd rule to stay open. The glow wants fractions instead of
  // hex digits, so a light of #ff8000 would become 1, 0.5 and 0; this needs `colour` to return six
  // digits after the sign.
  return {
    width: 100,
    height: 100,
    clip: '<rect width="100" height="100" rx="11"/>',
    light: { rimColor: [0.9, 0.85, 0.8] },
    layers: [
      {
        flat: `<radialGradient id="s" cx=".5" cy=".45" r=".75"><stop stop-color="${mix(ground, light, active ? 0.55 : 0.3)}"/><stop offset=".5" stop-color="${colour(ground)}"/><stop offset="1" stop-color="${deep}"/></radialGradient><rect width="100" height="100" fill="url(#s)"/>`,
      },
      { flat: streaks.join('') },
      {
        group: body(icon, ownTint ?? tint, { size: 76, depth: 5, gloss: 0.4, outline: 1.7 }),
        glow: {
          colour: [1, 1, 1].map(
            (_, c) => Number.parseInt(colour(light).slice(1 + c * 2, 3 + c * 2), 16) / 255,
          ),
          size: active ? 5 : 3,
          strength: active ? 0.8 : 0.4,
        },
      },
      {
        form: `<path fill-rule="evenodd" d="M0 0H100V100H0zM5 12V88Q5 95 12 95H88Q95 95 95 88V12Q95 5 88 5H12Q5 5 5 12z" fill="${active ? '#e2ac44' : '#6f7688'}"/>`,
        depth: 2.4,
        gloss: 0.5,
        carve: 0,
        outline: 0.6,
      },
    ],
  };
}

/**
 * The columns are name, school, emblem and whether the skill is active. Names have to be unique
 * across the fixed and the dealt rows, since the comparison below has no result for equal ones. It
 * compares characters, not numbers: `skill-1001` comes before `skill-10011`, which comes before
 * `skill-1002`, and `skill-basic` is behind all names that go on with a digit.
 */
const rows = [
  ['skill-1001', 'blade', 'two-handed-sword', true],
  ['skill-1002', 'arcane', 'bird-scepter', true],
  ['skill-1003', 'shield', 'templar-shield', true],
  ['skill-1004', 'shadow', 'battle-axe', true],
  ['skill-1005', 'fire', 'thor-hammer', true],
  ['skill-11001', 'hammer', 'punch', true],
  ['skill-11002', 'shield', 'target-dummy', false],
  ['skill-11003', 'heal', 'muscle-up', false],
  ['skill-11004', 'blade', 'swords-emblem', false],
  ['skill-basic', 'blade', 'crossed-swords', false],
  ...dealEmblems(),
].sort(([a], [b]) => (a < b ? -1 : 1));

/** The first 256 names by character order fill the first sheet, the others the second. */
export const skill = {
  name: 'skill',
  grid: 16,
  perSheet: 256,
  icons: rows.map(([name, ...row]) => ({ name, cell: [64, 64], draw: () => draw(name, ...row) })),
};
