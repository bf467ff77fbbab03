/*
 * Loads the inspection document for the customer's car and shows its text, then its statements as
 * ticked boxes, then the children. Until the document is there, `LoadingPart` takes its place with
 * whatever else `useAnswer` returned. The children wait for the document or for a problem, so a
 * failed load doesn't hold them back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDocument } from '@/api/documents';
import { getAccessToken } from '@/api/getAccessToken';
import { CheckBox } from '@/shared/fields/CheckBox';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type InspectionProps = {
  isOrg: boolean;
  /** Comes below the list, and with it, so that it never moves under a finger. */
  children?: ReactNode;
};

/** What the customer confirms by taking the car. Its absence keeps nobody from driving. */
export function Inspection({ isOrg, children }: InspectionProps) {
  const { getLocale } = useLocale();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  // The document depends on the kind of customer and on the car, so both are in the dependency
  // list and a change of either asks again.
  const { answer: document, ...loading } = useAnswer(
    async () =>
      getDocument({
        enum: isOrg ? 'CAR_INSPECTION_ORG' : 'CAR_INSPECTION',
        token: await getAccessToken(),
        vehicle_id: vehicleID,
      }),
    [isOrg, vehicleID],
  );

  // For an organisation the text comes from two locale keys and is there before the document.
  // Otherwise it is the document's own key, and nothing is drawn until that arrives.
  const text = isOrg
    ? `${getLocale('rent_contract_org_text')} ${getLocale('rent_contract_org_text_2')}`
    : document?.text && getLocale(document.text);
  // A missing document, a missing 'checkboxes' entry and an entry without a list all come to an
  // empty array, which hides the whole block.
  const statements = document?.additional?.find(({ type }) => type === 'checkboxes')?.list ?? [];
  return (
    <>
      {text && <TextVelmora look="text">{text}</TextVelmora>}
      {!document && <LoadingPart {...loading} />}
      {statements.length > 0 && (
        <View style={styles.statements}>
          {statements.map((statement) => {
            // The label is both drawn and given to the box for screen readers. The box is active
            // and has no handler, so nothing is collected from it.
            const label = getLocale(statement.text ?? '');
            return (
              <View key={statement.type} style={styles.statement}>
                <CheckBox active accessibilityLabel={label} />
                <TextVelmora look="text" style={styles.text}>
                  {label}
                </TextVelmora>
              </View>
            );
          })}
        </View>
      )}
      {(document || loading.problem) && children}
    </>
  );
}

const styles = StyleSheet.create({
  statements: { gap: scaleHorizontal(16) },
  statement: { flexDirection: 'row', gap: scaleHorizontal(16) },
  text: { flex: 1, paddingTop: scaleHorizontal(3) },
});
