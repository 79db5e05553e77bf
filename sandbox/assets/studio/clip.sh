#!/bin/sh
# Films the group's picture for the sandbox's sample video: four seconds that end where they begin, with
# a soft chord. Needs ffmpeg: sh sandbox/assets/studio/clip.sh vellora
set -eu
cd "$(dirname "$0")/.."
turn='2*PI*on/120'
camera="zoompan=z='1.3-0.25*cos($turn)':x='(iw-iw/zoom)*(0.5+0.35*sin($turn))':y='(ih-ih/zoom)*0.62':d=1:s=640x400:fps=30"
chord='sin(2*PI*220*t)+0.8*sin(2*PI*277.25*t)+0.7*sin(2*PI*330*t)+0.3*sin(2*PI*440*t)'
ffmpeg -v error -y -loop 1 -framerate 30 -i "pictures/group-$1.webp" -filter_complex \
  "[0:v]scale=2880:1800,$camera,format=yuv420p[v];aevalsrc='0.07*(0.7+0.3*cos(2*PI*t/4))*($chord)':s=48000:d=4[a]" \
  -map '[v]' -map '[a]' -t 4 -c:v libvpx-vp9 -b:v 0 -crf 38 -c:a libopus -b:a 32k -strict -2 \
  -movflags +faststart "videos/clip-$1.mp4"
