/** Ornaments: the princess's motif in a setting, around 0, 0. */
import { inCircle, onOval } from '../art/arranged';
import type { Drawing } from '../art/items/sticker';
import { bow, edged, rich, star4 } from '../art/motifs';
import { at, disc, down, moved, onBothSides, path, round } from '../art/svg';
import type { Tone } from '../kit/theme/color';

/**
 * Each setting is drawn from the accent alone; `ornament` lays the emblem over it. A new key
 * becomes a valid `SettingName` by itself.
 */
const settings = {
  bow: (accent: Tone) => bow(0, 8, 168, accent),
  /** Pleated ribbon, with two ends hanging down. */
  rosette: (accent: Tone) =>
    onBothSides(path('M4,20 L44,66 L26,64 L18,80 L-8,30Z', { fill: rich(accent), ...edged(accent, 2.5) })) +
    inCircle(14, (index) =>
      path('M0,0 L-15,-52 Q0,-62 15,-52Z', {
        fill: index % 2 ? accent.main : accent.light,
        ...edged(accent, 2.5),
      }),
    ),
  // Sixteen pearls on a radius of 48 are about 18.8 apart and 18 wide, so they almost touch.
  // Another count needs another radius or size.
  pearls: (accent: Tone) =>
    disc(0, 0, 46, { fill: round([accent.light, accent.main, accent.deep]), ...edged(accent, 2.5) }) +
    onOval(0, 0, 48, 48, 16, (x, y) =>
      disc(x, y, 9, {
        fill: round(['#fff', '#fff', '#e7dcf6'], 0.35, 0.3, 0.8),
        stroke: '#a48cc6',
        'stroke-width': 2,
      }),
    ),
  wings: (accent: Tone) => {
    const feathers = { fill: down('#fff', accent.light), ...edged(accent, 2.5) };
    // Only the wing on the right is drawn, with every x above 0; `onBothSides` supplies the other
    // one.
    const wing =
      path('M6,2 C14,-44 62,-78 96,-58 C108,-28 60,10 6,8Z', feathers) +
      path('M8,6 C40,4 78,14 74,40 C58,56 22,34 8,6Z', feathers) +
      star4(66, -38, 22, accent.main);
    return moved(0, 4, onBothSides(wing));
  },
};
export type SettingName = keyof typeof settings;

/**
 * The emblem comes last, so it hides the middle of the setting, where bow ends, pleats or wings
 * meet.
 */
export const ornament = (setting: SettingName, accent: Tone, emblem: Drawing): string =>
  settings[setting](accent) + at(0, 0, 0.86, -6, emblem());
