import { PATIENCE_MS, SMALL_WINDOW } from '../PlayedPage';
import { type FirefoxBrowser, type FirefoxTab, loadPuppeteer } from './drivers';
import { OtherPage } from './OtherPage';
import { Screen } from './Screen';

export class FirefoxPage extends OtherPage {
  private constructor(
    private readonly screen: Screen,
    private readonly browser: FirefoxBrowser,
    private readonly page: FirefoxTab,
    readonly size: { readonly width: number; readonly height: number },
  ) {
    super();
  }

  static async open(program: string, address: string): Promise<FirefoxPage> {
    const screen = await Screen.open();
    const browser = await loadPuppeteer().launch({
      browser: 'firefox',
      executablePath: program,
      headless: false,
      env: screen.environment,
      protocolTimeout: 2 * PATIENCE_MS,
    });
    const page = await browser.newPage();
    await page.setViewport(SMALL_WINDOW);
    await page.goto(address);
    return new FirefoxPage(screen, browser, page, SMALL_WINDOW);
  }

  protected run(expression: string) {
    return this.page.evaluate(expression);
  }
  protected async load() {
    await this.page.reload();
  }
  moveTo(x: number, y: number) {
    return this.page.mouse.move(x, y);
  }
  press() {
    return this.page.mouse.down();
  }
  release() {
    return this.page.mouse.up();
  }
  protected async end() {
    await this.browser.close();
    this.screen.close();
  }
}
