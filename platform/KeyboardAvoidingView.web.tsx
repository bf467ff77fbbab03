export { KeyboardAvoidingView } from 'react-native'; // nothing covers the page: its content stays where it is
