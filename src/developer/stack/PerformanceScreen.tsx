import { useGetStorageValue } from '@/core/storage/hooks';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** How long earlier starts took, oldest first. */
export function PerformanceScreen() {
  const { data: starts = [] } = useGetStorageValue('STARTUP_TIMES');
  return (
    <ScreenLayout>
      <H3 role="heading">Startup times</H3>
      {starts.map(({ bundleLoadTime, appLoadTime }, index) => (
        <Body key={index}>{`Bundle: ${Math.round(bundleLoadTime)}ms App: ${Math.round(appLoadTime)}ms`}</Body>
      ))}
    </ScreenLayout>
  );
}
