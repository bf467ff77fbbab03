/*
 * Lists the additional drivers of the current vehicle and lets the user add or remove one. A
 * single modal value decides which dialog is open; the add and remove dialogs report through
 * showAnswer, which swaps in the resulting notice and reloads the list. The typed phone and the
 * chosen driver are kept here, because they must outlive the dialog that used them. Rows open by
 * swiping, and a ref remembers the last one so that two don't stay open.
 */
import { useRef, useState } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { getDrivers } from '@/api/drivers';
import type { AdditionalDriver } from '@/api/drivers';
import { getShortUserName } from '@/base/getShortUserName';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { useVehicle } from '@/modules/zentrik/useVehicle';
import { StepButton } from '@/shared/buttons/StepButton';
import { Loading } from '@/shared/Loading';
import { ListPage } from '@/shared/pages/ListPage';
import { usePrintDay } from '@/shared/rents/usePrintDay';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { pickText, useLocale } from '@packages/localisation';

import { AddDriver } from './AddDriver';
import { DriverListCard } from './DriverListCard';
import type { DriverListModal } from './DriverListModalState';
import { DriverNoticeModal } from './DriverNoticeModal';
import { DriverRow } from './DriverRow';
import { RemoveDriver } from './RemoveDriver';

/**
 * With this many in the list the add button disappears; with two it is still there.
 */
const MOST_DRIVERS = 3;

/** Who else drives the rented car. */
export function DriverListNew({ navigation, route }: ScreenProps<'DriverList'>) {
  const { lang } = useLocale();
  const { id: vehicleId, license } = useVehicle();
  const printDay = usePrintDay();
  // Without a vehicle id nothing is requested and the answer is undefined, which keeps the page in
  // its loading state.
  const {
    answer: drivers,
    reload,
    isPending,
    ...loading
  } = useAnswer(async () => (vehicleId === undefined ? undefined : getDrivers(vehicleId)), [vehicleId]);
  const [modal, setModal] = useState<DriverListModal>();
  // AddDriver unmounts as soon as a notice replaces it, yet the notice needs the number.
  const [phone, setPhone] = useState('');
  // Not cleared on closing; it counts only while a dialog that uses it is open.
  const [chosenDriver, setChosenDriver] = useState<AdditionalDriver>();
  // A ref, since a change of the open row needs no new render.
  const openRow = useRef<SwipeableMethods>(null);

  // Stands below all the hooks, which must run in the same order on each render. From here on
  // vehicleId is known.
  if (!drivers || vehicleId === undefined) return <Loading {...loading} />;

  function closeModal() {
    // The number goes once it was used or given up. After a refusal such as DRIVER_NOT_FOUND it
    // stays, so the form opens with it again and a typing error can be corrected.
    if (modal === 'ADD_DRIVER' || modal === 'DRIVER_ADDED_SUCCESSFULLY') setPhone('');
    setModal(undefined);
  }
  function showAnswer(answer: DriverListModal) {
    setModal(answer);
    // Also after a refusal, as the list may have changed elsewhere meanwhile.
    reload();
  }

  return (
    <>
      <ListPage
        data={drivers}
        keyExtractor={({ _id }) => _id}
        showsVerticalScrollIndicator={false}
        refreshing={isPending}
        onRefresh={() => {
          // Otherwise a row would stay swiped open while the list under it changes.
          openRow.current?.close();
          reload();
        }}
        ListHeaderComponent={
          <TextVelmora look="secondLine" color={APP_COLORS.TEXT_DARK_GRAY_3} locale="drivers_list_intro" />
        }
        bottom={
          drivers.length < MOST_DRIVERS && (
            <StepButton locale="add_driver" onPress={() => setModal('ADD_DRIVER')} />
          )
        }
        renderItem={({ item }) => (
          <DriverRow
            name={getShortUserName(item)}
            onOpened={(row) => {
              // The same row may report again, and must not be closed by its own opening.
              if (openRow.current !== row) openRow.current?.close();
              openRow.current = row;
            }}
            onDelete={() => {
              // The row closes first, so that it isn't left open if the removal is cancelled.
              openRow.current?.close();
              setChosenDriver(item);
              setModal('REMOVE_DRIVER');
            }}
          >
            <DriverListCard
              number={item.number}
              first_name={item.first_name}
              last_name={item.last_name}
              accepted_date={item.accepted_date && printDay(item.accepted_date)}
              status={item.status && pickText(item.status, lang)}
            />
          </DriverRow>
        )}
      />
      {modal === 'ADD_DRIVER' && (
        <AddDriver
          vehicleId={vehicleId}
          phone={phone}
          onChangePhone={setPhone}
          onAnswered={showAnswer}
          onCancel={closeModal}
        />
      )}
      {modal === 'REMOVE_DRIVER' && chosenDriver && (
        <RemoveDriver
          driver={chosenDriver}
          sessionID={route.params.sessionID}
          vehicleId={vehicleId}
          onAnswered={showAnswer}
          onCancel={closeModal}
        />
      )}
      <DriverNoticeModal
        modal={modal}
        phone={phone}
        driver={chosenDriver}
        license={license}
        onClose={closeModal}
        onSupport={() => {
          // Closed before leaving, or the notice would still be open on this page when the user
          // comes back.
          closeModal();
          navigation.navigate('SOS');
        }}
      />
    </>
  );
}
