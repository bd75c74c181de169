import { useCallback, useEffect, useMemo, useState } from 'react';

import { useApi } from '@/core/server/useApi';

import { painReportData, reportMapper, type ReportPoint } from './painReports';

/** The patient's pain over the weeks, latest first. An error stays until the screen goes, also after a later success. */
export function usePainReports({ id }: { id: number }) {
  const { api } = useApi();
  const [loading, setLoading] = useState(true);
  const [error, setError] = useState<unknown>();
  const [painReports, setPainReports] = useState<ReportPoint[]>();

  const refetch = useCallback(
    () =>
      painReportData(api, id)
        .then(({ reports }) => setPainReports([...reportMapper(reports)].reverse()))
        .catch(setError)
        .then(() => setLoading(false)),
    [api, id],
  );

  useEffect(() => void refetch(), [refetch]);

  return useMemo(() => ({ loading, error, painReports, refetch }), [loading, error, painReports, refetch]);
}
