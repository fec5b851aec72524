/** The songs of the singing lesson, each with its disc. */
import type { songPieces } from '../audio/pieces/songs';
import type { ToneName } from '../kit/theme/color';

export interface Song {
  readonly id: string;
  readonly name: string;
  /**
   * Checked against the keys of songPieces through a type-only import, so a misspelt piece fails
   * to compile while no audio code is loaded from here.
   */
  readonly piece: keyof typeof songPieces;
  readonly tone: ToneName;
  readonly emoji: string;
  /**
   * Either true or left out, never false.
   */
  readonly byAd?: true;
}

export const songs: readonly Song[] = [
  { id: '1', name: '彩虹滑滑梯', piece: 'rainbowSlide', tone: 'pink', emoji: 'rainbow' },
  { id: '2', name: '云朵小面包', piece: 'cloudBread', tone: 'gold', emoji: 'croissant' },
  { id: '3', name: '月亮打瞌睡', piece: 'sleepyMoon', tone: 'lilac', emoji: 'crescent-moon' },
  { id: '4', name: '勇敢的小船', piece: 'littleBoat', tone: 'sky', emoji: 'sailboat', byAd: true },
  { id: '5', name: '星光舞会', piece: 'starBall', tone: 'mint', emoji: 'glowing-star', byAd: true },
];

export const WAYS = ['normalGirl', 'normalBoy', 'specialGirl', 'specialBoy'] as const;
/**
 * Each song has one sound for each of the four ways: song 4 sung by `specialBoy` is
 * song_4_specialBoy. Renaming a way renames its sounds.
 */
export const soundOf = ({ id }: Song, way: (typeof WAYS)[number]) => `song_${id}_${way}`;
export const discOf = ({ id }: Song) => `res/ui/pnl_course_music/disc_${id}.png`;
