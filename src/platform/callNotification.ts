import { requireOptionalNativeModule } from 'expo';

const service = requireOptionalNativeModule<{ start(title: string): Promise<void>; stop(): Promise<void> }>('OngoingCall');
const ignore = () => {}; // the call goes on without it

/**
 * Android takes the microphone from an app behind others, and soon stops it, unless it runs a service with a notification
 * (modules/ongoing-call). That works also where the patient allows no notifications. iPhones have no such module.
 */
export const callNotification = {
  show: (title: string) => void service?.start(title).catch(ignore),
  hide: () => void service?.stop().catch(ignore),
};
