# The backend that keeps the progress of ./play. It belongs to one data folder and is shared by all programs that run on it.
#
# Two locks in its folder order everything, and the system releases them however a process ends:
#   users.lock    shared by all programs; the backend ends when it can take it for itself
#   backend.lock  held for as long as a backend runs

backend_program=$ready/Backend/Wrenfold.Backend

# start_backend DATA EDITION: joins the folder's backend, or starts it in the background. Descriptor 9 is this program's share of users.lock.
start_backend() {
    backend_data=$1 backend_edition=$2 backend_folder=$1/backend backend_launched=''
    (umask 077 && mkdir -p "$backend_folder" && touch "$backend_folder"/{users.lock,backend.lock,log}) 2>/dev/null || return 1
    exec 9<"$backend_folder/users.lock"
    flock -s -w 5 9 || return 1
    launch_backend || true
}

# Starts a backend. Fails if one is running.
launch_backend() {
    {
        flock -n 7 || return 1
        backend_launched=yes
        rm -f "$backend_folder/deployment.json"
        # In a session of its own: after Ctrl+C the program still has changes to post.
        setsid "$BASH" -c "$(declare -f keep_backend_running); keep_backend_running \"\$@\"" wrenfold-backend \
            "$backend_program" "$backend_data" "$backend_edition" </dev/null >"$backend_folder/log" 2>&1 9<&- &
    } 7<"$backend_folder/backend.lock"
}

# keep_backend_running PROGRAM DATA EDITION: a backend that is killed or crashes starts again, for as long as a program uses it.
keep_backend_running() {
    # Without these settings it could not even start the first time, and the person has been told.
    until "$1" personal "$2" "$3" || ! [ -f "$2/backend/deployment.json" ] || flock -n "$2/backend/users.lock" true; do
        sleep 1
    done
}

# Waits until the backend serves, and reports damaged accounts, of which it keeps the files. Fails if it has ended instead.
await_backend() {
    local deadline=$((SECONDS + 30))
    until [ -f "$backend_folder/deployment.json" ]; do
        [ $SECONDS -lt $deadline ] || return 1
        if [ -z "$backend_launched" ]; then
            # The backend that was found running may have been just ending.
            launch_backend || true
        elif flock -n "$backend_folder/backend.lock" true; then
            return 1
        fi
        sleep 0.02
    done
    [ -z "$backend_launched" ] || grep -F "$backend_folder/accounts/" "$backend_folder/log" >&2 || true
}

# Gives up this program's share. If it was the last one, the backend has ended when this returns.
leave_backend() {
    exec 9<&-
    flock -w 1 "$backend_folder/backend.lock" true 2>/dev/null || true
}
