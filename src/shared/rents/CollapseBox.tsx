/*
 * Renders a header row that folds a list of documents in and out. The open state lives in the box
 * itself, so each box on a page opens on its own and starts closed when mounted. Opening and
 * saving are left to the caller, who gets the document's type and address back through the
 * callbacks. Whether `onSavePress` is given decides both the icon at the end of each row and what
 * that icon does.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Eye from 'lucide-react-native/icons/eye';
import Files from 'lucide-react-native/icons/files';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import type { RentDocument } from '@/api/rentHistory';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { DownloadFileIcon } from './DownloadFileIcon';

/**
 * Gets the raw type and address as they came with the document; a caller that wants a readable
 * title must translate `typeDoc` itself, as `RentHistory` does.
 */
type DocumentAction = (typeDoc: string, url: string) => void;

/**
 * Missing `docs` count as an empty list: the header still shows and can be opened, with no rows
 * under it.
 */
type CollapseBoxProps = {
  docs?: RentDocument[];
  /** Opens a document. */
  onPress: DocumentAction;
  /** Saves or shares one. With it, each document has a button for that. */
  onSavePress?: DocumentAction;
  /** For the header and for each document. */
  innerStyle?: StyleProp<ViewStyle>;
};

/** The documents of a rent, folded away until the customer wants them. */
export const CollapseBox = memo(function CollapseBox({
  docs = [],
  onPress,
  onSavePress,
  innerStyle,
}: CollapseBoxProps) {
  const { getLocale } = useLocale();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Touchable aria-expanded={isOpen} style={[styles.row, innerStyle]} onPress={() => setIsOpen(!isOpen)}>
        <Icon of={Files} size={20} />
        <TextVelmora look="secondLine" font="VelmoraSansTextMedium" locale="documents" style={styles.text} />
        <Icon of={isOpen ? ChevronUp : ChevronDown} size={20} color={APP_COLORS.GREY} />
      </Touchable>
      {isOpen &&
        docs.map(({ typeDoc, url }, index) => {
          // One translated name serves as the link's text and as the label of the icon button,
          // which has no text of its own for a screen reader.
          const name = getLocale(typeDoc);
          // The index keeps the keys distinct even if two documents share an address. Without
          // `onSavePress` the end button shows an eye and calls `onPress`, just as the name does.
          return (
            <View key={`document-item-${index}-${url}`} style={[styles.row, innerStyle]}>
              <Touchable
                accessibilityRole="link"
                style={[styles.text, styles.name]}
                onPress={() => onPress(typeDoc, url)}
              >
                <TextVelmora look="secondLine" color={APP_COLORS.VELMORA_BLUE} decoration>
                  {name}
                </TextVelmora>
              </Touchable>
              <Touchable
                accessibilityLabel={name}
                hitSlop={12}
                onPress={() => (onSavePress ?? onPress)(typeDoc, url)}
              >
                {onSavePress ? (
                  <DownloadFileIcon
                    width={scaleHorizontal(16)}
                    height={scaleHorizontal(20)}
                    color={APP_COLORS.MAIN_DARK}
                  />
                ) : (
                  <Icon of={Eye} size={20} color={APP_COLORS.VELMORA_BLUE} />
                )}
              </Touchable>
            </View>
          );
        })}
    </View>
  );
});

/**
 * The 28 before a name equals the header icon's 20 plus the row's gap of 8, which sets the names
 * under the header's text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(8),
    minHeight: scaleHorizontal(44),
  },
  text: { flex: 1 },
  name: { justifyContent: 'center', minHeight: scaleHorizontal(44), marginLeft: scaleHorizontal(28) },
});
