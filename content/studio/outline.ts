import sharp, { type Sharp } from 'sharp';

/** The thing with a soft line around it, like the drawn ones: white things would vanish on a white card. */
export async function outlined(thing: Buffer, isFilled = false): Promise<Buffer> {
  const { width, height } = await sharp(thing).metadata();
  const margin = Math.ceil(Math.max(width, height) / 36);
  const sides = { top: margin, bottom: margin, left: margin, right: margin };
  const whole = await sharp(thing)
    .ensureAlpha()
    .extend({ ...sides, background: '#0000' })
    .png()
    .toBuffer();
  // All that is visible, without half-transparent pixels.
  const form = await sharp(whole).extractChannel('alpha').linear(12, -60).png().toBuffer();
  const filled = async (background: string, alpha: Sharp) =>
    sharp({ create: { width: width + 2 * margin, height: height + 2 * margin, channels: 3, background } })
      .joinChannel(await alpha.png().toBuffer())
      .png()
      .toBuffer();
  const line = await filled(
    '#9583cf',
    sharp(form)
      .extractChannel(0)
      .blur(margin / 2.6)
      .linear(5, -80),
  );
  // The line ends under the edge of the thing. What is clear stays clear.
  const inside = await filled('#f4f2ff', sharp(form).extractChannel(0).blur(1).linear(4, -765));
  return sharp(line)
    .composite([{ input: inside, blend: isFilled ? 'over' : 'dest-out' }, { input: whole }])
    .png()
    .toBuffer();
}
