# Shared by play, test and tool: what the machine must have, the build, and a screen to draw on.

top=$(cd "$(dirname "${BASH_SOURCE[0]}")/../.." && pwd)
bin="$top/build/bin"
ready="$top/build/ready"
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 MSBUILDDISABLENODEREUSE=1
# A configured proxy cannot reach the local backend.
export no_proxy="localhost,127.0.0.1${no_proxy:+,$no_proxy}${NO_PROXY:+,$NO_PROXY}"

# Installs the system packages that are missing, or names them and stops.
prepare_machine() {
    local missing=() libraries
    command -v dotnet >/dev/null || { echo "Wrenfold needs the .NET 10 SDK." >&2; exit 1; }
    command -v Xvfb >/dev/null || missing+=(xvfb)
    command -v espeak-ng >/dev/null || missing+=(espeak-ng)
    [ -d /usr/share/pocketsphinx/model/en-us ] || missing+=(pocketsphinx-en-us)
    command -v ffmpeg >/dev/null || missing+=(ffmpeg)
    libraries=$(PATH="$PATH:/sbin:/usr/sbin" ldconfig -p)
    [[ $libraries == *libGL.so.1* ]] || missing+=(libgl1)
    [[ $libraries == *libEGL.so.1* ]] || missing+=(libegl1)
    [[ $libraries == *libvorbisenc.so.2* ]] || missing+=(libvorbisenc2)
    [[ $libraries == *libpocketsphinx.so.3* ]] || missing+=(libpocketsphinx3)
    compgen -G '/usr/lib/*/dri/swrast_dri.so' >/dev/null || compgen -G '/usr/lib*/dri/*_dri.so' >/dev/null || missing+=(libgl1-mesa-dri)
    [ ${#missing[@]} = 0 ] && return

    if command -v apt-get >/dev/null && { [ "$(id -u)" = 0 ] || sudo -n true 2>/dev/null; }; then
        local root=()
        [ "$(id -u)" = 0 ] || root=(sudo)
        announce_first_build
        echo "Installing: ${missing[*]}" >&2
        "${root[@]}" apt-get update -q >/dev/null &
        report_while $! echo "Installing: reading the lists of packages"
        # Another checkout may be installing at this moment: wait for its lock.
        "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -qy --no-install-recommends \
            -o DPkg::Lock::Timeout=300 "${missing[@]}" >/dev/null &
        local installer=$!
        report_while $installer echo "Installing: ${#missing[@]} packages"
        wait $installer && return
    fi
    # Only films, the recorder and people's own recordings in FLAC format need it.
    [ "${missing[*]}" != ffmpeg ] || { echo "Films won't play: please install the package ffmpeg." >&2; return 0; }
    echo "Please install these packages first: ${missing[*]}" >&2
    exit 1
}

announce_first_build() {
    [ ! -d "$bin" ] && [ -z "${announced:-}" ] || return 0
    echo "This is the first build, which can take a few minutes." >&2
    announced=yes
}

# build PROJECT: compiles it if any source is newer than its last good build.
build() {
    compile build "$1"
}

# publish PROJECT FOLDER: the same, down to machine code, into a folder below $ready. So the program starts in half the time.
publish() {
    compile publish "$1" -o "$ready/$2"
}

# One compilation at a time in a checkout: both editions may be started at once.
compile() {
    mkdir -p "$top/build"
    {
        flock 6
        # The compiler leaves a server behind, which must not inherit the lock.
        compile_if_changed "$@" 6>&-
    } 6>"$top/build/compile.lock"
}

compile_if_changed() {
    local stamp="$top/build/$1-${2//\//-}" projects=() options=()
    mapfile -t projects < <(projects_of "$top/$2" | sort -u)
    discard_future_builds
    if [ -f "$stamp" ]; then
        has_changed "$2" "$stamp" || return 0
        # Restoring packages takes a second even when there is nothing to do.
        [ -n "$(find "${projects[@]}" "$top"/Directory.*.props -newer "$stamp")" ] || [ ! -d "$top/build/obj" ] || options+=(--no-restore)
    fi
    announce_first_build
    touch "$stamp.new"
    # The style analyzers would slow every start; ./tool format --check runs them.
    # A background command would ignore Ctrl+C without env's help.
    env --default-signal=INT dotnet "$1" "$top/$2" "${@:3}" "${options[@]}" \
        -c Release -p:EnforceCodeStyleInBuild=false -v minimal -tl:off -clp:NoSummary >"$stamp.log" 2>&1 &
    local compiler=$!
    # Progress is for a person at a terminal; a log gets it only for the first build.
    if [ -t 2 ] || [ ! -f "$stamp" ]; then
        report_while $compiler describe_compilation "$2" "$stamp.log" "${#projects[@]}"
    fi
    if ! wait $compiler; then
        grep -E 'error|warning' "$stamp.log" | sort -u | head -n 40 >&2 || cat "$stamp.log" >&2
        rm -f "$stamp.new"
        exit 1
    fi
    mv "$stamp.new" "$stamp"
}

# A build made while the clock was fast would look newer than every change, also to the compiler.
discard_future_builds() {
    [ -z "$(find "$top"/build -maxdepth 1 -name '*.csproj' -newermt now)" ] || rm -rf "$top"/build/{bin,obj,ready,build-*,publish-*}
}

# projects_of PROJECT: that project and all that it refers to, one on each line.
projects_of() {
    local reference
    realpath "$1"
    for reference in $(sed -n 's/.*<ProjectReference Include="\([^"]*\)".*/\1/p' "$1"); do
        projects_of "$(dirname "$1")/$reference"
    done
}

# has_changed PROJECT STAMP: whether a source that the project may depend on is newer than the stamp.
has_changed() {
    local folders
    case $1 in
        tools/Backend/*) folders=(tools/Backend content/words.tsv content/texts content/tables/{curriculum,texts}.json) ;;
        src/*) folders=(engine src) ;;
        tools/*) folders=(engine src tools) ;;
        *) folders=(engine src tools tests) ;;
    esac
    [ -n "$(cd "$top" && find "${folders[@]}" Directory.*.props -newer "$2" -not -name '*.sh' -not -name '*.md' -print -quit)" ]
}

describe_compilation() {
    local finished
    finished=$(grep -c -- ' -> .*\.dll' "$2" || true)
    if [ "$finished" -lt "$3" ]; then
        echo "Compiling $1: $finished of $3 projects done"
    else
        echo "Compiling $1: all projects done, now translating them to machine code"
    fi
}

# report_while PID COMMAND...: prints the command's line every 4 seconds until that process has ended.
report_while() {
    local started=$SECONDS due=$((SECONDS + 4))
    while kill -0 "$1" 2>/dev/null; do
        sleep 0.1
        [ $SECONDS -ge $due ] || continue
        echo "$("${@:2}") ($((SECONDS - started)) s)" >&2
        due=$((SECONDS + 4))
    done
}

# build_content [OPTION...]: builds the content that changed, with the tools as they were last compiled.
build_content() {
    # A batch job: profiling the code and collecting in the background cost more than they gain, and memory that is given back is soon needed again.
    # Pictures and sounds are large and soon forgotten, so every core gets 128 MB for new objects, including arrays of up to 64 MB.
    # A background command would ignore Ctrl+C without env's help.
    (cd "$top" && exec env --default-signal=INT DOTNET_TieredPGO=0 DOTNET_TC_CallCountingDelayMs=0 DOTNET_EnableWriteXorExecute=0 \
        DOTNET_gcServer=1 DOTNET_gcConcurrent=0 DOTNET_GCRetainVM=1 DOTNET_GCgen0size=0x8000000 DOTNET_GCLOHThreshold=0x4000000 \
        MALLOC_TRIM_THRESHOLD_=268435456 MALLOC_MMAP_THRESHOLD_=33554432 "$bin/Tools/release/Wrenfold.Tools" content "$@")
}

# link_packs PACKS FOLDER: lets the program in that folder find the built content, which lies in build/PACKS.
link_packs() {
    ln -sf "$top/build/$1"/*.pack "$2/"
    ln -sfn "$top/build/$1/streaming" "$2/streaming"
}

# Without a sound card, plays to a device that nobody hears, but that asks for samples like any other.
need_sound_device() {
    grep -qs '^ *[0-9]' /proc/asound/cards || export SDL_AUDIO_DRIVER=${SDL_AUDIO_DRIVER:-dummy}
}

# Starts a virtual screen if there is none. Its number is free on this machine, so checkouts can run side by side.
need_screen() {
    [ -n "${DISPLAY:-}${WAYLAND_DISPLAY:-}" ] && return
    local number pipe
    pipe=$(mktemp -u)
    mkfifo "$pipe"
    # The screen ends with this script even if that is killed.
    setpriv --pdeathsig TERM Xvfb -displayfd 3 -screen 0 2048x1536x24 -nolisten tcp -noreset 3>"$pipe" >/dev/null 2>&1 &
    screen=$!
    # However the screen ends, the script's own exit code counts.
    trap 'kill $screen 2>/dev/null || true; wait $screen 2>/dev/null || true' EXIT
    read -r number <"$pipe" || { echo "The virtual screen did not start." >&2; exit 1; }
    rm -f "$pipe"
    export DISPLAY=":$number"
}
