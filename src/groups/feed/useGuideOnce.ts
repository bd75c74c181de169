import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useGetStorageValue } from '@/core/storage/hooks';

import type { GroupsNavigation } from '../groupsStack';

/** Opens the guide when the patient first comes to the feed, and never while they are busy elsewhere. */
export function useGuideOnce() {
  const navigation = useNavigation<GroupsNavigation>();
  const isFocused = useIsFocused();
  const { data: isViewed, isSuccess } = useGetStorageValue('GROUPS_GUIDE_VIEWED');
  const hasOpened = useRef(false);

  useEffect(() => {
    if (!isFocused || !isSuccess || isViewed || hasOpened.current) return;
    hasOpened.current = true;
    navigation.push('GroupsGuide');
  }, [isFocused, isSuccess, isViewed, navigation]);
}
