import type { Insurer } from '@/core/insurance/insurers';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { LoadFailed } from '@/design-system/layout/LoadFailed';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

import { InsurerList } from '../parts/InsurerList';
import { InsurerSearch } from '../parts/InsurerSearch';
import type { useInsurers } from '../parts/useInsurers';

interface InsuranceBottomSheetProps {
  insurers: ReturnType<typeof useInsurers>;
  search: string;
  onSearch: (text: string) => void;
  onItemPress: (insurer: Insurer) => unknown;
  onSheetClose: () => void;
}

/** Every insurer, to search through. The list and the search text belong to the screen, so that they are kept when the sheet closes. */
export const InsuranceBottomSheet = ({ insurers, search, onSearch, onItemPress, onSheetClose }: InsuranceBottomSheetProps) => (
  <BottomSheet label="TRANSLATION.ONBOARDING.HEALTH_QUESTIONS.PRIMARY_INSURANCE_SEE_ALL" height={0.85} isInScreen onClose={onSheetClose}>
    <InsurerSearch value={search} onChangeText={onSearch} onCancel={onSheetClose} />
    {insurers.isPending && <ActivityIndicator size="large" />}
    {insurers.isError && <LoadFailed onRetry={insurers.refetch} />}
    {insurers.data && <InsurerList insurers={insurers.data} search={search} onPress={onItemPress} />}
  </BottomSheet>
);
