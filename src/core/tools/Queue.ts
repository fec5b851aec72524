/** First in, first out: a ring of slots. It grows when it is nearly full, unless `autoGrow` is off. */
export class Queue<Item> {
  private slots: (Item | null)[];
  private head = 0;
  private count = 0;

  constructor(
    capacity = 128,
    private readonly autoGrow = true,
  ) {
    this.slots = new Array(capacity).fill(null);
  }

  get size() {
    return this.count;
  }
  get max() {
    return this.slots.length;
  }

  /** Adds an item at the end. Returns false if the queue is full. */
  enqueue(item: Item) {
    if (this.autoGrow && this.count >= this.max - 1) this.grow();
    if (this.count >= this.max) return false;
    this.slots[this.slotOf(this.count)] = item;
    this.count += 1;
    return true;
  }

  dequeue(): Item | null {
    if (this.count === 0) return null;
    const item = this.peek();
    this.slots[this.head] = null;
    this.head = this.slotOf(1);
    this.count -= 1;
    return item;
  }

  peek(): Item | null {
    return this.indexOf(0);
  }
  /** The item at this position, counted from the head. */
  indexOf(index: number): Item | null {
    return index >= 0 && index < this.count ? this.slots[this.slotOf(index)]! : null;
  }
  /** @public For a queue that takes each thing only once. */
  contains(item: Item) {
    for (let index = 0; index < this.count; index++) if (this.indexOf(index) === item) return true;
    return false;
  }

  /** @public For a queue that starts again. */
  clear() {
    this.slots.fill(null);
    this.reset();
  }
  /** Empties the queue, but the slots keep their items until they are used again. */
  reset() {
    this.head = 0;
    this.count = 0;
  }

  private slotOf(index: number) {
    return (this.head + index) % this.max;
  }
  private grow() {
    const items = Array.from({ length: this.count }, (_, index) => this.indexOf(index));
    this.slots = [...items, ...new Array(this.max + Math.floor(this.max / 2) - this.count).fill(null)];
    this.head = 0;
  }
}
