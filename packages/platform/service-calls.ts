export type ServiceCall = { service: string; operation: string; values: unknown[] };

const KEPT_CALLS = 500;
const calls: ServiceCall[] = [];

/** Where an outside service has no client in this build, its calls end here: the one place to connect it later. */
export function recordServiceCall(service: string, operation: string, ...values: unknown[]) {
  calls.push({ service, operation, values });
  if (calls.length > KEPT_CALLS) calls.shift();
}

export const getServiceCalls = (service?: string): readonly ServiceCall[] =>
  service ? calls.filter((call) => call.service === service) : [...calls];

export const clearServiceCalls = () => void calls.splice(0);
