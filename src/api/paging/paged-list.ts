import type { PageArguments } from '../endpoints/resource-list-reply';

/** A list reply: one page of items, and beside it the service's own fields. */
export interface ListReply {
  header?: { count?: number };
  data?: unknown;
}

export interface PagedListState<Reply> {
  /** The reply so far, its `data` holding the items of every page since the list was started. */
  data?: Reply;
  loading: boolean;
  /** The failure of the last request. */
  error?: unknown;
  /** The next page to ask for, from 1. */
  pageNumber: number;
  /** Unset until a reply has told. */
  hasMore?: boolean;
}

const itemsOf = (reply: ListReply | undefined): unknown[] => (Array.isArray(reply?.data) ? reply.data : []);

/** Whether two replies bring the same items; callers often wrap them anew. */
export function hasSameItems(one: ListReply | undefined, other: ListReply | undefined): boolean {
  const [first, second] = [itemsOf(one), itemsOf(other)];
  return one === other || (!!one && first.length === second.length && first.every((item, at) => item === second[at]));
}

/**
 * A list that grows page by page. The newest start of the list wins: what an earlier one still brings is dropped.
 * Its operations can be handed out as they are.
 */
export class PagedList<Reply extends ListReply, Args extends PageArguments> {
  private state: PagedListState<Reply>;
  private listeners = new Set<() => void>();
  /** The arguments of the items that are held; further pages go on with them. */
  private args?: Args;
  /** A start without its reply: the list that the caller wants while the former one is still held. */
  private start?: { args: Args; error?: unknown };
  /** How many items a full page has, when the caller leaves that to the service. */
  private itemsPerPage = 0;
  private pending?: Promise<Reply | undefined>;

  constructor(
    private fetch: (args: Args) => Promise<Reply>,
    private params: Args,
    initialData?: Reply,
  ) {
    this.state = initialData ? this.withFirstPage(initialData, params) : this.emptyState();
  }

  /** What the next start uses; it starts nothing. */
  configure(fetch: (args: Args) => Promise<Reply>, params: Args): void {
    this.fetch = fetch;
    this.params = params;
  }

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  getState = (): PagedListState<Reply> => this.state;

  /** Why the list isn't what was asked for last: its newest start has failed, or else its last request. */
  getFailure = (): unknown => this.start?.error ?? this.state.error;

  /** Starts the list afresh from a reply that the caller has. */
  replace = (reply: Reply): void => {
    this.pending = undefined;
    this.start = undefined;
    this.update(this.withFirstPage(reply, this.params));
  };

  /** Starts the list afresh; the old items stay until the reply is in. */
  doRequest = (args?: Partial<Args>): Promise<Reply | undefined> => this.begin({ ...this.params, ...args });

  /** Adds a page. Lists call this whenever their end comes near, so a page that isn't needed isn't asked for. */
  loadMore = (pageNumber = this.state.pageNumber): Promise<Reply | undefined> => {
    const { data, hasMore } = this.state;
    if (this.pending) return this.pending;
    if (hasMore === false || (data && pageNumber < this.state.pageNumber)) return Promise.resolve(undefined);
    if (!data) return this.begin({ ...(this.start?.args ?? this.params), pageNumber });
    const args = { ...(this.args ?? this.params), pageNumber };
    return this.request(args, (reply) => this.withNextPage(reply, args));
  };

  reload = (): Promise<Reply | undefined> => this.begin(this.start?.args ?? this.args ?? this.params);

  /** Asks once more for what has failed. */
  askAgain = (): Promise<Reply | undefined> => (this.start || !this.state.data ? this.reload() : this.loadMore());

  clear = (): void => {
    this.pending = undefined;
    this.args = undefined;
    this.start = undefined;
    this.update(this.emptyState());
  };

  private begin(args: Args): Promise<Reply | undefined> {
    const start: typeof this.start = { args };
    this.start = start;
    return this.request(
      args,
      (reply) => {
        this.start = undefined;
        return this.withFirstPage(reply, args);
      },
      (error) => {
        start.error = error;
      },
    );
  }

  private request(
    args: Args,
    takeIn: (reply: Reply) => PagedListState<Reply>,
    onFailure?: (error: unknown) => void,
  ): Promise<Reply | undefined> {
    this.update({ ...this.state, loading: true });
    const request: Promise<Reply | undefined> = this.fetch(args).then(
      (reply) => {
        if (this.pending === request) {
          this.pending = undefined;
          this.update(takeIn(reply));
        }
        return reply;
      },
      (error) => {
        if (this.pending !== request) return undefined;
        this.pending = undefined;
        onFailure?.(error);
        this.update({ ...this.state, loading: false, error });
        throw error;
      },
    );
    // most callers only read `error`; the failure still reaches those that wait for the request
    request.catch(() => {});
    this.pending = request;
    return request;
  }

  private emptyState(): PagedListState<Reply> {
    return {
      data: undefined,
      loading: false,
      error: undefined,
      pageNumber: this.params.pageNumber || 1,
      hasMore: undefined,
    };
  }

  private withFirstPage(reply: Reply, args: Args): PagedListState<Reply> {
    this.args = args;
    this.itemsPerPage = args.pageSize || itemsOf(reply).length;
    return this.loaded(reply, args.pageNumber || 1, reply);
  }

  private withNextPage(reply: Reply, { pageNumber: page = 1 }: Args): PagedListState<Reply> {
    const data = { ...this.state.data, data: [...itemsOf(this.state.data), ...itemsOf(reply)] } as Reply;
    return this.loaded(data, page, reply);
  }

  private loaded(data: Reply, page: number, reply: Reply): PagedListState<Reply> {
    return { data, loading: false, error: undefined, pageNumber: page + 1, hasMore: this.isMoreAfter(data, reply) };
  }

  /** By the total that the service tells; without one, a page that isn't full is the last. */
  private isMoreAfter(data: Reply, reply: Reply): boolean {
    const items = itemsOf(reply).length;
    if (items === 0) return false;
    const total = reply.header?.count;
    if (typeof total !== 'number') return items >= this.itemsPerPage;
    // the service may give smaller pages than it's asked for
    const before = ((this.args?.pageNumber || 1) - 1) * this.itemsPerPage;
    return before + itemsOf(data).length < total;
  }

  private update(state: PagedListState<Reply>): void {
    this.state = state;
    for (const listener of this.listeners) listener();
  }
}
