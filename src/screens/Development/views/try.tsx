import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { MapSection } from './MapSection';

const sections: Record<string, ComponentType> = { MapSection };

function Try() {
  const Section = sections[location.hash.slice(1)] ?? MapSection;
  return (
    <View style={{ flex: 1 }}>
      <Section />
    </View>
  );
}
registerRootComponent(Try);
