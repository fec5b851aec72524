/** Small things to carry: food, tools, toys, instruments and found things. They look the same in every theme. */
import { emoji } from '../../art/items/emoji';
import { at } from '../../art/svg';
import type { Plaything } from './plaything';

/** Drawings of the icon set as a thing that stands on the ground and changes: whole and broken, off and on. */
const changing = (icons: readonly string[], size: number): Plaything => ({
  width: size,
  height: size,
  // The icons have a narrow margin, which would make them float.
  looks: icons.map((icon) => () => at(0, -size * 0.48, size / 100, 0, emoji(icon)())),
});
/** A thing that always looks the same. */
const good = (icon: string, size = 64) => changing([icon], size);

// Food
export const apple = good('red-apple', 54);
/**
 * As large as the red apple, so the two look like a pair. The one number sets width, height and
 * scale together: 54 draws the icon at 0.54 and lifts it by 25.92, which is 0.48 of 54.
 */
export const greenApple = good('green-apple', 54);
export const banana = good('banana', 62);
/**
 * Without a second argument the size is 64, which gives a scale of 0.64 and a lift of 30.72.
 * Changing that default resizes this and the other goods that name no size.
 */
export const bread = good('bread');
export const candy = good('candy', 52);
export const carrot = good('carrot', 62);
export const cheese = good('cheese-wedge', 60);
export const cherries = good('cherries', 54);
/**
 * Goods of size 50 are the smallest here, drawn at exactly half scale and lifted by 24.
 */
export const chestnut = good('chestnut', 50);
export const cookie = good('cookie', 54);
export const corn = good('ear-of-corn', 62);
export const croissant = good('croissant', 58);
export const dango = good('dango', 62);
export const doughnut = good('doughnut', 54);
export const dumpling = good('dumpling', 56);
/**
 * The order of the icons is the order of the looks, so the whole egg comes first and the hatching
 * chick second. Both share one size, and the box stays the same when it hatches.
 */
export const egg = changing(['egg', 'hatching-chick'], 62);
export const fish = good('fish', 66);
export const grapes = good('grapes', 60);
export const honey = good('honey-pot', 68);
export const iceCream = good('soft-ice-cream', 66);
export const lemon = good('lemon', 54);
export const lollipop = good('lollipop', 62);
export const melon = good('watermelon', 68);
export const milk = good('glass-of-milk', 60);
export const moonCake = good('moon-cake', 58);
export const peanuts = good('peanuts', 58);
export const pear = good('pear', 54);
export const pineapple = good('pineapple', 72);
export const pizza = good('pizza', 62);
export const popcorn = good('popcorn', 70);
/**
 * The string has to be a name from the icon set, which can differ from the name of the export. It
 * is passed on as a plain string, so these types accept a misspelt one, and the icon is not asked
 * for until the look is drawn.
 */
export const pumpkin = good('jack-o-lantern', 80);
export const riceBall = good('rice-ball', 58);
export const salad = good('green-salad', 62);
export const strawberry = good('strawberry', 54);
export const bone = good('bone', 58);
export const butter = good('butter', 58);
/**
 * Shows the icon for beans. Code that uses this thing knows it by the export, so another icon can
 * be put here without touching its users.
 */
export const acorns = good('beans', 54);
export const tea = good('teacup-without-handle', 54);

// Tools
export const brush = good('paintbrush', 66);
export const bucket = good('bucket', 70);
export const camera = good('camera-with-flash', 70);
export const comb = good('hair-pick', 60);
export const torch = good('flashlight', 66);
export const hammer = good('hammer', 66);
export const magnet = good('magnet', 66);
export const magnifier = good('magnifying-glass-tilted-left', 72);
export const oldKey = good('old-key', 62);
export const needle = good('sewing-needle');
export const scissors = good('scissors');
export const soap = good('soap', 58);
export const sponge = good('sponge', 56);
export const thermometer = good('thermometer', 66);
export const toothbrush = good('toothbrush');
export const wand = good('magic-wand', 74);
export const wool = good('yarn', 60);
export const wrench = good('wrench', 66);
export const battery = good('battery', 54);
export const gear = good('gear', 60);
/**
 * One icon means one look, so neither this nor the candle can be switched on or lit. That would
 * take changing with a second icon.
 */
export const bulb = good('light-bulb', 58);
export const candle = good('candle', 62);
export const thread = good('thread', 58);

// Toys and instruments
export const accordion = good('accordion', 74);
export const bell = good('bell', 62);
/**
 * The three books have the same size, so they match in height when they stand in a row.
 */
export const blueBook = good('blue-book', 60);
export const greenBook = good('green-book', 60);
export const orangeBook = good('orange-book', 60);
export const boat = good('sailboat', 82);
export const car = good('automobile', 74);
export const crayon = good('crayon', 56);
export const dice = good('game-die', 56);
export const flute = good('flute', 66);
export const guitar = good('guitar', 78);
export const kite = good('kite', 80);
export const maracas = good('maracas', 66);
export const microphone = good('microphone');
export const pencil = good('pencil', 60);
export const rocket = good('rocket', 92);
export const robot = good('robot', 84);
export const saxophone = good('saxophone', 72);
export const train = good('locomotive', 84);
export const trumpet = good('trumpet', 72);
export const violin = good('violin', 74);
export const yoyo = good('yo-yo', 56);

// Things to wear
export const backpack = good('backpack', 74);
export const gloves = good('gloves', 60);
export const scarf = good('scarf');
export const socks = good('socks', 60);
export const topHat = good('top-hat', 66);
export const umbrella = good('umbrella', 82);
export const balletShoes = good('ballet-shoes', 62);

// Found things
export const bee = good('honeybee', 54);
export const butterfly = good('butterfly', 62);
export const clover = good('four-leaf-clover', 54);
export const cloud = good('cloud', 96);
/**
 * It rains in the first look, and the sun comes out in the second. Swapping the two names would
 * make it start with the sun.
 */
export const rainCloud = changing(['cloud-with-rain', 'sun-behind-small-cloud'], 104);
export const coin = good('coin', 50);
export const feather = good('feather', 60);
export const gem = good('gem-stone', 58);
export const glowingStar = good('glowing-star', 62);
export const ladybird = good('lady-beetle', 50);
export const letter = good('love-letter', 62);
export const lotus = good('lotus', 74);
export const map = good('world-map', 72);
export const medal = good('sports-medal');
export const moon = good('crescent-moon', 74);
/**
 * Empty first, then with eggs. A third name in the list would give a third look, as each icon
 * becomes one.
 */
export const nest = changing(['empty-nest', 'nest-with-eggs'], 78);
export const paperLantern = good('red-paper-lantern', 72);
export const ringWithGem = good('ring', 54);
/**
 * The tones in other files of this folder include a rose too. A file that needs both has to rename
 * one of them, since two constants of the same name cannot share a scope.
 */
export const rose = good('rose', 62);
export const scroll = good('scroll', 66);
export const seaShell = good('spiral-shell', 60);
/**
 * Growing changes the picture but not the measure: both icons are fitted to 84, so the small plant
 * takes the same box as the sunflower.
 */
export const seedling = changing(['seedling', 'sunflower'], 84);
export const snail = good('snail', 62);
export const snowflake = good('snowflake', 62);
export const stone = good('rock', 74);
export const sun = good('sun', 92);
export const ticket = good('ticket', 58);
export const trophy = good('trophy', 76);
export const tulip = good('tulip');
export const wood = good('wood', 74);
/**
 * Uses the icon of a tropical fish, a different one from the fish among the food.
 */
export const goldfish = good('tropical-fish', 60);
export const turtle = good('turtle', 78);
/**
 * The largest of the goods. Above 100 the scale exceeds 1, so this icon is drawn at 1.1 times its
 * own measure and lifted by 52.8.
 */
export const whale = good('spouting-whale', 110);
export const puffer = good('blowfish', 74);
