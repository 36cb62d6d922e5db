/*
 * Holds the catalogue of the demo and derives from it which items need a large picture. The
 * programme function turns short tuples into full objects and numbers the episodes. It is a
 * function declaration, so the list above it can already call it while the module loads. The
 * highlights are then picked by position from all episodes in a row, which makes the order of the
 * list part of the result. The drawing code asks hasLargePicture by name, and so depends on the
 * ids made here.
 */
import type { Animal, Scene } from './types';

/**
 * An episode does not refer back to its programme, and has no animal or scene of its own. The link
 * between the two is the list that holds it and the start of its id.
 */
export interface Episode {
  /**
   * Made from the position in the list, so an episode put in front of others renumbers those
   * behind it. It also shifts the highlights, which are the episodes at 7, 16, 25, 34 and 43 when
   * all are counted from 0. The first of them is bramble-lane-3.
   */
  readonly id: string;
  readonly title: string;
  readonly summary: string;
}

/**
 * A programme added at the end leaves the present highlights as they are, and its third episode,
 * at position 52, becomes one more. Added anywhere else, it moves the choice for those after it.
 */
export interface Programme {
  /**
   * Must be unique, since the episode ids build on it. The lists in explore.ts name their pictures
   * with the same words, so a new id has to be changed there as well.
   */
  readonly id: string;
  readonly title: string;
  readonly summary: string;
  /**
   * Free text that the compiler does not check: a different spelling makes a different genre.
   */
  readonly genre: string;
  /**
   * Limited to the known animals, so a misspelt one does not compile.
   */
  readonly animal: Animal;
  readonly scene: Scene;
  /**
   * In the order of their numbers: the entry at index 0 has the id that ends in -1.
   */
  readonly episodes: readonly Episode[];
}

/** Every programme has five episodes, whose ids are the programme's id with a number: "moon-boat-1". */
export const programmes: readonly Programme[] = [
  programme('moon-boat', 'Moon Boat', 'Pip the mouse sails out every night.', 'Bedtime', 'mouse', 'sea', [
    ['The Sleepy Star', 'A star has nodded off in the harbour.'],
    ['Whale Song', 'Who is humming under the boat?'],
    ['A Sail Made of Socks', 'The wind has borrowed the sail.'],
    ['The Lighthouse Yawns', 'Pip helps the lighthouse stay awake.'],
    ['Home Before Sunrise', 'The sun is up early today.'],
  ]),
  programme(
    'bramble-lane',
    'Bramble Lane',
    'Posy the hedgehog brings the post.',
    'Friends',
    'hedgehog',
    'meadow',
    [
      ['The Wobbly Parcel', 'This parcel will not sit still.'],
      ['A Letter for Nobody', 'Someone forgot to write a name.'],
      ['Muddy Boots', 'Which boots left these prints?'],
      ['The Upside-Down Map', 'Left is right, and up is down.'],
      ['Birthday Post', 'Forty cards, and only one bag.'],
    ],
  ),
  programme(
    'captain-puddle',
    'Captain Puddle',
    'A frog, a paper ship and a lot of rain.',
    'Adventure',
    'frog',
    'rain',
    [
      ['Splash Ahoy', 'The biggest puddle of the year is here.'],
      ['The Leaky Hat', 'A hat can be a ship, and a ship a hat.'],
      ['Rainbow Harbour', 'Where does the rainbow land?'],
      ['Snails Aboard', 'New sailors come aboard, slowly.'],
      ['The Great Drip', 'Drip, drop. Where is it coming from?'],
    ],
  ),
  programme('bruno-bakes', 'Bruno Bakes', 'Bruno the bear bakes for the hill.', 'Making', 'bear', 'hills', [
    ['Too Many Buns', 'One for you, and one for everyone.'],
    ['The Flat Cake', 'A cake that forgot to rise.'],
    ['Honey Monday', 'Sticky paws all over town.'],
    ['The Secret Spoon', 'It stirs by itself.'],
    ['Picnic on the Hill', 'Bring a blanket and a friend.'],
  ]),
  programme('snow-day', 'Snow Every Day', 'Nilla the penguin loves the cold.', 'Friends', 'penguin', 'snow', [
    ['First Flakes', 'Nilla counts snowflakes. One, two, many.'],
    ['The Snow Twin', 'It looks just like her.'],
    ['Slippery Sunday', 'How do you walk on ice?'],
    ['A Scarf for the Hill', 'Even hills get cold.'],
    ['The Warm Igloo', 'Cocoa for everybody.'],
  ]),
  programme(
    'rocket-rabbit',
    'Rocket Rabbit',
    'Juno hops from planet to planet.',
    'Adventure',
    'rabbit',
    'space',
    [
      ['Three, Two, Hop', 'Ready for take-off.'],
      ['The Planet of Bounces', 'Nobody here can sit down.'],
      ['Lost Moon Carrot', 'It was in the other pocket.'],
      ['The Shy Comet', 'It only comes when you close your eyes.'],
      ['Tea with a Star', 'Careful, it is hot.'],
    ],
  ),
  programme('wise-wood', 'Wise Old Wood', 'Olive the owl has a riddle.', 'Thinking', 'owl', 'forest', [
    ['Who Said Who?', 'An echo lives in the hollow tree.'],
    ['The Round Leaf', 'What rolls, but has no wheels?'],
    ['Ten Quiet Things', 'Can you hear them all?'],
    ['The Lost Shadow', 'It was behind you.'],
    ['A Riddle for Winter', 'What falls and never gets hurt?'],
  ]),
  programme('tiny-town', 'Tiny Town', 'Rusty the fox fixes what is broken.', 'Making', 'fox', 'town', [
    ['The Squeaky Gate', 'It squeaks a little tune.'],
    ['Green Means Dance', 'The traffic light has a new idea.'],
    ['Where the Bus Sleeps', 'Buses get tired, too.'],
    ['A Bridge for Ducks', 'Mind the step.'],
    ['The Clock Says Cuckoo', 'And nobody knows why.'],
  ]),
  programme(
    'under-the-wave',
    'Under the Wave',
    'Coral the cat has learned to dive.',
    'Nature',
    'cat',
    'reef',
    [
      ['The Bubble Bus', 'Next stop, the reef.'],
      ['Counting Crabs', 'They keep walking sideways.'],
      ['The Polite Shark', 'After you. No, after you.'],
      ['A Shell That Sings', 'Hold it to your ear.'],
      ['Seaweed Hair', 'A new look for the octopus.'],
    ],
  ),
  programme(
    'sunny-savanna',
    'Sunny Savanna',
    'Leo is small for a lion. For now.',
    'Nature',
    'lion',
    'savanna',
    [
      ['The Tiny Roar', 'It came out as a squeak.'],
      ['Tall Friends', 'Talking to giraffes takes a ladder.'],
      ['The Longest Nap', 'Shh.'],
      ['Dust Bath Day', 'Getting clean by getting dusty.'],
      ['Leo Counts the Stars', 'He gets as far as seven.'],
    ],
  ),
];

/** Ids of the episodes that the broadcaster recommends. */
export const highlights: ReadonlySet<string> = new Set(
  programmes.flatMap(({ episodes }) => episodes.map(({ id }) => id)).filter((_, index) => index % 9 === 7),
);

/** Programmes and highlights can fill the top of a tablet's screen, so they also have a large picture. */
export const hasLargePicture = (id: string): boolean =>
  highlights.has(id) || programmes.some((known) => known.id === id);

/**
 * The first four parameters are all strings, so the compiler does not notice if two of them are
 * swapped. Animal and scene are checked, and cannot trade places because their types have no name
 * in common. The same care is needed in the episode tuples, where the title comes before the
 * summary.
 */
function programme(
  id: string,
  title: string,
  summary: string,
  genre: string,
  animal: Animal,
  scene: Scene,
  episodes: readonly (readonly [title: string, summary: string])[],
): Programme {
  // Numbers start at 1, while the index starts at 0. Ids are not compared with those of other
  // programmes, so a duplicate would pass without an error.
  return {
    id,
    title,
    summary,
    genre,
    animal,
    scene,
    episodes: episodes.map(([episodeTitle, episodeSummary], index) => ({
      id: `${id}-${index + 1}`,
      title: episodeTitle,
      summary: episodeSummary,
    })),
  };
}
