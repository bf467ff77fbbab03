/*
 * Finds a company by suggestion or by number and leads on to its card. A picked suggestion goes
 * straight there; otherwise the number is checked and looked up, and the answer decides what
 * follows. The way back asks for the profile first and chooses the destination from it. Both
 * answers can come late, so each is ignored once the screen has lost focus.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import { getUserProfile } from '@/api/client';
import { getOrganizationInfo } from '@/api/organizations';
import { isCompanyAwaited, LEGACY_ENTITY_REQUEST_TYPE } from '@/base/accounts';
import { PERSONAL_DOC_LENGTH } from '@/base/requisites';
import type { ScreenProps } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
import { useAction } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';

import { remainPerson } from '../setPayer';
import { SuggestionSearchFields } from '../SuggestionSearchFields';
import { useSuggestionSearch } from '../useSuggestionSearch';
import { createTyped } from '../useTyped';

/** The first step of a company's registration: finds it by its name or INN. */
export function CompanySearch({ navigation }: ScreenProps<'CompanySearch'>) {
  const dispatch = useAppDispatch();
  // Created once for this screen, so each way to the card passes on the same object.
  const [typed] = useState(createTyped);
  const search = useSuggestionSearch('company');
  const { name, number, picked, error } = search;
  // Holds the present input, so `onDone` can compare it with the values its own closure captured
  // and notice that the customer has typed on.
  const latest = useRef({ name, number });
  useEffect(() => {
    latest.current = { name, number };
  }, [name, number]);

  const { run: lookUp, isRunning } = useAction(
    () => getOrganizationInfo(LEGACY_ENTITY_REQUEST_TYPE.ORGANIZATION, number),
    {
      // Several companies make the customer choose, and a single one is picked. An empty answer
      // still goes on, with a company that holds nothing but the typed INN.
      onDone([company, ...others]) {
        const hasTypedOn = latest.current.name !== name || latest.current.number !== number;
        if (hasTypedOn || !navigation.isFocused()) return;
        if (others.length) return search.askToChoose();
        if (company) search.pick(company);
        navigation.navigate('KYCLegalEntityCard', { company: company ?? { data: { inn: number } }, typed });
      },
    },
  );

  // A picked company needs no request, and a number that fails `checkNumber` sends none.
  function goOn() {
    if (picked) navigation.navigate('KYCLegalEntityCard', { company: picked, typed });
    else if (search.checkNumber()) void lookUp();
  }

  // `remainPerson` is dispatched before either reset. A customer still in registration goes back
  // to `LegalStatus`, unless a company is awaited; then, as for everyone else, the way leads home.
  const { run: leave } = useAction(getUserProfile, {
    onDone(profile) {
      if (!navigation.isFocused()) return;
      dispatch(remainPerson(profile));
      const isNewcomer = profile.status === CARVESTA_USER_STATUSES.REGISTRATION;
      if (isNewcomer && !isCompanyAwaited(profile)) NavigationService.resetRoot('LegalStatus');
      else navigationResetToHome();
    },
  });
  // The header keeps one function, set by the effect below; the effect event lets it reach the
  // current `leave`.
  const onBackButtonPress = useEffectEvent(() => void leave());
  useEffect(() => {
    navigation.setParams({ onBackButtonPress: () => onBackButtonPress() }); // for the header
  }, [navigation]);

  return (
    <Page
      why="input_taxIdentificationNumber_text"
      bottom={<StepButton locale="continue" disabled={Boolean(error)} pending={isRunning} onPress={goOn} />}
    >
      <SuggestionSearchFields
        search={search}
        numberTitle="taxIdentificationNumber"
        numberLength={PERSONAL_DOC_LENGTH.INN}
      />
    </Page>
  );
}
