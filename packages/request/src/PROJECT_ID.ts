/** The applications that share the backend. */
export const PROJECT_ID = {
  TIV: 'tiv',
  ZENTRIK: 'zentrik',
  SOLVANE: 'solvane',
  VELMORA_CARVESTA: 'carvesta',
  UNARO: 'unaro',
} as const;
