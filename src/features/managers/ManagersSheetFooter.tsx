import { FilledButton, type FilledButtonProps } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';

interface ManagersSheetFooterProps extends Pick<FilledButtonProps, 'title' | 'onPress' | 'disabled' | 'iconRight'> {
  isSaving?: boolean;
}

/** Footer with the main button of a watchlist sheet. Stays visible while the sheet's content scrolls. */
export const ManagersSheetFooter = ({ isSaving = false, ...buttonProps }: ManagersSheetFooterProps) => (
  <SheetButtons>
    <FilledButton primary {...buttonProps} isLoading={isSaving} />
  </SheetButtons>
);
