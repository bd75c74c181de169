import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Hears that the patient closes the screen: with its cross, with any back button or a swipe. Whoever is taken elsewhere, as by a tapped
 * message, has not closed it. A form that begins from something stored calls `forget` here, unless it is being saved: what was given up
 * would else look stored when the form is opened again.
 */
export function useClosing(onClose: () => void) {
  const navigation = useNavigation();
  const leave = useEffectEvent((way: string) => {
    if (way !== 'NAVIGATE') onClose();
  });
  useEffect(() => navigation.addListener('beforeRemove', ({ data }) => leave(data.action.type)), [navigation]);
}
