/** Runs `make` only when its result is first needed. */
export function lazily<Made>(make: () => Made): () => Made {
  let made: { readonly result: Made } | undefined;
  return () => {
    made ??= { result: make() };
    return made.result;
  };
}
