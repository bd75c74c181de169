import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';

import { go, push } from '@/core/navigation/go';
import { UserContext } from '@/core/root/contexts';

/** The way out: back to the first screen, or, for a patient who is signed in by now, the question whether to log out. */
export function useCloseSignup() {
  const navigation = useNavigation();
  const user = useContext(UserContext);
  return () => (user ? push(navigation, 'Logout') : go(navigation, 'Login'));
}
