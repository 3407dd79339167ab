type Operations = Record<string, (...details: never[]) => Promise<unknown>>;

/** A module whose code is fetched with its first call. The calls keep their order. */
export const laterModule = (load: () => Promise<object>): object =>
  new Proxy(
    {},
    {
      get:
        (_, name: string) =>
        async (...details: never[]) =>
          ((await load()) as Operations)[name](...details),
    },
  );
