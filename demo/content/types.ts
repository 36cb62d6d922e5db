/**
 * Closed lists of names, which the compiler checks wherever programmes, films and drawings use
 * them.
 */
export type Animal =
  'bear' | 'cat' | 'fox' | 'frog' | 'hedgehog' | 'lion' | 'mouse' | 'owl' | 'penguin' | 'rabbit';

export type Scene =
  'forest' | 'hills' | 'meadow' | 'rain' | 'reef' | 'savanna' | 'sea' | 'snow' | 'space' | 'town';
