/*
 * Shows the news as pages of a carousel in a bottom sheet, with dots below.
 * `useNewsSheetModalState` supplies the items and the current page, and `usePageHeights` collects
 * the heights from which the carousel takes its own. Closing the sheet and choosing a tariff both
 * go through `close`, so what was seen is dismissed either way.
 */
import { useContext, useRef } from 'react';
import { View } from 'react-native';

import type { TariffId } from '@/base/tariffs';
import { ProductItemContext } from '@/screens/Home/products/ProductItemContext';
import { FittingSheet } from '@/shared/dialogs/FittingSheet';
import { DotsIndicator } from '@/shared/DotsIndicator';
import { useAppDispatch } from '@/store/useAppDispatch';
import { SCREEN_WIDTH, scaleVertical } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';
import type { CarouselRef } from '@platform/Carousel';

import { putAsideDialog } from '../putAsideDialog';
import { NewsPage } from './NewsPage';
import { useNewsSheetModalState } from './useNewsSheetModalState';
import { usePageHeights } from './usePageHeights';

/** News of the service, a page for each. The sheet is as high as the page at rest. */
export function NewsSheetModal({ modalName }: { modalName: string }) {
  const { items, currentIndex, setCurrentIndex, deleteShown } = useNewsSheetModalState();
  const { onPressProductItem } = useContext(ProductItemContext);
  const { pageHeights, keepHeight } = usePageHeights();
  const dispatch = useAppDispatch();
  // Lets a tap on the dots turn the carousel.
  const carousel = useRef<CarouselRef>(null);

  function close() {
    // Sends the requests without waiting for them, so the sheet closes at once even on a slow
    // connection.
    deleteShown();
    dispatch(putAsideDialog(modalName));
  }

  function openTariff(id: TariffId) {
    // The sheet goes first, or it would lie over the screen that the tariff leads to.
    close();
    void onPressProductItem(id);
  }

  // The height is 0 until the current page has reported its size. With heights of 400 and 520,
  // turning to the second page makes the carousel 520 high.
  return (
    <FittingSheet modalVisible closeModal={close}>
      <Carousel
        ref={carousel}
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
        onTurn={(next) => carousel.current?.scrollTo(next)}
        style={{ paddingVertical: scaleVertical(24) }}
      />
    </FittingSheet>
  );
}
