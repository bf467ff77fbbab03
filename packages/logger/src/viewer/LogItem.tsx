/*
 * Draws one log entry as a row with a numbered badge, a response status if there is one, and
 * either the short title or the whole text. describeEntry works out colour, title, status and
 * error flag from the text at each render, and a single state decides between the two forms. The
 * badge switches that state; the open text can be copied.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { KitPressable } from '@packages/ui-kit/KitPressable';
import { copyText } from '@platform/copyText';
import { toast } from '@platform/toast';

import { describeEntry } from './describeEntry';
import { LOG_COLORS } from './LOG_COLORS';

/**
 * The index counts within the section as shown, so a search renumbers the entries.
 */
type LogItemProps = { index: number; item: string };

/** One entry: its number opens and closes it, its text goes to the clipboard when pressed. */
export const LogItem = memo(function LogItem({ index, item }: LogItemProps) {
  const { color, title, responseStatus, isErrorLog } = describeEntry(item);
  // The error flag sets the first value only; later changes come from the badge.
  const [isLogVisible, setIsLogVisible] = useState(isErrorLog);

  async function copy() {
    await copyText(`${index} => ${item}`);
    toast.showLong(`Элемент ${index} бережно скопирован`);
  }

  // The badge cannot close an error, because isErrorLog || !isLogVisible is true for it every
  // time.
  return (
    <View style={[styles.row, isLogVisible && { borderColor: color }]}>
      <KitPressable
        accessibilityLabel={`${index}`}
        hitSlop={8}
        onPress={() => setIsLogVisible(isErrorLog || !isLogVisible)}
        style={[styles.badge, { borderColor: color }]}
      >
        <Text style={styles.number}>{index}</Text>
      </KitPressable>
      {responseStatus && <Text style={[styles.status, { color }]}>{responseStatus}</Text>}
      {isLogVisible ? (
        <KitPressable onPress={copy} style={({ pressed }) => [styles.content, pressed && styles.pressed]}>
          <Text selectable style={styles.entry}>
            {item}
          </Text>
        </KitPressable>
      ) : (
        <Text style={[styles.content, styles.title]}>{title}</Text>
      )}
    </View>
  );
});

/**
 * A closed row has a transparent border instead of none, so opening it changes the colour without
 * shifting the content. The badge has a minWidth, not a width, and can grow with long numbers.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: scaleHorizontal(8),
    marginBottom: scaleVertical(4),
    padding: scaleHorizontal(8),
    borderWidth: 1,
    borderRadius: 6,
    borderColor: 'transparent',
  },
  badge: {
    minWidth: scaleHorizontal(28),
    height: scaleHorizontal(28),
    borderRadius: scaleHorizontal(14),
    borderWidth: 2,
    paddingHorizontal: scaleHorizontal(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontSize: scaleFontSize(10), color: LOG_COLORS.GREY },
  status: {
    marginVertical: scaleVertical(4),
    fontSize: scaleFontSize(14),
    lineHeight: scaleVertical(20),
    fontWeight: 'bold',
  },
  content: { flex: 1, minWidth: 0 },
  title: {
    marginVertical: scaleVertical(4),
    fontSize: scaleFontSize(14),
    lineHeight: scaleVertical(20),
    color: LOG_COLORS.MAIN_DARK,
  },
  entry: { fontSize: scaleFontSize(12), lineHeight: scaleVertical(16), color: LOG_COLORS.MAIN_DARK },
  pressed: { opacity: 0.5 },
});
