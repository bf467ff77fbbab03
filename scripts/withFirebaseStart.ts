import type { ConfigPlugin } from 'expo/config-plugins';
import { withAppDelegate } from 'expo/config-plugins';

// Firebase's own plugin no longer finds the place for its start call and skips it with a warning.
const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (delegate) => {
    const file = delegate.modResults;
    if (file.contents.includes('FirebaseApp.configure()')) return delegate;
    const start = /^( *)return super\.application\(application, didFinish/m;
    if (!start.test(file.contents))
      throw new Error('AppDelegate.swift has changed: find a new place for the start of Firebase.');
    file.contents = file.contents.replace(
      start,
      (line, indent: string) => `${indent}FirebaseApp.configure()\n${line}`,
    );
    return delegate;
  });

export default withFirebaseStart;
