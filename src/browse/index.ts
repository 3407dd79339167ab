export { BrowseSDK, type BrowseSDKConfig, BrowseSDKInstance } from './browse-sdk';
