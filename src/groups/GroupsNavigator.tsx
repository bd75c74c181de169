export { default } from '@/design-system/layout/PlaceholderScreen';
