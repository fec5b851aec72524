/** Everything that can be used as a prop, for the sheet of stills. */
import type { ClipFile } from '../../src/platform/files3d/write';
import type { Thing } from './language/things';
import { bell, bellActs, bellRing } from './things/bell';
import { bud, budActs } from './things/bud';
import { chessboard, chessman } from './things/chess';
import { clock, clockCase, clockFace } from './things/clock';
import { cloud } from './things/cloud';
import { coach, coachActs, pumpkin } from './things/coach';
import { crane, craneFlaps, craneRing } from './things/crane';
import { harp } from './things/harp';
import { kite, kiteFlies } from './things/kite';
import { mirror } from './things/mirror';
import { floorPiano, pianoPlays } from './things/piano';
import { pearl, shell, shellActs } from './things/shell';
import { brush, trinket, trinketRing } from './things/small';
import { snowman, snowmanActs } from './things/snowman';
import { sprout, tree } from './things/tree';

/** Each with the clip that it plays. */
export const sampleThings: Readonly<Record<string, readonly [Thing, ClipFile?]>> = {
  mirror: [mirror('sky')],
  clockCase: [clockCase('sky')],
  clockFace: [clockFace('sky'), clock.strikes],
  snowman: [snowman('sky'), snowmanActs.dances],
  snowmanGrows: [snowman('rose'), snowmanActs.grows],
  bud: [bud('rose'), budActs.opens],
  shell: [shell('pink'), shellActs.opens],
  pearl: [pearl('pink')],
  cloud: [cloud('sky')],
  cloudAsleep: [cloud('lilac', 'asleep', 'body')],
  pumpkin: [pumpkin('peach')],
  coach: [coach('peach'), coachActs.rolls],
  kite: [kite('rose'), kiteFlies],
  tree: [tree('pink')],
  sprout: [sprout('mint')],
  harp: [harp('lilac')],
  pawn: [chessman('pawn', 'sky')],
  queen: [chessman('queen', 'sky', 'white')],
  knight: [chessman('knight', 'sky')],
  chessboard: [chessboard('sky')],
  crane: [crane('sky'), craneFlaps],
  craneRing: [craneRing('sky')],
  floorPiano: [floorPiano('rose'), pianoPlays([0, 2, 4, 6], 0.5)],
  bell: [bell('rose'), bellActs.rings],
  bellRing: [bellRing('rose')],
  brush: [brush('rose')],
  bolt: [trinket('bolt', 'rose')],
  note: [trinket('note', 'rose')],
  flake: [trinket('flake', 'rose')],
  fish: [trinket('fish', 'rose')],
  butterfly: [trinket('butterfly', 'rose')],
  rose: [trinket('rose', 'rose')],
  sweet: [trinket('sweet', 'rose')],
  blossom: [trinket('blossom', 'rose')],
  noteRing: [trinketRing('note', 'rose')],
};
