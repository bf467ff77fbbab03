/*
 * Holds the fixed choices for a new damage, as pairs of a value for the service and a text key.
 * The list of recorded damages looks its parts up here too.
 */
import type { DamageClass, DamagePart } from '@/api/damages';
import type { LocaleKey } from '@packages/localisation';

/**
 * The two can differ: 'hood' is sent, 'the_hood' is shown.
 */
export type DamageCategory = { part: DamagePart; title: LocaleKey };
/**
 * Here title does both jobs: it is the row's text key and the class that is sent.
 */
export type DamageType = { title: DamageClass; description: LocaleKey };

/** The places of a damage, in the order in which they are offered. */
export const DAMAGE_CATEGORIES: DamageCategory[] = [
  { part: 'ext_right', title: 'ext_right' },
  { part: 'ext_left', title: 'ext_left' },
  { part: 'hood', title: 'the_hood' },
  { part: 'trunk', title: 'the_trunk' },
  { part: 'ext_top', title: 'the_roof' },
  { part: 'ext_front', title: 'ext_front' },
  { part: 'ext_back', title: 'ext_back' },
  { part: 'internal', title: 'interior' },
];

export const DAMAGE_TYPES: DamageType[] = [
  { title: 'scratch', description: 'scratch_desc' },
  { title: 'chipping', description: 'chipping_desc' },
  { title: 'dent', description: 'dent_desc' },
  { title: 'destruction', description: 'destruction_desc' },
];
