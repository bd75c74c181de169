import type { Call } from './useCallReceiver';

export const callerName = ({ callerFirstName, callerLastName }: Call) => [callerFirstName, callerLastName].filter(Boolean).join(' ');
