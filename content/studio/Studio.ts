/** Photographs the doll in a browser, from a script. */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import sharp, { type Sharp } from 'sharp';
import { build } from 'vite';
import { openBrowser } from '../../tools/browser';
import { serveFolders } from '../../tools/serveFolders';
import type { Shot, StudioPage } from './page';

type Calls = { [Name in keyof StudioPage]: StudioPage[Name] };

export class Studio {
  private constructor(
    private readonly page: Page,
    private readonly leave: () => Promise<void>,
  ) {}

  static async open(): Promise<Studio> {
    const folder = mkdtempSync(join(tmpdir(), 'studio-'));
    await build({
      root: 'content/studio',
      configFile: false,
      logLevel: 'warn',
      build: { outDir: folder, emptyOutDir: true, minify: false, target: 'es2022', chunkSizeWarningLimit: 10_000 },
      publicDir: false,
    });
    const { server, address } = await serveFolders(folder, 'public');
    const browser = await openBrowser();
    const page = await browser.newPage({ viewport: { width: 96, height: 128 } });
    page.on('pageerror', (error) => console.error(error.stack));
    page.on('console', (message) => {
      if (message.type() === 'error') console.error(message.text());
    });
    await page.goto(address);
    await page.waitForFunction('globalThis.studio');
    return new Studio(page, async () => {
      await browser.close();
      server.close();
      rmSync(folder, { recursive: true, force: true });
    });
  }
  close(): Promise<void> {
    return this.leave();
  }

  call<Name extends keyof Calls>(
    name: Name,
    ...values: Parameters<Calls[Name]>
  ): Promise<Awaited<ReturnType<Calls[Name]>>> {
    return this.page.evaluate(`studio.${name}(...${JSON.stringify(values)})`);
  }
  async shoot(shot: Shot): Promise<Sharp> {
    const [width, height] = [shot.width * 2, shot.height * 2];
    const pixels = Buffer.from(await this.call('shoot', shot), 'base64');
    const whole = await sharp(pixels, { raw: { width, height, channels: 4 } })
      .resize(shot.width)
      .png()
      .toBuffer();
    return sharp(whole);
  }
}
