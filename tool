#!/usr/bin/env bash
# Runs the developer tools: ./tool NAME ...
# Wherever it is called from, file names are relative to the project's folder.
set -euo pipefail
. "$(dirname "${BASH_SOURCE[0]}")/tools/Shell/machine.sh"
prepare_machine
cd "$top"
name=${1:-}
# The generators run by themselves, since the program may not compile before they have.
if [ "$name" = code ]; then
    build tools/Code/Code.csproj
    exec "$bin/Code/release/Wrenfold.Code" "${@:2}"
fi
if [ "$name" = format ]; then
    exec tools/Shell/format.sh "${@:2}"
fi
if [ "$name" = backend ]; then
    build tools/Backend/Backend.csproj
    exec "$bin/Backend/release/Wrenfold.Backend" "${@:2}"
fi
# Only recording itself needs the packages of the speech model, which weigh 180 MB.
if [ "$name" = record ] && [[ ${2:-} != --@(list|check|import|help) ]]; then
    build tools/Recorder/Recorder.csproj
    exec "$bin/Recorder/release/Wrenfold.Recorder" "${@:2}"
fi
if [ "$name" = bench ] || [ "$name" = tour ]; then
    publish tools/Tools.csproj Tools
    "$ready/Tools/Wrenfold.Tools" content --quiet
    if [ "$name ${2:-start}" = "bench start" ]; then
        # The start is measured with the program itself, which must not be an older one.
        publish src/Wrenfold.csproj Wrenfold
        link_packs content "$ready/Wrenfold"
    fi
    # Some figures are those of the program in its window, or with a device that asks for sound.
    need_screen
    need_sound_device
    "$ready/Tools/Wrenfold.Tools" "$@"
    exit
fi
build tools/Tools.csproj
if [ "$name" = film ]; then
    need_screen
    "$bin/Tools/release/Wrenfold.Tools" "$@"
    exit
fi
if [ "$name" = content ]; then
    build_content "${@:2}"
    exit
fi
exec "$bin/Tools/release/Wrenfold.Tools" "$@"
