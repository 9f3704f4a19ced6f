import { FilledButton, type FilledButtonProps } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';

interface WatchlistSheetFooterProps extends Pick<FilledButtonProps, 'title' | 'onPress' | 'disabled' | 'iconRight'> {
  isSaving?: boolean;
}

/** Footer with the main button of a watchlist sheet. Stays visible while the sheet's content scrolls. */
export const WatchlistSheetFooter = ({ isSaving = false, ...buttonProps }: WatchlistSheetFooterProps) => (
  <SheetButtons>
    <FilledButton primary {...buttonProps} isLoading={isSaving} />
  </SheetButtons>
);
