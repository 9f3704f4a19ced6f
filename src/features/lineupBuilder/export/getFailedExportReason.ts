import { BasicError, ExportLineupsError } from '@/constants/apiErrors';
import { ExportLUBStatus } from '@/constants/lineupBuilder';
import { type TextKey, t } from '@/i18n/translate';

const ERROR_CODE_TEXT_KEYS: Partial<Record<string, TextKey>> = {
  [ExportLineupsError.NoValidLineup]: 'lineupBuilder.export.failedExportReasons.noValidLineup',
  [ExportLineupsError.CannotCompose]: 'lineupBuilder.export.failedExportReasons.gameweek',
  [ExportLineupsError.PendingExport]: 'lineupBuilder.export.failedExportReasons.pending',
  [BasicError.ExpiredVexaloAuth]: 'lineupBuilder.export.failedExportReasons.logout',
};
const STATUS_TEXT_KEYS: Partial<Record<ExportLUBStatus, TextKey>> = {
  [ExportLUBStatus.Expired]: 'lineupBuilder.export.expired',
  [ExportLUBStatus.Failed]: 'lineupBuilder.export.failed',
  [ExportLUBStatus.Declined]: 'lineupBuilder.export.declined',
};

/**
 * Returns a translated reason why an export failed. The server's error code takes precedence because it is more
 * specific than the status.
 */
export const getFailedExportReason = (status?: ExportLUBStatus | null, errorCode?: string | null): string => {
  const textKey = errorCode
    ? (ERROR_CODE_TEXT_KEYS[errorCode] ?? 'lineupBuilder.export.failedExportReasons.unknown')
    : status && STATUS_TEXT_KEYS[status];
  return textKey ? t(textKey) : '';
};
