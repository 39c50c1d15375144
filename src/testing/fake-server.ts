type Request = { method: string; address: URL; headers: Record<string, string>; body: string | undefined };
type Reply = { status?: number; body?: unknown };
export type Routes = Record<string, (request: Request) => Reply | Promise<Reply>>;

/** Answers in place of the API. Each entry of `requests` reads "GET /v1/current/". */
export function fakeServer(routes: Routes) {
  const requests: (Request & { name: string })[] = [];
  globalThis.fetch = async (input, init) => {
    const address = new URL(String(input));
    const headers = Object.fromEntries(
      Object.entries({ ...init?.headers }).map(([key, value]) => [key, String(value)]),
    );
    const request = { method: init?.method ?? 'GET', address, headers, body: init?.body?.toString() };
    const name = `${request.method} ${address.pathname}`;
    requests.push({ ...request, name });
    const { status = 200, body = {} } = (await routes[name]?.(request)) ?? { status: 404 };
    return { status, headers: new Headers(), text: async () => JSON.stringify(body) } as Response;
  };
  return { requests, count: (name: string) => requests.filter((request) => request.name === name).length };
}

export const TOKENS = {
  access_token: 'access-1',
  refresh_token: 'refresh-1',
  expires_in: 3600,
  scope: '',
  token_type: 'Bearer',
};

export const CURRENT_USER = {
  id: 7,
  email: 'ada@corvane.example',
  username: 'ada',
  first_name: 'Ada',
  last_name: 'Reader',
  date_joined: '2024-01-01',
  num_chapters_completed: 0,
  num_stories_completed: 0,
  num_earned_characters: 0,
  total_sessions: 1,
  goal_reached_today: false,
};

export const PROGRESS = { daily_progress: [], current_streak: 3, longest_streak: 5 };

/** The replies to a signed-in reader. */
export const READER: Routes = {
  'GET /v1/current/': () => ({ body: CURRENT_USER }),
  'GET /v1/user/progress/': () => ({ body: PROGRESS }),
  'GET /v1/tztoken/browser/preferences/': () => ({ body: { notifications_on: true, notifications_time: 8 } }),
  'PATCH /v1/user/7/': () => ({}),
};
