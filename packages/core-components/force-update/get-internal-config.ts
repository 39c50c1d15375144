import { createConfiguredClient } from '../client/configured-client';
import type { CoreConfig } from '../provider/core-config';
import { timeout } from '../utilities/timeout';

const RETRY_DELAY = 200;

export type InternalConfig = { minimumAppVersion: string; minimumSarnothVersion?: string };

/** The least versions that the server still serves. Tries twice. */
export async function getInternalConfig({ config }: { config: CoreConfig }): Promise<InternalConfig> {
  const client = createConfiguredClient(config);
  const fetchConfig = async () => parseInternalConfig((await client.get('/api/config')).data);
  return fetchConfig().catch(async () => {
    await timeout(RETRY_DELAY);
    return fetchConfig();
  });
}

function parseInternalConfig(reply: unknown): InternalConfig {
  const fields = typeof reply === 'object' && reply !== null ? (reply as Record<string, unknown>) : {};
  const minimumAppVersion = versionOf(fields.minimum_app_version);
  if (!minimumAppVersion) {
    throw new Error('internal-config: response missing `minimum_app_version` (expected string)');
  }
  const minimumSarnothVersion = versionOf(fields.minimum_sarnoth_version);
  return { minimumAppVersion, ...(minimumSarnothVersion && { minimumSarnothVersion }) };
}

function versionOf(value: unknown) {
  if (typeof value === 'string') return value;
  return Number.isFinite(value) ? String(value) : undefined;
}
