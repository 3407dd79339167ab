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

/**
 * A list that grows page by page. The newest start of the list wins: what an earlier one still brings is dropped.
 * Its operations can be handed out as they are.
 */
export class PagedList<Reply extends ListReply, Args extends PageArguments> {
  private state: PagedListState<Reply>;
  private listeners = new Set<() => void>();
  /** The arguments that the list was started with; further pages go on with them. */
  private args?: Args;
  /** How many items a full page has, when the caller leaves that to the service. */
  private itemsPerPage = 0;
  private pending?: Promise<Reply | undefined>;

  constructor(
    private fetch: (args: Args) => Promise<Reply>,
    private params: Args,
    initialData?: Reply,
  ) {
    this.state = this.emptyState();
    if (initialData) this.state = this.withFirstPage(initialData, params);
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

  /** Starts the list afresh; the old items stay until the reply is in. */
  doRequest = (args?: Partial<Args>): Promise<Reply | undefined> => {
    const firstArgs = { ...this.params, ...args };
    this.args = firstArgs;
    return this.request(firstArgs, (reply) => this.withFirstPage(reply, firstArgs));
  };

  /** Adds a page. Lists call this whenever their end comes near, so a page that isn't needed isn't asked for. */
  loadMore = (pageNumber = this.state.pageNumber): Promise<Reply | undefined> => {
    const { data, hasMore } = this.state;
    if (this.pending) return this.pending;
    if (hasMore === false || (data && pageNumber < this.state.pageNumber)) return Promise.resolve(undefined);
    if (!data) return this.doRequest({ ...this.args, pageNumber } as Partial<Args>);
    const args = { ...(this.args ?? this.params), pageNumber };
    return this.request(args, (reply) => this.withNextPage(reply, args));
  };

  reload = (): Promise<Reply | undefined> => this.doRequest(this.args);

  clear = (): void => {
    this.pending = undefined;
    this.args = undefined;
    this.update(this.emptyState());
  };

  private request(args: Args, takeIn: (reply: Reply) => PagedListState<Reply>): Promise<Reply | undefined> {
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
    const page = args.pageNumber || 1;
    this.itemsPerPage = args.pageSize || itemsOf(reply).length;
    return this.loaded(reply, page, reply);
  }

  private withNextPage(reply: Reply, { pageNumber: page = 1 }: Args): PagedListState<Reply> {
    const data = { ...this.state.data, data: [...itemsOf(this.state.data), ...itemsOf(reply)] } as Reply;
    return this.loaded(data, page, reply);
  }

  private loaded(data: Reply, page: number, reply: Reply): PagedListState<Reply> {
    return { data, loading: false, error: undefined, pageNumber: page + 1, hasMore: this.isMoreAfter(page, reply) };
  }

  /** By the total that the service tells; without one, a page that isn't full is the last. */
  private isMoreAfter(page: number, reply: Reply): boolean {
    const items = itemsOf(reply).length;
    if (items === 0) return false;
    const total = reply.header?.count;
    return typeof total === 'number' ? page * this.itemsPerPage < total : items >= this.itemsPerPage;
  }

  private update(state: PagedListState<Reply>): void {
    this.state = state;
    for (const listener of this.listeners) listener();
  }
}
