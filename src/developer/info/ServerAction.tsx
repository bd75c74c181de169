import { useState } from 'react';

import { useAttempt } from '../parts/useAttempt';
import { DebugButton } from './DebugButton';

interface ServerActionProps {
  title: string;
  description: string;
  act: () => Promise<unknown>;
}

/** Puts the test patient into a state that would else take weeks to reach. */
export function ServerAction({ title, description, act }: ServerActionProps) {
  const attempt = useAttempt();
  const [running, setRunning] = useState(false);

  async function run() {
    setRunning(true);
    await attempt(act);
    setRunning(false);
  }

  return <DebugButton title={running ? 'Loading...' : title} description={description} onPress={() => void run()} />;
}
