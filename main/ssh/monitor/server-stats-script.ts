/**
 * Prints a server's figures, for `sh` to read from its input. Errors of single commands are left out: what
 * a system doesn't tell is missing from the output.
 */
export const serverStatsScript = `
exec 2>/dev/null
export LC_ALL=C
system=$(uname -s)
echo "os=$system"

if [ "$system" = Linux ]; then
  cpu_times() { awk '/^cpu /{ for (i = 2; i <= NF; i++) total += $i; print total, $5 }' /proc/stat; }
  set -- $(cpu_times)
  sleep 0.5
  set -- "$1" "$2" $(cpu_times)
  total=$(($3 - $1))
  busy=$((total - ($4 - $2)))
  if [ "$total" -gt 0 ]; then echo "cpu=$((100 * busy / total))"; else echo "cpu=0"; fi
  awk '/^MemTotal:/{ total = $2 } /^MemAvailable:/{ available = $2 }
    END { print "mem_total=" total; print "mem_used=" total - available }' /proc/meminfo
  awk '{ print "load=" $1, $2, $3 }' /proc/loadavg
  awk '{ print "uptime=" int($1) }' /proc/uptime
fi

if [ "$system" = Darwin ]; then
  busy=$(top -l 2 -n 0 -s 1 | awk '/CPU usage/{ gsub("%", ""); busy = int($3) + int($5) } END { print busy }')
  echo "cpu=\${busy:-0}"
  memory=$(sysctl -n hw.memsize)
  echo "mem_total=$((\${memory:-0} / 1024))"
  used=$(vm_stat | awk '
    /page size of/{ for (i = 1; i < NF; i++) if ($i == "of") page = $(i + 1) }
    /^Anonymous pages/{ anonymous = $3 }
    /^Pages purgeable/{ purgeable = $3 }
    /^Pages active/{ active = $3 }
    /^Pages wired down/{ wired = $4 }
    /^Pages occupied by compressor/{ compressor = $5 }
    END {
      applications = anonymous > 0 ? anonymous - purgeable : active
      printf "%.0f", (applications + wired + compressor) * (page ? page : 4096) / 1024
    }')
  echo "mem_used=\${used:-0}"
  load=$(sysctl -n vm.loadavg | awk '{ print $2, $3, $4 }')
  echo "load=\${load:-0 0 0}"
  started=$(sysctl -n kern.boottime | sed -n 's/^{ sec = \\([0-9][0-9]*\\),.*/\\1/p')
  if [ -n "$started" ]; then echo "uptime=$(($(date +%s) - started))"; else echo "uptime=0"; fi
fi

df -kP | awk 'NR > 1 && /^\\// { print "df", $1, $2, $3, $4, $5 }' | head -n 6
ps aux | sed 1d | sort -rn -k 3,3 | head -n 5 |
  awk '{ parts = split($11, path, "/"); printf "proc %s %.1f %.1f %s\\n", $1, $3, $4, path[parts] }'
`;
