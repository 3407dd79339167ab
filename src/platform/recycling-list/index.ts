export {
  LegendList as RecyclingList,
  type LegendListRenderItemProps as RecyclingItem,
} from '@legendapp/list/react-native';
