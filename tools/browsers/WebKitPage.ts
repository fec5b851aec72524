import { PATIENCE_MS } from '../PlayedPage';
import { loadSelenium, loadServices, type WebDriver } from './drivers';
import { OtherPage } from './OtherPage';
import { Screen } from './Screen';

type Driver = Awaited<ReturnType<typeof start>>;

/** The browser's window is never narrower than 334 pixels. */
const WINDOW = { x: 0, y: 0, width: 334, height: 512 };

async function start(program: string) {
  const { Builder } = loadSelenium();
  const { ServiceBuilder } = loadServices();
  const screen = await Screen.open();
  const service = new ServiceBuilder(program).setEnvironment(screen.environment).build();
  const browser = await new Builder()
    .usingServer(await service.start())
    .withCapabilities({
      browserName: 'MiniBrowser',
      'webkitgtk:browserOptions': { args: ['--automation', '--full-screen'] },
    })
    .build();
  return { screen, service, browser };
}

export class WebKitPage extends OtherPage {
  private constructor(
    private readonly driver: Driver,
    private readonly browser: WebDriver,
    readonly size: { readonly width: number; readonly height: number },
  ) {
    super();
  }

  static async open(program: string, address: string): Promise<WebKitPage> {
    const driver = await start(program);
    const { browser } = driver;
    await browser.manage().setTimeouts({ script: 2 * PATIENCE_MS });
    await browser.manage().window().setRect(WINDOW);
    await browser.get(address);
    return new WebKitPage(driver, browser, WINDOW);
  }

  protected run(expression: string) {
    return this.browser.executeScript(`return ${expression}`);
  }
  protected load() {
    return this.browser.navigate().refresh();
  }
  moveTo(x: number, y: number) {
    const place = { x: Math.round(x), y: Math.round(y), duration: 0 };
    return this.browser.actions().move(place).perform();
  }
  press() {
    return this.browser.actions().press().perform();
  }
  release() {
    return this.browser.actions().release().perform();
  }
  protected async end() {
    await this.browser.quit();
    await this.driver.service.kill();
    this.driver.screen.close();
  }
}
