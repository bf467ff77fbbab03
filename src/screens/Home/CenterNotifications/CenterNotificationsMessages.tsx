/*
 * Loads the messages through useMessages and splits them into new and read ones, each under a
 * sticky header. Until there is an answer, Loading takes the hook's remaining fields, and an empty
 * answer gives way to a picture.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { CenterNotificationsMessagesHeader } from './CenterNotificationsMessagesHeader';
import { CenterNotificationsMessagesItem } from './CenterNotificationsMessagesItem';
import { Envelope } from './Envelope';
import { useMessages } from './useMessages';

export function CenterNotificationsMessages() {
  const { messages, ...loading } = useMessages();
  const { getLocale } = useLocale();
  const { bottom } = useSafeAreaInsets();

  // This must come before the length check, since messages is undefined until an answer has
  // arrived.
  if (!messages) return <Loading {...loading} />;
  if (!messages.length) return <EmptyList image={<Envelope />} locale="no_messages" />;

  // Both sections exist even when one has no data, and renderSectionHeader then leaves out its
  // title. Of three messages with one read, two go into the first section and one into the second,
  // in their former order.
  const sections = [
    { title: getLocale('new_messages'), read: false, data: messages.filter(({ read }) => !read) },
    { title: getLocale('read_messages'), read: true, data: messages.filter(({ read }) => read) },
  ];
  return (
    <SectionList
      sections={sections}
      keyExtractor={(_message, index) => `center-notification-message-${index}`}
      renderSectionHeader={({ section }) =>
        section.data.length ? (
          <CenterNotificationsMessagesHeader title={section.title} read={section.read} />
        ) : null
      }
      renderItem={({ item }) => <CenterNotificationsMessagesItem {...item} />}
      ItemSeparatorComponent={Gap}
      stickySectionHeadersEnabled
      bounces={false}
      overScrollMode="never"
      contentContainerStyle={{ paddingBottom: bottom + scaleVertical(32) }}
    />
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({ gap: { height: scaleVertical(24) } });
