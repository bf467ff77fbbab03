import { readFileSync, writeFileSync } from 'node:fs';

import type { ConfigPlugin } from 'expo/config-plugins';
import { IOSConfig, withDangerousMod } from 'expo/config-plugins';

const CALL = 'FirebaseApp.configure()';

// Firebase's own plugin no longer finds the place for its start call. Of two such changes the one named last is made
// first: Firebase's plugin finds the call there and is content.
const withFirebaseStart: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { path } = IOSConfig.Paths.getAppDelegate(project.modRequest.projectRoot);
      const code = readFileSync(path, 'utf8');
      const start = /^( *)return super\.application\(application, didFinish/m;
      if (!start.test(code))
        throw new Error('AppDelegate.swift has changed: find a new place for the start of Firebase.');
      if (!code.includes(CALL))
        writeFileSync(
          path,
          code.replace(start, (line, indent: string) => `${indent}${CALL}\n${line}`),
        );
      return project;
    },
  ]);

export default withFirebaseStart;
