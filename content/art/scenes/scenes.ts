/** The painted backgrounds, as large as the largest screen (768 x 1252). A 576 x 1024 screen shows the middle. */
import { tones } from '../../kit/theme/color';
import { H, MIDDLE, W } from '../picture';
import { down, path } from '../svg';
import { bush, castle, cloud, flowerBank, lightSpots, rainbow, sky, sparkles, sunGlow } from './nature';

export function garden(): string {
  return (
    sky(W, H) +
    sunGlow(MIDDLE, 440, 430) +
    rainbow(MIDDLE, 700, 368, 17, 0.42) +
    lightSpots(21, 12, W, 800) +
    cloud(120, 250, 110, 0.9) +
    cloud(668, 210, 90) +
    cloud(700, 470, 80, 0.7) +
    cloud(60, 520, 80, 0.7) +
    castle(MIDDLE - 200, 860, 330, tones.lilac, 0.85) +
    castle(MIDDLE + 214, 850, 290, tones.pink, 0.85) +
    castle(MIDDLE, 830, 210, tones.sky, 0.5) +
    cloud(90, 850, 150, 0.95) +
    cloud(384, 852, 170, 0.95) +
    cloud(690, 850, 150, 0.95) +
    path(`M0,900 C140,840 260,860 384,880 C520,850 640,840 ${W},890 V${H} H0Z`, { fill: down('#c9f2cf', '#9fe0b8') }) +
    path(`M0,980 C200,920 560,920 ${W},990 V${H} H0Z`, { fill: down('#b3eac3', '#82d2a8') }) +
    path(
      `M${MIDDLE - 40},900 C${MIDDLE - 60},980 ${MIDDLE - 190},1080 ${MIDDLE - 230},${H} H${MIDDLE + 230} C${MIDDLE + 190},1080 ${MIDDLE + 60},980 ${MIDDLE + 40},900Z`,
      { fill: down('#fff3e4', '#ffe1d8') },
    ) +
    bush(70, 940, 120) +
    bush(700, 940, 120) +
    flowerBank(3, 0, 210, 1010, 58) +
    flowerBank(9, 560, W, 1010, 58) +
    sparkles(13, 46, W, 860, 60) +
    flowerBank(17, -10, 170, 1120, 92) +
    flowerBank(23, 610, W + 10, 1120, 92)
  );
}

/** Plain ground for full-screen panels. */
export const page = () =>
  sky(W, H) +
  lightSpots(31, 18, W, H) +
  cloud(90, 1130, 190, 0.7) +
  cloud(400, 1180, 230, 0.7) +
  cloud(720, 1120, 200, 0.7) +
  sparkles(41, 46, W, H);
