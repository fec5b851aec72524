import { gainOf, peak, type Sound, samples } from '../sound/sound';

const LEAD = samples(0.002);

const LONGEST = samples(2.2);

/** Cuts the silence around a short sound and the inaudible part of its echo, and fades its end. */
export function tidied(sound: Sound, fadeSeconds: number): Sound {
  const loudest = peak(sound);
  const heard =
    (floor: number) =>
    (x: number): boolean =>
      Math.abs(x) > loudest * gainOf(floor);
  const start = Math.max(0, sound.findIndex(heard(-46)) - LEAD);
  const end = Math.min(sound.findLastIndex(heard(-44)) + 1, start + LONGEST);
  const cut = sound.slice(start, end);
  const fade = Math.min(samples(fadeSeconds), Math.floor(cut.length / 3));
  for (let i = 0; i < fade; i++) cut[cut.length - 1 - i]! *= (i / fade) ** 1.5;
  return cut;
}
