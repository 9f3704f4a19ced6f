import { FilledButton, type FilledButtonProps } from '@/kit/buttons/FilledButton';
import { SheetButtons } from '@/kit/sheets/SheetButtons';

interface ManagersSheetFootProps extends Pick<FilledButtonProps, 'title' | 'onPress' | 'disabled' | 'iconRight'> {
  isSaving?: boolean;
}

/** The button that leads on, always in reach. */
export const ManagersSheetFoot = ({ isSaving = false, ...button }: ManagersSheetFootProps) => (
  <SheetButtons>
    <FilledButton primary {...button} isLoading={isSaving} />
  </SheetButtons>
);
