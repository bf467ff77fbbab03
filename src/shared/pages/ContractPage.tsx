import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useRemoteView } from '@/shared/useRemoteView';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { WebPage } from '@platform/WebPage';

import { PageFrame } from './PageFrame';

type ContractPageProps = {
  /** Of the contract's page, as `useAnswer` gives it; absent until it is known. */
  address?: string;
  /** The rest of what `useAnswer` gives. */
  loading: LoadingProps;
  /** Stays above the page: what is agreed to. */
  top?: ReactNode;
  /** What agreeing means, unless the page says it itself. */
  statement?: ReactNode;
  /** Stands in place of the buttons when the car is taken. */
  bottom?: ReactNode;
  /** The answer is on its way. */
  isAgreeing?: boolean;
  /** Customers are asked whether they really want to leave. */
  asksBeforeDecline?: boolean;
  onShown?: () => void;
  onAgree: () => void;
  onDecline: () => void;
};

/** A contract as the service writes it. Nobody can agree to one that has not been shown. */
export function ContractPage({
  address = '',
  loading,
  top,
  statement,
  bottom,
  isAgreeing = false,
  asksBeforeDecline = false,
  onShown,
  onAgree,
  onDecline,
}: ContractPageProps) {
  const navigation = useNavigation();
  const view = useRemoteView(address);
  const [isAsking, setIsAsking] = useState(false);

  const { problem, onRetry } = address ? view.loading : loading;
  const isShown = view.isShown && !problem;
  const reportShown = useEffectEvent(() => onShown?.());
  useEffect(() => {
    if (isShown) reportShown();
  }, [isShown]);

  /** The second one of two quick presses may come when the next screen is on its way already. */
  const agree = () => navigation.isFocused() && onAgree();

  const decline = (
    <StepButton
      kind="out"
      locale="decline"
      disabled={isAgreeing} // what has been sent can't be taken back
      onPress={() => (asksBeforeDecline ? setIsAsking(true) : onDecline())}
    />
  );
  return (
    <>
      {problem ? (
        <Loading problem={problem} onRetry={onRetry} wayOut={bottom || decline} />
      ) : (
        <PageFrame
          isAbove
          isBelow
          top={top}
          bottom={
            <>
              {statement && <View style={styles.statement}>{statement}</View>}
              {bottom || (
                <>
                  <StepButton locale="i_agree" pending={!view.isShown || isAgreeing} onPress={agree} />
                  {decline}
                </>
              )}
            </>
          }
        >
          {address !== '' && (
            <WebPage key={view.attempt} address={address} onShow={view.onShow} onError={view.onError} />
          )}
          {!view.isShown && (
            <View style={styles.cover}>
              <Loading onRetry={onRetry} />
            </View>
          )}
        </PageFrame>
      )}
      <ModalWindowFrame
        visibleState={isAsking}
        modalClose={() => setIsAsking(false)}
        modalWindow={
          <DialogCard
            title="are_you_sure_to_cancel_the_the_ride"
            text="refuse_or_continue"
            buttons={
              <>
                <StepButton
                  kind="side"
                  locale="to_unsubscribe"
                  onPress={() => {
                    setIsAsking(false);
                    onDecline();
                  }}
                />
                <StepButton kind="out" locale="continue" onPress={() => setIsAsking(false)} />
              </>
            }
          />
        }
      />
    </>
  );
}

type AgreementTextProps = {
  /** The title of an example that can be read. */
  example?: string;
  onExamplePress?: () => void;
};

/** The usual statement: agreeing joins the contract. */
export function AgreementText({ example, onExamplePress }: AgreementTextProps) {
  const { getLocale } = useLocale();
  return (
    <TextVelmora font="VelmoraSansHeadLight" size={14} lineHeight={20} position="center">
      {getLocale('by_pressing_agree')}
      {example && (
        <>
          {`.\n${example} `}
          <TextVelmora
            locale="here"
            font="VelmoraSansHeadLight"
            size={14}
            decoration
            onPress={onExamplePress}
          />
        </>
      )}
    </TextVelmora>
  );
}

const styles = StyleSheet.create({
  statement: { marginHorizontal: scaleHorizontal(24) },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: APP_COLORS.WHITE },
});
