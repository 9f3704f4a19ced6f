import { BasicError, ExportLineupsError } from '@/constants/apiErrors';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { type TextKey, write } from '@/i18n/translate';

const REFUSALS: Partial<Record<string, TextKey>> = {
  [ExportLineupsError.NoValidLineup]: 'lineupBuilder.export.failedExportReasons.noValidLineup',
  [ExportLineupsError.CannotCompose]: 'lineupBuilder.export.failedExportReasons.gameweek',
  [ExportLineupsError.PendingExport]: 'lineupBuilder.export.failedExportReasons.pending',
  [BasicError.ExpiredVexaloAuth]: 'lineupBuilder.export.failedExportReasons.logout',
};
const ENDS: Partial<Record<ExportLUBStatus, TextKey>> = {
  [ExportLUBStatus.Expired]: 'lineupBuilder.export.expired',
  [ExportLUBStatus.Failed]: 'lineupBuilder.export.failed',
  [ExportLUBStatus.Declined]: 'lineupBuilder.export.declined',
};

/** What the server refused says more than how an export ended. */
export const getFailedExportReason = (status?: ExportLUBStatus | null, errorCode?: string | null): string => {
  const key = errorCode
    ? (REFUSALS[errorCode] ?? 'lineupBuilder.export.failedExportReasons.unknown')
    : status && ENDS[status];
  return key ? write(key) : '';
};
