import type { ServiceRequest } from './router';

export interface LoggedRequest {
  /** Counts from 1 in the order of arrival. */
  number: number;
  time: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  body: unknown;
  /** Absent while the request is being answered; "dropped" when the connection was cut. */
  status?: number | 'dropped';
  notes: Record<string, unknown>;
}

const KEPT = 2000;

/** What clients asked for, oldest first. Tests read it; only method, path and status are ever printed. */
export class RequestLog {
  private entries: LoggedRequest[] = [];
  private arrived = 0;

  add(request: ServiceRequest, now: number): LoggedRequest {
    this.arrived += 1;
    const entry: LoggedRequest = {
      number: this.arrived,
      time: new Date(now).toISOString(),
      method: request.method,
      path: request.path,
      query: Object.fromEntries(request.query),
      headers: request.headers,
      body: request.list ?? request.body,
      notes: request.notes,
    };
    this.entries.push(entry);
    if (this.entries.length > KEPT) this.entries.shift();
    return entry;
  }

  /** Entries whose path begins with the given text. */
  list = (path = '') => this.entries.filter((entry) => entry.path.startsWith(path));

  clear() {
    this.entries = [];
    this.arrived = 0;
  }
}
