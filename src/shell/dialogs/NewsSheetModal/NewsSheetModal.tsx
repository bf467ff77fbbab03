import { useContext } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TariffId } from '@/base/tariffs';
import { ProductItemContext } from '@/screens/Home/products/ProductItemContext';
import { AppBottomSheetModal } from '@/shared/dialogs/AppBottomSheetModal';
import { DotsIndicator } from '@/shared/DotsIndicator';
import { useAppDispatch } from '@/store/useAppDispatch';
import { SCREEN_WIDTH, scaleVertical } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';

import { DialogBoundary } from '../DialogBoundary';
import { putAsideDialog } from '../putAsideDialog';
import { NewsPage } from './NewsPage';
import { useNewsSheetModalState } from './useNewsSheetModalState';
import { usePageHeights } from './usePageHeights';
import { useSnapPoints } from './useSnapPoints';

/** News of the service, a page for each. The sheet is as high as the page at rest. */
export function NewsSheetModal({ modalName }: { modalName: string }) {
  const { items, currentIndex, setCurrentIndex, deleteShown } = useNewsSheetModalState();
  const { onPressProductItem } = useContext(ProductItemContext);
  const { spanPoints, onLayout } = useSnapPoints('90%');
  const { pageHeights, keepHeight } = usePageHeights();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();

  const putAside = () => dispatch(putAsideDialog(modalName));

  function close() {
    deleteShown();
    putAside();
  }

  function openTariff(id: TariffId) {
    close();
    void onPressProductItem(id);
  }

  return (
    <AppBottomSheetModal
      modalVisible
      closeModal={close}
      snapPoints={spanPoints}
      handleType="custom"
      isScrollable
      modalName={modalName}
    >
      {/* The sheet is drawn in a portal, which the boundary around the dialog does not reach. */}
      <DialogBoundary onFailure={putAside}>
        <View onLayout={onLayout}>
          <Carousel
            width={SCREEN_WIDTH}
            height={pageHeights[currentIndex] ?? 0}
            data={items}
            keyExtractor={({ id }) => id}
            onSnapToItem={setCurrentIndex}
            renderItem={({ item, index }) => (
              <View onLayout={keepHeight(index)}>
                <NewsPage item={item} onTariffPress={openTariff} />
              </View>
            )}
          />
          <DotsIndicator
            count={items.length}
            scrollIndex={currentIndex}
            style={{ paddingVertical: scaleVertical(24), marginBottom: bottom }}
          />
        </View>
      </DialogBoundary>
    </AppBottomSheetModal>
  );
}
