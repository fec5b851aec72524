/** The surface of every button: glossy, lit from the top left, on a darker base. */
import type { Tone } from '../kit/theme/color';
import { edged, eyeLights, softShadow } from './motifs';
import { box, contour, down, path } from './svg';

interface Candy {
  foot?: number;
  lights?: boolean;
  shadow?: boolean;
}

export function candy(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
  tone: Tone,
  { foot = 5, lights = true, shadow = true }: Candy,
): string {
  const face = height - foot;
  const r = Math.min(radius, face / 2);
  const glossHeight = face * 0.42;
  const inset = 5;
  const gloss = `M${x + inset},${y + inset + glossHeight} V${y + r} Q${x + inset},${y + inset} ${x + r},${y + inset} H${x + width - r} Q${x + width - inset},${y + inset} ${x + width - inset},${y + r} V${y + inset + glossHeight} Q${x + width / 2},${y + inset + glossHeight * 0.72} ${x + inset},${y + inset + glossHeight}Z`;
  return (
    (shadow ? box(x + 2, y + 6, width - 4, height - 2, r, softShadow(0.34, 3)) : '') +
    box(x + 1.25, y + foot, width - 2.5, face - 1.25, r, { fill: tone.deep, ...edged(tone, 2.5) }) +
    box(x + 1.25, y + 1.25, width - 2.5, face - 1.25, r, {
      fill: down(tone.light, tone.main, tone.main, tone.deep),
      ...edged(tone, 2.5),
    }) +
    box(x + 4, y + 4, width - 8, face - 7, r - 3, contour('#fff', 2, { opacity: 0.7 })) +
    path(gloss, { fill: down('#fff/.62', '#fff/.12') }) +
    (lights ? eyeLights(x + r * 0.78, y + face * 0.27, Math.min(30, face * 0.42)) : '')
  );
}
