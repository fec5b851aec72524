/** What the code that plays a film and the film itself must agree on. The builder of content/films reads the same rows. */

export interface FigureCue {
  /** The placeholder that the figure's body replaces. */
  readonly path: string;
  /** The contract index of the character. Without one, the figure wears what the player has chosen. */
  readonly role?: number;
  /** The new name of the face's node. */
  readonly face?: string;
  /** The name of an effect that waits under each collarbone of the placeholder, and goes to that hand of the figure. */
  readonly handEffect?: string;
}

/** A place where the film waits. */
export interface StopCue {
  /** These frames repeat meanwhile. A window of one frame holds the picture. */
  readonly window: readonly [start: number, end: number];
  /** The film goes on at this frame. */
  readonly jump: number;
  /** Where the finger asks for a tap, in design pixels from the middle of the screen. Without it, a timer goes on. */
  readonly finger?: readonly [right: number, down: number];
}

export interface FilmCues {
  readonly figures: readonly FigureCue[];
  readonly stops: readonly StopCue[];
  /** The names of further nodes that code looks for, to dissolve them for example. */
  readonly nodes?: readonly string[];
}

export const FILM_CUES = {
  /** The contract of character 37. */
  da_djqy: {
    figures: [{ path: 'zhujue/ty_shenti00', role: 37, face: 'ty_lian00' }],
    stops: [{ window: [146, 206], jump: 207, finger: [100, -100] }],
  },
  /** The contract of character 18. */
  tzzqiyue: {
    figures: [
      { path: 'zhujue/ty_shenti00', role: 18 },
      { path: 'jw/ty_shenti00_jw', role: 16, face: 'ty_lian00_jw' },
    ],
    stops: [
      { window: [0, 120], jump: 121, finger: [100, 50] },
      { window: [260, 320], jump: 321, finger: [100, -150] },
      { window: [520, 521], jump: 522 },
    ],
  },
  /** The call of the staff 26003. */
  shouchi_zyq: {
    figures: [{ path: 'ty_shenti00', handEffect: 'e_hand_fx' }],
    stops: [{ window: [444, 445], jump: 446 }],
  },
} as const satisfies Record<string, FilmCues>;

export const SIDES = ['L', 'R'] as const;
/** The path from a placeholder to the node under which its hand effect waits. */
export const collarbonePath = (side: (typeof SIDES)[number]) =>
  `Bip001/Bip001 Pelvis/Bip001 Spine/Bip001 Spine1/Bip001 ${side} Clavicle`;
