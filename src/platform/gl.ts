/** Both renderers in one WebGL2 context. PixiJS owns the frame; three.js draws when it is let in. */
import { ColorManagement, LinearSRGBColorSpace, WebGLRenderer as ThreeRenderer, WebGLRenderTarget } from 'three';
import { host } from './host/host';
import { loop } from './loop';
import {
  AccessibilitySystem,
  type Container,
  DOMAdapter,
  EventSystem,
  extensions,
  getMaxFragmentPrecision,
  loadEnvironmentExtensions,
  WebGLRenderer as PixiRenderer,
  type RenderOptions,
  type TextureSource,
  Ticker,
} from './pixi';

/** A method of three.js that is missing from its types. */
interface Framebuffers {
  setRenderTargetFramebuffer(target: WebGLRenderTarget, framebuffer: WebGLFramebuffer): void;
}

/**
 * Pictures that PixiJS draws in one call. Its program looks for the right one at every pixel: with the usual 16 that
 * takes twice the time where there is no graphics card.
 */
const PICTURES_IN_A_CALL = 4;
/** The housekeeping of PixiJS is due only every few seconds. */
const FRAMES_TO_HOUSEKEEPING = 60;
/** A graphics context that has not come back after this many ms of play will not come back at all. */
const LOST_MS = 8000;

/**
 * PixiJS opens a second context only to ask whether programs may calculate precisely. Without a graphics card that takes
 * half a second, and with WebGL 2 they always may: it gets this answer and remembers it.
 */
function tellPrecision() {
  const adapter = DOMAdapter.get();
  const context = { getShaderPrecisionFormat: () => ({ precision: 23 }), isContextLost: () => true };
  DOMAdapter.set({ ...adapter, createCanvas: () => ({ getContext: () => context }) as unknown as HTMLCanvasElement });
  getMaxFragmentPrecision();
  DOMAdapter.set(adapter);
}

/**
 * PixiJS asks for this limit with every picture, and WebGL would each time wait until the GPU has done all that it was told
 * before.
 */
function rememberFlattest(context: WebGL2RenderingContext) {
  const limit = context.getExtension('EXT_texture_filter_anisotropic')?.MAX_TEXTURE_MAX_ANISOTROPY_EXT;
  const flattest = limit && context.getParameter(limit);
  const ask = context.getParameter.bind(context);
  context.getParameter = (name) => (name === limit ? flattest : ask(name));
}

/** The GL state belongs to PixiJS at all times but inside `in3D`. Without a canvas, as in Node, nothing is drawn. */
class Context {
  pixi: PixiRenderer | null = null;
  three: (ThreeRenderer & Framebuffers) | null = null;

  private context: WebGL2RenderingContext | null = null;
  private readonly restored: (() => void)[] = [];
  /** Ms of play since the context was lost. */
  private lostFor = 0;
  /** How many renderings of PixiJS are under way. */
  private renderings = 0;
  private inside3D = false;
  private readonly picture = new WebGLRenderTarget(1, 1);

  /** Makes the context and both renderers. False when the browser offers no WebGL 2. */
  async start(canvas: HTMLCanvasElement): Promise<boolean> {
    const context = canvas.getContext('webgl2', { alpha: false, antialias: true, depth: true, stencil: true });
    if (!context) return false;
    rememberFlattest(context);
    // Colours go through as they are stored.
    ColorManagement.enabled = false;
    const three = new ThreeRenderer({ canvas, context });
    three.autoClear = false;
    three.sortObjects = false;
    three.outputColorSpace = LinearSRGBColorSpace;
    // Input and the page are our own matter: PixiJS would search its whole tree at every move of the pointer.
    await loadEnvironmentExtensions(false);
    extensions.remove(EventSystem, AccessibilitySystem);
    // The housekeeping of PixiJS goes along with our frames.
    Ticker.system.autoStart = false;
    tellPrecision();
    const pixi = new PixiRenderer();
    const { width, height } = canvas;
    const size = { width, height, resolution: 1 };
    await pixi.init({ canvas, context, ...size, antialias: true, background: 0, skipExtensionImports: true });
    this.limitPictures(pixi);
    // Makes three.js draw on a framebuffer that it does not own.
    Object.assign(this.picture, { isXRRenderTarget: true });
    Object.assign(this, { context, pixi, three });
    this.resize(width, height);
    // This listener is added after those of the two libraries, so that both are ready again.
    canvas.addEventListener('webglcontextrestored', () => {
      this.limitPictures(pixi);
      this.in3D(() => {});
      for (const call of this.restored) call();
    });
    return true;
  }

  /** PixiJS finds out its limits anew with every context. */
  private limitPictures({ limits }: PixiRenderer) {
    limits.maxBatchableTextures = PICTURES_IN_A_CALL;
    // After 3D it empties all places of pictures that lie below this limit. Beyond those in a call it never looks.
    limits.maxTextures = PICTURES_IN_A_CALL;
  }

  /** False before the start, without a canvas, and while the context is lost. */
  get ready(): boolean {
    return !!this.pixi && !!this.context && !this.context.isContextLost();
  }

  /** Sets the size of the canvas, in its own pixels. */
  resize(width: number, height: number): void {
    this.pixi?.resize(width, height, 1);
    this.three?.setSize(width, height, false);
    this.in3D(() => {});
  }

  /** Adds a call for when the context was lost and is back: all pictures that were drawn are empty then. */
  onRestored(call: () => void): void {
    this.restored.push(call);
  }

  /** Draws the frame. */
  draw(root: Container): void {
    this.watchLoss();
    if (loop.frame % FRAMES_TO_HOUSEKEEPING === 0) Ticker.system.update();
    this.render({ container: root });
  }

  /** Browsers give a lost context back by themselves. Where one does not, the player would look at a dead picture. */
  private watchLoss() {
    const before = this.lostFor;
    this.lostFor = this.context?.isContextLost() ? before + loop.delta : 0;
    if (before < LOST_MS && this.lostFor >= LOST_MS) host.reload();
  }

  /** Every rendering of PixiJS goes through here, into pictures too. */
  render(options: RenderOptions): void {
    if (!this.ready) return;
    this.renderings += 1;
    try {
      this.pixi!.render(options);
    } finally {
      this.renderings -= 1;
    }
  }

  /** Lets `call` use three.js, then hands the state back to PixiJS as it was. */
  in3D<Result>(call: () => Result): Result {
    const { pixi, three, context } = this;
    if (!pixi || !three || !context || this.inside3D) return call();
    this.inside3D = true;
    context.bindVertexArray(null);
    three.resetState();
    try {
      return call();
    } finally {
      this.inside3D = false;
      // The order matters: PixiJS takes for granted what `resetState` of three.js leaves behind.
      three.resetState();
      pixi.resetState();
      const targets = pixi.renderTarget;
      if (this.renderings) {
        targets.bind(targets.getBindState());
        const { stencilMode, stencilReference } = targets.getGpuRenderTarget(targets.renderTarget);
        pixi.stencil.setStencilMode(stencilMode, stencilReference);
      }
    }
  }

  /** PixiJS draws on a passing layer of its own now, for a filter or a mask. 3D cannot stand there. */
  get isOnLayer(): boolean {
    const targets = this.pixi?.renderTarget;
    return this.renderings > 0 && targets?.renderTarget !== targets?.rootRenderTarget;
  }

  /** PixiJS draws on the canvas itself now, not into a picture. */
  get isOnCanvas(): boolean {
    return this.pixi?.renderTarget.renderTarget.isRoot ?? false;
  }

  /**
   * Lets `call` draw with three.js into a picture, or with null where PixiJS draws now: on the canvas, or into the
   * picture that takes a whole tree. `isFlipped`: the rows of a picture lie the other way round than three.js has them.
   */
  drawOn(picture: TextureSource | null, call: (isFlipped: boolean) => void): void {
    if (!this.ready) return;
    const three = this.three!;
    const pixi = this.pixi!;
    const targets = pixi.renderTarget;
    const before = this.renderings ? targets.getBindState() : null;
    if (picture || !before) targets.bind({ target: picture ?? pixi.view.renderTarget, clear: false });
    const target = targets.renderTarget;
    const { isRoot, pixelWidth: width, pixelHeight: height } = target;
    if (!isRoot) targets.ensureDepthStencil();
    const { framebuffer } = targets.getGpuRenderTarget(target);

    this.in3D(() => {
      if (isRoot) three.setRenderTarget(null);
      else {
        three.setRenderTargetFramebuffer(this.picture, framebuffer);
        this.picture.viewport.set(0, 0, width, height);
        three.setRenderTarget(this.picture);
      }
      call(!isRoot);
    });
    if (!isRoot) targets.finishRenderPass();
    if (picture && before) targets.bind(before);
  }
}

export const gl = new Context();
