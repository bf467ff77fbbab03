import { StyleSheet } from 'react-native';

import { ListPage } from '@/shared/pages/ListPage';
import type { ListPageProps } from '@/shared/pages/ListPage';

/** Cards from edge to edge, parted by lines. */
export const PaymentList = <Item,>(props: ListPageProps<Item>) => (
  <ListPage {...props} contentContainerStyle={styles.list} />
);

const styles = StyleSheet.create({ list: { gap: 0, paddingTop: 0, paddingHorizontal: 0 } });
