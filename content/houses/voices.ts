/** How each plaything sounds when it is tapped. */
import type { SoundId } from '../../src/tables/types';
import type { PlaythingName } from './playthings/all';
import * as critters from './playthings/critters';
import * as garden from './playthings/garden';
import * as wishes from './playthings/wishes';
import { bodyOf } from './scene';

const VOICES: Readonly<Record<SoundId, readonly PlaythingName[]>> = {
  toy_piano: ['piano', 'accordion'],
  toy_drum: ['drum', 'maracas'],
  toy_xylophone: ['xylophone', 'fairyLights'],
  toy_strings: ['harp', 'guitar', 'violin', 'beadCurtain'],
  toy_trumpet: ['trumpet', 'saxophone', 'flute', 'conch'],
  toy_bell: [
    'bell',
    'weddingBells',
    'phone',
    'clock',
    'smallChime',
    'middleChime',
    'largeChime',
    'tiara',
    'starMobile',
  ],
  toy_musicbox: ['musicBox', 'carousel', 'oldCarousel', 'gramophone', 'birdcage', 'puppetTheatre', 'television'],
  toy_cuckoo: ['cuckooClock', 'longcaseClock', 'owlMailbox'],
  toy_train: ['toyTrain', 'train'],
  toy_squeak: ['teddy', 'ball', 'beachBall', 'balloon', 'duckRing', 'swimRing', 'crab', 'tortoise', 'inkfish'],
  toy_ding: ['oven', 'iceCart', 'cottonCandy'],
  toy_magic: ['crystalBall', 'wand', 'mirror', 'starGlobe', 'lotusThrone', 'lotusPedestal', 'candyTree', 'dragonEgg'],
  toy_splash: ['fountain', 'whaleFountain', 'moonFountain', 'washstand', 'wateringCan', 'waterClock'],
  toy_bubbles: ['bath', 'bubbleMachine', 'aquarium', 'juice', 'teapot', 'milk', 'porthole', 'soap'],
  toy_creak: ['cupboard', 'fridge', 'chest', 'bookcase', 'dollsHouse', 'present', 'swing', 'basketSwing', 'ladder'],
  toy_click: ['lamp', 'lantern', 'chandelier', 'starLamp', 'jellyLamp', 'camera', 'torch', 'telescope'],
  toy_rustle: ['hangingPlant', 'palmTree', 'seaweed', 'flowerArch', 'sandHeap', 'sandCastle'],
  toy_sizzle: ['cooker', 'fireplace', 'campfire'],
  toy_wheel: ['pinwheel', 'helm', 'sewingMachine', 'hourglass', 'slide', 'rainbowSlide', 'car'],
};

const soundOf = new Map(
  Object.entries(VOICES).flatMap(([sound, names]) => names.map((name): [PlaythingName, SoundId] => [name, sound])),
);

/** Those without a sound of their own sound like their kind: an animal, a plant, a cushion. */
export function voiceOf(what: PlaythingName): SoundId {
  const own = soundOf.get(what);
  if (own) return own;
  if (Object.hasOwn(critters, what) || Object.hasOwn(wishes, what)) return 'toy_squeak';
  if (Object.hasOwn(garden, what)) return 'toy_rustle';
  const poses = Object.values(bodyOf({ what }).places).map(({ pose }) => pose);
  if (poses.includes('sleep')) return 'toy_pillow';
  return poses.includes('sit') ? 'toy_spring' : 'zlvsd_01';
}
