/** What Safari 16.0, the oldest browser that we support, lacks of everything that a game may use. */
const MISSING: Readonly<Record<string, string>> = {
  globalThis: `AudioDecoder AudioEncoder CanvasFilter CompressionStream DecompressionStream ImageDecoder OffscreenCanvas
    OffscreenCanvasRenderingContext2D URLPattern cancelIdleCallback cookieStore navigation queryLocalFonts
    requestIdleCallback showOpenFilePicker showSaveFilePicker`,
  AbortSignal: 'any',
  Array: 'fromAsync',
  ArrayBuffer: 'detached maxByteLength resizable resize transfer transferToFixedLength',
  AudioContext: 'outputLatency setSinkId sinkId',
  Blob: 'bytes',
  CanvasRenderingContext2D: `filter fontKerning fontStretch fontVariantCaps isContextLost letterSpacing reset
    textRendering wordSpacing`,
  Document: `adoptedStyleSheets caretPositionFromPoint exitFullscreen exitPointerLock fullscreenElement
    fullscreenEnabled startViewTransition`,
  Element: 'checkVisibility computedStyleMap getHTML moveBefore requestFullscreen requestPointerLock setHTMLUnsafe',
  HTMLCanvasElement: 'transferControlToOffscreen',
  InputEvent: 'isComposing',
  Intl: 'DurationFormat',
  Iterator: 'drop every filter find flatMap forEach from map reduce some take toArray',
  Map: 'getOrInsert getOrInsertComputed groupBy',
  MouseEvent: 'movementX movementY',
  Navigator: `audioSession connection deviceMemory getBattery gpu setAppBadge userActivation userAgentData vibrate
    wakeLock`,
  Object: 'groupBy',
  Performance: 'memory',
  PointerEvent: 'altitudeAngle azimuthAngle getCoalescedEvents getPredictedEvents',
  Promise: 'try withResolvers',
  RegExp: 'escape',
  Response: 'bytes',
  Set: 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
  StorageManager: 'estimate',
  String: 'isWellFormed toWellFormed',
  URL: 'canParse parse',
  URLSearchParams: 'size',
  WebGL2RenderingContext: 'drawingBufferColorSpace drawingBufferFormat drawingBufferStorage unpackColorSpace',
};

/** Runs before the game, and removes from any browser what the oldest one lacks. */
export const AS_OLDEST = `for (const [owner, names] of Object.entries(${JSON.stringify(MISSING)})) {
  for (const name of names.split(/\\s+/)) {
    delete globalThis[owner]?.[name];
    delete globalThis[owner]?.prototype?.[name];
  }
}`;
