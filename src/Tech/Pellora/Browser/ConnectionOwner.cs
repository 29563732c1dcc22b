using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Net;

namespace Tech.Pellora.Browser;

/// <summary>Determines whether a request on a local port comes from the operating system user who runs this program.</summary>
internal static class ConnectionOwner
{
    // Columns in the system's connection tables.
    private const int LocalAddress = 1;
    private const int RemoteAddress = 2;
    private const int UserId = 7;

    /// <summary>The connection tables for IPv4 and IPv6. A browser may use either.</summary>
    private static readonly string[] Tables = ["/proc/net/tcp", "/proc/net/tcp6"];

    public static bool IsCurrentUser(HttpListenerRequest request)
    {
        var connections = Tables.Where(File.Exists).SelectMany(File.ReadLines)
            .Select(static line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .ToArray();
        var browserPort = request.RemoteEndPoint.Port;
        var ownPort = request.LocalEndPoint.Port;
        var browserUser = FindUser(connections, browserPort, ownPort);
        return browserUser != null && browserUser == FindUser(connections, ownPort, browserPort);
    }

    /// <summary>The user who owns the end of a connection at the first port; null if there is no such connection.</summary>
    private static string? FindUser(string[][] connections, int port, int otherPort) => connections
        .FirstOrDefault(columns => columns.Length > UserId && IsLoopback(columns[LocalAddress], port) && IsLoopback(columns[RemoteAddress], otherPort))
        ?[UserId];

    /// <summary>Whether a table entry is 127.0.0.1 with a port. An IPv6 entry has further digits before the IPv4 address.</summary>
    private static bool IsLoopback(string entry, int port) =>
        entry.EndsWith("0100007F:" + port.ToString("X4", CultureInfo.InvariantCulture), StringComparison.Ordinal);
}
