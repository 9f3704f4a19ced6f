import { GalleryEllipseIcon, GalleryIcon } from './GalleryIcon';

export default { closed: <GalleryIcon />, open: <GalleryIcon focused />, ring: <GalleryEllipseIcon /> };
