import { Buttons } from './Buttons';
import { Dialogs } from './Dialogs';
import { Pictures } from './Pictures';
import { Sheets } from './Sheets';

export const sections = [Buttons, Dialogs, Sheets, Pictures];
