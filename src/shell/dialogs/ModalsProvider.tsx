/*
 * Draws at most one dialog beside the navigator. `useOpenDialog` gives its name, the table below
 * turns the name into a component, and `DialogBoundary` catches what that component throws. A
 * failure puts the dialog aside, which makes room for the next. `ProductItemProvider` stands round
 * the dialog because the news open a tariff through its context.
 */
import { createElement } from 'react';
import type { FunctionComponent, ReactNode } from 'react';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { MODALS } from '@/base/MODALS';
import { ProductItemProvider } from '@/screens/Home/products/ProductItemProvider';
import { useAppDispatch } from '@/store/useAppDispatch';
import { LayerHost } from '@packages/ui-kit/layers/LayerHost';

import { DialogBoundary } from './DialogBoundary';
import { putAsideDialog } from './putAsideDialog';
import { useOpenDialog } from './useOpenDialog';

/** Stands round the navigator: hosts the dialogs of all screens, and opens those that belong to none. */
export function ModalsProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const modalName = useOpenDialog();
  // A name without an entry in the table, such as that of a screen's own dialog, draws nothing
  // here. The name is also the `key` of the boundary: a boundary that has failed stays empty, so
  // the next dialog needs a new one.
  const Dialog = modalName && dialogs[modalName];
  return (
    <LayerHost>
      {children}
      <ProductItemProvider>
        {Dialog && (
          <DialogBoundary key={modalName} onFailure={() => dispatch(putAsideDialog(modalName))}>
            {createElement(Dialog, { modalName })}
          </DialogBoundary>
        )}
      </ProductItemProvider>
    </LayerHost>
  );
}

/** Their code is loaded when they first open. */
const dialogs: Record<string, FunctionComponent<{ modalName: string }>> = {
  [MODALS.PIN_CODE]: loadWhenDrawn(
    async () => (await import('@/shared/pin/SetPinCodeModals')).SetPinCodeModals,
  ),
  [MODALS.USER_DOCUMENTS]: loadWhenDrawn(
    async () => (await import('./UserDocumentsModal')).UserDocumentsModal,
  ),
  [MODALS.ADDITIONAL_DRIVERS_INVITES]: loadWhenDrawn(
    async () => (await import('./AdditionalDriverInvites/AdditionalDriverInvites')).AdditionalDriverInvites,
  ),
  [MODALS.ADDITIONAL_PERIOD_APPLICATIONS]: loadWhenDrawn(
    async () =>
      (await import('./AdditionalPeriodApplications/AdditionalPeriodApplications'))
        .AdditionalPeriodApplications,
  ),
  [MODALS.NEWS_POPUP]: loadWhenDrawn(
    async () => (await import('./NewsSheetModal/NewsSheetModal')).NewsSheetModal,
  ),
};
