import { ConfirmDialogSheet } from './ConfirmDialogSheet';

const Confirmation = ({ onClose }: { onClose: () => void }) => (
  <ConfirmDialogSheet
    title="Confirm deletion?"
    explanation="All your price alerts will be permanently deleted"
    actionButtonTitle="Delete all"
    action={() => {}}
    closeModal={onClose}
  />
);

export const sheets = { confirmation: Confirmation };
