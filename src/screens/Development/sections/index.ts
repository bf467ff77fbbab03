export { Buttons } from './Buttons';
export { Fields } from './Fields';
export { Marks } from './Marks';
export { Headings } from './Headings';
export { Dialogs } from './Dialogs';
export { Sheets } from './Sheets';
export { Calendars } from './Calendars';
export { Pictures } from './Pictures';
