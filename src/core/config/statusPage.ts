import { z } from 'zod';

import { NetworkError, WrappedError } from '../errors';
import { AssertStatus, parseJSON } from '../server/answers';
import { UnexpectedResponse } from '../server/errors';
import { HttpRequest } from '../server/httpRequest';
import { reportError } from '../telemetry/trace';
import type { AppConfig } from './appConfig';
import { statusPageRoot } from './pages';

const componentSchema = z.object({
  id: z.string(),
  status: z.enum(['operational', 'degraded_performance', 'partial_outage', 'major_outage', 'under_maintenance']),
});
const componentsSchema = z.object({ components: z.array(componentSchema) });

const incidentSchema = z.object({
  id: z.string(),
  components: z.array(componentSchema),
  incident_updates: z.array(z.object({ body: z.string() })),
});
const incidentsSchema = z.object({ incidents: z.array(incidentSchema) });

export type ComponentStatus = z.output<typeof componentSchema>['status'];
export type Incident = z.output<typeof incidentSchema>;

export interface StatusPageData {
  /** The unresolved ones that concern the app. */
  incidents: Incident[];
  status: ComponentStatus;
}

export class StatusPageLoadError extends WrappedError {
  constructor(cause: unknown) {
    super('StatusPageError', String(cause), cause);
  }
}

/** The start waits for it, and can do without. */
const waitMs = 3000;

/** How the service is doing. Nothing when its status page cannot be read: the app goes on without it. */
export async function getStatusPageData({ pageId, componentId }: AppConfig['statusPage']): Promise<StatusPageData | undefined> {
  const endsAt = Date.now() + waitMs;
  try {
    const { components } = await read(pageId, 'components.json', componentsSchema, endsAt);
    const component = components.find(({ id }) => id === componentId);
    if (!component) throw new UnexpectedResponse(`status component not found ${componentId}`);
    const { status } = component;
    if (status === 'operational') return { incidents: [], status };

    const { incidents } = await read(pageId, 'incidents/unresolved.json', incidentsSchema, endsAt);
    return { incidents: incidents.filter(incident => incident.components.some(({ id }) => id === componentId)), status };
  } catch (error) {
    if (!(error instanceof NetworkError)) throw error;
    if (!error.isTransient) reportError(new StatusPageLoadError(error));
    return undefined;
  }
}

function read<S extends z.ZodType>(pageId: string, file: string, schema: S, endsAt: number) {
  const headers = { Accept: 'application/json' };
  const request = new HttpRequest(`${statusPageRoot(pageId)}/api/v2/${file}`, { method: 'GET', headers, limitMs: endsAt - Date.now() });
  return request.send(answer => parseJSON(answer, schema, AssertStatus.OK));
}
