import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `onClose` when the patient closes the screen: with its cross, any back button or a swipe, but not when something takes them
 * elsewhere, such as a tapped message. A form that begins from something stored calls `forget` here, unless it is being saved: otherwise
 * entries that were given up would look stored when the form is opened again.
 */
export function useClosing(onClose: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent((way: string) => {
    if (way !== 'NAVIGATE') onClose();
  });
  useEffect(() => navigation.addListener('beforeRemove', ({ data }) => leave(data.action.type)), [navigation]);
}
