// The page draws the line around whatever has the focus.
export { Pressable, TouchableOpacity } from 'react-native';
