import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { LegalEntityRequisites } from '@/api/organizations';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { RowWithTitleAndData } from '@/shared/fields/RowWithTitleAndData';
import { Icon } from '@/shared/Icon';
import { ChoiceRow } from '@/shared/rows/ChoiceRow';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type OrgType = LegalEntityRequisites['orgType'];

type OrganizationFormChoiceProps = { orgType: OrgType; onChanged: (orgType: OrgType) => void };

/** A company or a sole trader. The choice opens under the row. */
export function OrganizationFormChoice({ orgType, onChanged }: OrganizationFormChoiceProps) {
  const { getLocale } = useLocale();
  const [isOpen, setIsOpen] = useState(false);

  function choose(chosen: OrgType) {
    if (chosen === orgType) return;
    setIsOpen(false);
    onChanged(chosen);
  }

  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <RowWithTitleAndData title={getLocale('OPF')} text={getLocale(names[orgType])} />
        <View style={styles.chevron}>
          <Icon of={isOpen ? ChevronUp : ChevronDown} size={20} color={APP_COLORS.GREY} />
        </View>
      </Touchable>
      {isOpen &&
        (['Org', 'Individual'] as const).map((choice) => (
          <ChoiceRow key={choice} isChosen={choice === orgType} onPress={() => choose(choice)}>
            {getLocale(names[choice])}
          </ChoiceRow>
        ))}
    </View>
  );
}

const names = { Org: 'organization', Individual: 'IP' } as const;

const styles = StyleSheet.create({
  chevron: { position: 'absolute', right: 0, bottom: scaleHorizontal(10) },
});
