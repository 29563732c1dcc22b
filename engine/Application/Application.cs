using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Net.NetworkInformation;

namespace GameEngine;

/// <summary>Information about the environment that the program runs in, and system services such as the clipboard.</summary>
public static class Application
{
    /// <summary>Listing the network interfaces is slow, so the result is kept for this time.</summary>
    private const double ReachabilityCheckIntervalSeconds = 2;

    private static double _reachabilityCheckedAt = double.NegativeInfinity;
    private static Reachability _reachability;

    /// <summary>Raised when the machine runs short of memory.</summary>
    public static event Action? LowMemory;

    /// <summary>Raised with the address of a page or printed document if the program that should show it ends with an error.</summary>
    /// <remarks>Only a program that the environment variable BROWSER names is watched, not the system's default program.</remarks>
    public static event Action<string>? UrlFailed;

    /// <summary>The folder that contains the program.</summary>
    public static string ProgramFolder => Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory);

    /// <summary>The full path of the folder for saved data, which always exists.</summary>
    public static string PersistentFolder => ApplicationModule.Current.PersistentFolder;

    /// <summary>The path of the folder for temporary files, which always exists.</summary>
    public static string TemporaryFolder => ApplicationModule.Current.TemporaryFolder;

    /// <summary>The folder of the loose files that ship with the program.</summary>
    public static string StreamingFolder => Path.GetFullPath(EngineHost.Current.Options.StreamingFolder);

    /// <summary>The name of the platform: "Windows", "Linux" or "MacOS".</summary>
    public static string Platform { get; } = FindPlatform();

    public static string EngineVersion { get; } = typeof(Application).Assembly.GetName().Version?.ToString(3) ?? "";

    /// <summary>The English name of the system's language, such as "Chinese", or "Unknown".</summary>
    public static string SystemLanguage { get; } = NameOf(
        CultureInfo.InstalledUICulture.Name == "" ? FindLanguage(Environment.GetEnvironmentVariable) : CultureInfo.InstalledUICulture);

    /// <summary>The standard name of the time zone as Windows calls it, such as "China Standard Time".</summary>
    public static string TimeZone => NameOf(Clock.Zone);

    /// <summary>The path of the program, followed by the command-line arguments that were not handled before the start of the host.</summary>
    public static IReadOnlyList<string> CommandLine =>
        [Environment.ProcessPath ?? "", .. EngineHost.Current.Options.Arguments];

    /// <summary>Whether the program runs inside an editor, which enables some tools for authors. The built program never does.</summary>
    public static bool IsEditor { get; set; }

    /// <summary>Whether a loading screen covers the picture; see <see cref="ReportLoading"/>.</summary>
    public static bool IsLoading => EngineHost.Current.IsLoading;

    /// <summary>Whether the window receives the keyboard. Always true in headless and screenshot runs.</summary>
    public static bool HasFocus => ApplicationModule.Current.IsFocused;

    /// <summary>Whether components go on as usual while the window is minimised or has lost the focus. Otherwise they are told to pause.</summary>
    public static bool RunInBackground { get; set; }

    /// <summary>Whether the screen stays on while nobody uses the device. Otherwise, the system's settings decide.</summary>
    public static bool KeepsScreenOn
    {
        get => ApplicationModule.Current.KeepsScreenOn;
        set => ApplicationModule.Current.KeepsScreenOn = value;
    }

    /// <summary>The text on the clipboard.</summary>
    public static string Clipboard
    {
        get => ApplicationModule.Current.Clipboard;
        set => ApplicationModule.Current.Clipboard = value;
    }

    /// <summary>The kind of network connection. It is found out anew only if the last result is older than two seconds.</summary>
    public static Reachability Reachability
    {
        get
        {
            if (Clock.Real - _reachabilityCheckedAt > ReachabilityCheckIntervalSeconds)
            {
                _reachabilityCheckedAt = Clock.Real;
                _reachability = FindReachability();
            }

            return _reachability;
        }
    }

    /// <summary>Opens a web page, a new email or a page of the iOS app store in the user's default program.</summary>
    /// <returns>False if it is no absolute http, https, ftp, mailto or itms-apps address, or if no program could be started for it.</returns>
    public static bool OpenUrl(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri)
            || uri.Scheme is not ("http" or "https" or "ftp" or "mailto" or "itms-apps"))
        {
            EngineLog.Warning($"The address \"{address}\" was not opened: only web, ftp, mail and app store addresses are.");
            return false;
        }

        return ApplicationModule.Current.Open(uri.AbsoluteUri);
    }

    /// <summary>Prints pictures, each on an A4 page of its own. Where that is impossible, the system's viewer opens the document instead.</summary>
    /// <param name="pictures">The paths of the pictures, which must stay until the job is done.</param>
    public static PrintJob Print(string documentName, IReadOnlyList<string> pictures) => new(documentName, pictures);

    /// <summary>Opens the Windows file manager with a file or folder selected.</summary>
    public static void ShowInExplorer(string path) => System.Diagnostics.Process.Start("explorer.exe", "/select," + path).Dispose();

    /// <summary>Vibrates the device; does nothing on a desktop.</summary>
    public static void Vibrate()
    {
    }

    public static void Quit() => EngineHost.Current.Quit();

    /// <summary>Makes the engine favour loading over smooth frames. A loading screen calls this in every frame in which it covers the picture.</summary>
    public static void ReportLoading() => EngineHost.Current.ReportLoading();

    /// <summary>Returns unused memory to the system. This stops the program for a moment, so call it only while the picture is covered.</summary>
    public static void CompactMemory()
    {
        // Stepped runs have no user, and would only become slower.
        if (EngineHost.Current.RunsInRealTime)
            MemoryCompactor.Compact();
    }

    /// <summary>Tells the user why the program can't go on, and ends it with exit code 1.</summary>
    public static void Fail(string reason)
    {
        // One failure often brings others in the same frame; the user hears of the first.
        if (EngineHost.Current.HasFailed)
            return;
        // Before the message, so that a signal ends the program while it is shown.
        EngineHost.Current.Fail();
        Console.Error.WriteLine(reason.Replace("\n\n", " "));
        WindowModule.Current.ShowError(reason);
    }

    internal static void RaiseLowMemory() => SafeEvents.Raise(LowMemory);

    internal static void RaiseUrlFailed(string address) => SafeEvents.Raise(UrlFailed, address);

    /// <summary>Resets the settings of the previous host before a new one starts.</summary>
    internal static void Reset()
    {
        LowMemory = null;
        UrlFailed = null;
        IsEditor = false;
        RunInBackground = false;
        _reachabilityCheckedAt = double.NegativeInfinity;
    }

    /// <summary>Returns the language that a Linux user has chosen. .NET finds none if LC_ALL is set but empty, which should count as unset.</summary>
    internal static CultureInfo FindLanguage(Func<string, string?> readVariable)
    {
        var locale = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(readVariable).FirstOrDefault(static value => !string.IsNullOrEmpty(value)) ?? "";
        var code = locale.Split('_', '.', '@')[0];
        return Array.Find(CultureInfo.GetCultures(CultureTypes.NeutralCultures), culture => culture.Name == code) ?? CultureInfo.InvariantCulture;
    }

    /// <summary>The English name of a culture's language, without its country or script.</summary>
    internal static string NameOf(CultureInfo culture)
    {
        while (!culture.IsNeutralCulture && culture.Parent.Name != "")
            culture = culture.Parent;
        return culture.Name == "" ? "Unknown" : culture.EnglishName.Split(" (")[0];
    }

    internal static string NameOf(TimeZoneInfo zone)
    {
        // All of China uses one time, although the time zone database has separate western zones.
        if (zone.Id is "Asia/Urumqi" or "Asia/Kashgar")
            return "China Standard Time";
        return TimeZoneInfo.TryConvertIanaIdToWindowsId(zone.Id, out var name) ? name : zone.StandardName;
    }

    private static string FindPlatform()
    {
        if (OperatingSystem.IsWindows())
            return "Windows";
        return OperatingSystem.IsMacOS() ? "MacOS" : "Linux";
    }

    private static Reachability FindReachability()
    {
        var networks = NetworkInterface.GetAllNetworkInterfaces()
            .Where(static network => network.OperationalStatus is OperationalStatus.Up or OperationalStatus.Unknown
                && network.NetworkInterfaceType is not (NetworkInterfaceType.Loopback or NetworkInterfaceType.Tunnel))
            .ToList();
        if (networks.Count == 0)
            return Reachability.None;
        return networks.All(static network => network.NetworkInterfaceType is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2)
            ? Reachability.MobileData
            : Reachability.LocalNetwork;
    }
}
