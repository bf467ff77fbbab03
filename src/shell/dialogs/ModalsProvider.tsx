import { createElement } from 'react';
import type { ComponentType, ReactNode } from 'react';

import { MODALS } from '@/base/MODALS';
import { ProductItemProvider } from '@/screens/Home/products/ProductItemProvider';
import { useAppDispatch } from '@/store/useAppDispatch';

import { DialogBoundary } from './DialogBoundary';
import { DialogHost } from './DialogHost';
import { putAsideDialog } from './putAsideDialog';
import { useOpenDialog } from './useOpenDialog';

/** Stands round the navigator: hosts the dialogs of all screens, and opens those that belong to none. */
export function ModalsProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const modalName = useOpenDialog();
  const getDialog = modalName && dialogs[modalName];
  return (
    <DialogHost>
      {children}
      <ProductItemProvider>
        {getDialog && (
          <DialogBoundary key={modalName} onFailure={() => dispatch(putAsideDialog(modalName))}>
            {createElement(getDialog(), { modalName })}
          </DialogBoundary>
        )}
      </ProductItemProvider>
    </DialogHost>
  );
}

/** Their code is loaded when they first open. */
const dialogs: Record<string, () => ComponentType<{ modalName: string }>> = {
  [MODALS.PIN_CODE]: () => require('@/shared/pin/SetPinCodeModals').SetPinCodeModals,
  [MODALS.USER_DOCUMENTS]: () => require('./UserDocumentsModal').UserDocumentsModal,
  [MODALS.ADDITIONAL_DRIVERS_INVITES]: () =>
    require('./AdditionalDriverInvites/AdditionalDriverInvites').AdditionalDriverInvites,
  [MODALS.ADDITIONAL_PERIOD_APPLICATIONS]: () =>
    require('./AdditionalPeriodApplications/AdditionalPeriodApplications').AdditionalPeriodApplications,
  [MODALS.NEWS_POPUP]: () => require('./NewsSheetModal/NewsSheetModal').NewsSheetModal,
};
