/*
 * Lays out the log viewer: buttons, the title of the period, a search field and the entries by
 * section. Entries and actions come from the caller, and so does the search text, whose changes go
 * back through onSearch. The panel keeps no state of its own; it filters the sections while
 * rendering and gives each entry that the list draws to a LogItem.
 */
import Copy from 'lucide-react-native/icons/copy';
import FileX from 'lucide-react-native/icons/file-x';
import Trash from 'lucide-react-native/icons/trash-2';
import X from 'lucide-react-native/icons/x';
import { SectionList, StyleSheet, Text, TextInput, View } from 'react-native';

import { IS_ANDROID, scaleFontSize, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { KitPressable } from '@packages/ui-kit/KitPressable';

import { describeEntry } from './describeEntry';
import { LOG_COLORS } from './LOG_COLORS';
import { LogItem } from './LogItem';
import type { ShownSection } from './readLogs';
import { RoundButton } from './RoundButton';
import { SectionTitle } from './SectionTitle';
import type { useLogs } from './useLogs';

/**
 * Each text serves twice: as the title while its period is shown, and on the switch button while
 * the other one is.
 */
const TITLES = { session: 'Логи текущей сессии', all: 'Логи за 36 часов' } as const;

type LogPanelProps = {
  logs: ReturnType<typeof useLogs>;
  /**
   * Required here, whereas logs.sections is undefined while something is under way, so the caller
   * has to settle that case first.
   */
  sections: ShownSection[];
  searchValue: string;
  onSearch: (text: string) => void;
  onClose: () => void;
};

export function LogPanel({ logs, sections, searchValue, onSearch, onClose }: LogPanelProps) {
  const { period } = logs;
  // Both sides are put in small letters, so "CARS" finds "/cars/7".
  const wanted = searchValue.toLowerCase();
  // Only titles are searched, not payloads or levels. A status entry has a shortened title, so the
  // host of a long address does not find it.
  const isFound = (entry: string) => describeEntry(entry).title.toLowerCase().includes(wanted);
  // An empty search passes the sections through without describing a single entry. Otherwise each
  // section is copied with fewer entries, and one without a hit remains with its title and an
  // empty list.
  const found = wanted
    ? sections.map((section) => ({ ...section, data: section.data.filter(isFound) }))
    : sections;

  // Removing saved copies is offered on Android only, because on iOS exportLogs shares the file
  // instead of saving it. The list's keys include the index, since two entries may have the same
  // text. The current session's section has no title and therefore gets no header.
  return (
    <View style={styles.panel}>
      <View style={[styles.row, styles.controls]}>
        <RoundButton icon={Trash} label="Удалить все логи" onPress={logs.deleteAll} />
        {IS_ANDROID && (
          <RoundButton icon={FileX} label="Удалить сохранённые копии" onPress={logs.deleteSaved} />
        )}
        <RoundButton icon={Copy} label="Скопировать всё" onPress={logs.copy} />
        <RoundButton icon={X} label="Закрыть" onPress={onClose} />
      </View>
      <Text style={styles.title}>{TITLES[period]}</Text>
      <View style={styles.row}>
        <TextButton text={TITLES[period === 'session' ? 'all' : 'session']} onPress={logs.switchPeriod} />
        <TextButton text="Загрузить" onPress={logs.save} />
      </View>
      <TextInput
        style={styles.search}
        value={searchValue}
        onChangeText={onSearch}
        placeholder="Search panel..."
        placeholderTextColor={LOG_COLORS.MAIN_DARK}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <SectionList
        style={styles.list}
        sections={found}
        keyExtractor={(entry, index) => entry + index}
        renderItem={({ item, index }) => <LogItem item={item} index={index} />}
        renderSectionHeader={({ section }) => (section.title ? <SectionTitle title={section.title} /> : null)}
      />
    </View>
  );
}

/**
 * Two of these stand in a row, and flex: 1 in the style gives them equal widths.
 */
const TextButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <KitPressable onPress={onPress} style={({ pressed }) => [styles.button, pressed && styles.pressed]}>
    <Text style={styles.buttonText}>{text}</Text>
  </KitPressable>
);

/**
 * The list takes the height that is left over, while flexShrink: 0 keeps the search field from
 * being squeezed.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    margin: scaleHorizontal(8),
    padding: scaleHorizontal(12),
    gap: scaleVertical(12),
    borderRadius: 10,
    backgroundColor: LOG_COLORS.WHITE,
  },
  row: { flexDirection: 'row', gap: scaleHorizontal(8) },
  controls: { justifyContent: 'flex-end' },
  title: { fontSize: scaleFontSize(20), fontWeight: 'bold', color: LOG_COLORS.MAIN_DARK },
  button: {
    flex: 1,
    height: scaleVertical(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: LOG_COLORS.MAIN_DARK,
  },
  buttonText: { fontSize: scaleFontSize(14), color: LOG_COLORS.MAIN_DARK },
  pressed: { opacity: 0.5 },
  list: { flex: 1 },
  search: {
    flexShrink: 0,
    height: scaleVertical(40),
    paddingHorizontal: scaleHorizontal(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: LOG_COLORS.MAIN_DARK,
    fontSize: scaleFontSize(14),
    color: LOG_COLORS.MAIN_DARK,
  },
});
