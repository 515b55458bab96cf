# Shared by ./run, ./test and ./dev. Sourced with $root set to the repository.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

game_packages=(fonts-lato fonts-noto-cjk libfontconfig1 libx11-6 libgl1 libglx-mesa0 libgl1-mesa-dri libxcursor1 libxi6 libxinerama1 libxrandr2)
tool_packages=("${game_packages[@]}" xvfb xauth xdotool)

command -v dotnet >/dev/null || { echo "Driftward needs the .NET 10 SDK (the dotnet command)." >&2; exit 1; }

# Runs a function once no other start in this folder is in one. Only this shell holds the lock: the compiler's servers outlive a build.
in_turn() {
  command -v flock >/dev/null || { "$@"; return; }
  {
    flock --wait 3 9 2>/dev/null
    (($? == 1)) && echo "Waiting for another start in this folder, which is still building." >&2 && flock 9
    "$@" 9>&-
  } 9<"$root"
}

# Installs those of the given Debian packages that are missing. Where that cannot be done it says so and goes on.
install_missing() {
  command -v dpkg-query >/dev/null || return 0
  local package states missing=() as_root=()
  states=$(dpkg-query -W -f ' ${Package}=${db:Status-Status} ' "$@" 2>/dev/null)
  for package; do
    [[ $states == *" $package=installed "* ]] || missing+=("$package")
  done
  ((${#missing[@]})) || return 0

  if ((EUID != 0)); then
    as_root=(sudo)
    [[ -t 0 ]] || as_root+=(-n)
  fi
  echo "Installing ${missing[*]} ..." >&2
  {
    "${as_root[@]}" apt-get update -qq
    "${as_root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}"
  } >/dev/null 2>&1 || echo "Could not install them. To do it yourself: sudo apt-get install ${missing[*]}" >&2
}

# Runs a dotnet command, and speaks only when that fails: with the errors alone, if it names any. MSB3073 adds to those of a tool
# merely that it failed.
quietly() {
  local output
  output=$(dotnet "$@" --verbosity quiet 2>&1) && return
  { grep ': error ' <<<"$output" | grep -v ' MSB3073: ' | sort -u | grep . || sort -u <<<"$output"; } >&2
  exit 1
}

# Builds a project in a configuration.
build() { quietly build "$root/$1" --configuration "$2"; }

# Builds a project into artifacts/ready/NAME with its machine code made ahead, which spares start-up and every new screen the compiler.
# Where that compiler cannot be had, a plain build serves. Even a build with nothing to do takes seconds, so none is started while the
# sources are those that the folder was built from.
build_ready() {
  local folder=$root/artifacts/ready/${1##*/} state
  local sources=("$root"/{src,tools,assets/data,assets/text,Directory.*.props}) last_try=$folder.tried
  state=$(find "${sources[@]}" -type f -printf '%C@ %p\n') && cmp -s "$folder/built-from" - <<<"$state" && return

  # The build goes by the files' dates, and would pass over one that has been moved or unpacked here with an old date.
  if [[ ! -f $last_try || -n $(find "${sources[@]}" -cnewer "$last_try" ! -newer "$last_try") ]]; then
    echo "Building Driftward. This takes a minute or two." >&2
    rm -rf "$root"/artifacts/obj/*/release*
  fi
  rm -rf "$folder"
  mkdir -p "$folder" || exit
  (
    trap 'touch "$last_try"' EXIT
    # On Ctrl+C the first try merely fails, and the next must not begin.
    trap 'trap - EXIT; exit 130' INT
    publish=(publish "$root/$1" --configuration Release --output "$folder" -p:StaysInRepository=true)
    dotnet "${publish[@]}" -p:PublishReadyToRun=true >/dev/null 2>&1 || quietly "${publish[@]}"
  ) || exit
  echo "$state" >"$folder/built-from"
}

# Runs a command on a display of its own where that can be had.
on_virtual_display() {
  if command -v xvfb-run >/dev/null; then
    xvfb-run --auto-servernum --server-args='-screen 0 1280x2048x24 -noreset' "$@"
  else
    "$@"
  fi
}
