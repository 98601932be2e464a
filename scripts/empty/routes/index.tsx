import { Text, View } from 'react-native';

export default function EmptyScreen() {
  return (
    <View>
      <Text role="heading">Empty</Text>
    </View>
  );
}
