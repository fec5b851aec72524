/** Photographs the doll in a browser, from a script. */
import type { Page } from 'playwright-core';
import sharp, { type Sharp } from 'sharp';
import type { Posture } from '../art/poses';
import { openStudioPage } from './openPage';
import type { StudioPage } from './page';
import type { Shot } from './scene/photograph';

/** The background on which developers look at the doll. */
export const GROUND = [0.84, 0.82, 0.98];
/** What she wears when the picture is about something else. */
export const OUTFIT = ['11001', '12001', '13001'];

export class Studio {
  private readonly loaded: string[] = [];

  private constructor(
    private readonly page: Page,
    readonly close: () => Promise<void>,
  ) {
    page.on('request', (request) => {
      const { protocol, pathname } = new URL(request.url());
      // What the page unpacks in its own memory is no file.
      if (protocol !== 'blob:') this.loaded.push(decodeURIComponent(pathname.slice(1)));
    });
  }

  static async open(): Promise<Studio> {
    const { page, leave } = await openStudioPage('content/studio');
    return new Studio(page, leave);
  }

  /** The files of the game that the page has loaded since the last call. It loads none twice. */
  takeLoaded(): readonly string[] {
    return this.loaded.splice(0);
  }

  call<Name extends keyof StudioPage>(
    name: Name,
    ...values: Parameters<StudioPage[Name]>
  ): Promise<Awaited<ReturnType<StudioPage[Name]>>> {
    return this.page.evaluate(`studio.${name}(...${JSON.stringify(values)})`);
  }
  async shoot(shot: Shot): Promise<Sharp> {
    const width = shot.width * 2;
    const height = shot.height * 2;
    const pixels = Buffer.from(await this.call('shoot', shot), 'base64');
    const whole = await sharp(pixels, { raw: { width, height, channels: 4 } })
      .resize(shot.width)
      .png()
      .toBuffer();
    return sharp(whole);
  }
  /** The same, as the content of a file. */
  async still(shot: Shot): Promise<Buffer> {
    return (await this.shoot(shot)).png().toBuffer();
  }
  /** So many moments of a clip that a prop or an animal plays, evenly spread. */
  async moments(clip: string, seconds: number, count: number, shot: Shot): Promise<Buffer[]> {
    const stills: Buffer[] = [];
    for (let i = 0; i < count; i++) {
      await this.call('pose', clip, (seconds * (i + 0.5)) / count, 'companion');
      stills.push(await this.still(shot));
    }
    return stills;
  }
  /** Shows a mood on the doll's face, which is calm by itself. */
  async makeFace(mood: Posture['mood']): Promise<void> {
    if (mood !== 'calm') await this.call('pose', `face_doll-${mood}`, 0.9, 'face');
  }
}
