/** The things to count in the sums, with their names in the icon set. */
export const THINGS = {
  apple: 'red-apple',
  pear: 'pear',
  strawberry: 'strawberry',
  tangerine: 'tangerine',
  cupcake: 'cupcake',
  cookie: 'cookie',
  lollipop: 'lollipop',
  ice: 'ice-cream',
  tulip: 'tulip',
  sunflower: 'sunflower',
  ladybird: 'lady-beetle',
  butterfly: 'butterfly',
  chick: 'hatching-chick',
  balloon: 'balloon',
  star: 'star',
  heart: 'red-heart',
} as const;
export type Thing = keyof typeof THINGS;

export const thingUrl = (thing: Thing) => `res/ui/pnl_class_stage/thing_${thing}.png`;
export const operatorUrl = (operator: '+' | '-') => `res/ui/pnl_class_stage/${operator === '+' ? 'plus' : 'minus'}.png`;
