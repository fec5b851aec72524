/** The playthings' sounds when they are tapped. */
import type { Sounds } from '../catalogue';
import { stuff, toys } from '../effects/toys';

/**
 * The entries come from two groups, toys and stuff, but all keys share the prefix toy_. Two keys
 * differ from the names of their effects: toy_musicbox plays musicBox, and toy_click plays clicks.
 */
export default {
  toy_piano: toys.piano,
  toy_drum: toys.drum,
  toy_xylophone: toys.xylophone,
  toy_strings: toys.strings,
  toy_trumpet: toys.trumpet,
  toy_bell: toys.bell,
  toy_musicbox: toys.musicBox,
  toy_cuckoo: toys.cuckoo,
  toy_train: toys.train,
  toy_spring: toys.spring,
  toy_squeak: toys.squeak,
  toy_giggle: toys.giggle,
  toy_ding: toys.ding,
  toy_magic: toys.magic,
  toy_splash: stuff.splash,
  toy_bubbles: stuff.bubbles,
  toy_creak: stuff.creak,
  toy_click: stuff.clicks,
  toy_rustle: stuff.rustle,
  toy_sizzle: stuff.sizzle,
  toy_pillow: stuff.pillow,
  toy_wheel: stuff.wheel,
} satisfies Sounds;
