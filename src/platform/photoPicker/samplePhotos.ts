/** What the simulated phone's library holds: something of each kind that fans try to post. */
export const samplePhotos: readonly { name: string; subject: string }[] = [
  { name: 'portrait.jpg', subject: 'Portrait' },
  { name: 'landscape.jpg', subject: 'Landscape' },
  { name: 'panorama.jpg', subject: 'Panorama' },
  { name: 'sideways.jpg', subject: 'Sideways, with its place' },
  { name: 'moving.gif', subject: 'Animation' },
  { name: 'huge.jpg', subject: 'More than 16 MB' },
];
