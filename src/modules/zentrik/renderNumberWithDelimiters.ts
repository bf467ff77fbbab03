export { modifyNumberWithDelimiters as renderNumberWithDelimiters } from '@/base/numbers';
