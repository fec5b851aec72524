/** What the machine does for sound. */
export type SoundChannel = 'music' | 'effects';

export interface SoundOrder {
  /** Only tests ask what it is called. */
  readonly name: string;
  readonly audio: AudioBuffer;
  readonly channel: SoundChannel;
  /** 0 goes on without end. */
  readonly loops: number;
  /** It has come to its end by itself. */
  readonly ended: () => void;
}

export interface SoundOutput {
  /** Browsers keep silent before the first touch, and while the page is hidden. */
  readonly isAwake: boolean;
  /** Null when the bytes are no sound. */
  decode(bytes: Uint8Array, done: (audio: AudioBuffer | null) => void): void;
  /** Music that begins while the output sleeps is heard as soon as it wakes. Gives a function that ends it. */
  play(order: SoundOrder): () => void;
  /** 0 to 1 */
  setVolume(channel: SoundChannel, volume: number): void;
}
