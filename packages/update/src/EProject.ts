/** The maker's applications that share this gate; each has its row in `SERVICES`. */
export const EProject = {
  UNARO: 'UNARO',
  ZENTRIK: 'ZENTRIK',
  VELMORA_CARVESTA: 'VELMORA_CARVESTA',
  SOLVANE: 'SOLVANE',
  TIV: 'TIV',
} as const;
export type Project = keyof typeof EProject;
