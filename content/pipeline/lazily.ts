/** Runs `make` only when its result is first needed. */
export function lazily<Made>(make: () => Made): () => Made {
  let made: { readonly result: Made } | undefined;
  return () => {
    made ??= { result: make() };
    return made.result;
  };
}

/** The same function, which makes each result only once. */
export function remembering<Key, Made>(make: (key: Key) => Made): (key: Key) => Made {
  const made = new Map<Key, Made>();
  return (key) => {
    if (!made.has(key)) made.set(key, make(key));
    return made.get(key)!;
  };
}
