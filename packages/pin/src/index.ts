export * from './pinDigest';
