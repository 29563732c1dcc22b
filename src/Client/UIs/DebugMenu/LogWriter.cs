/*
 * Keeps a log file for one editor session. SwitchedOn creates the file with a header, opens it for
 * appending and only then subscribes to the two message sources, whose handlers both end in
 * WriteToFile. The first error also starts a timer that leads to ShutDown, which disables the
 * component. SwitchedOff unsubscribes and closes the file. The lock guards the writer, and a null
 * writer means that entries are dropped.
 */
using System;
using System.Globalization;
using System.IO;
using Client.Account;
using Client.Localisation;
using GameEngine;
using Tech.General;
using Velmont.Wrenfold.Shared.Build;
using Lock = System.Threading.Lock;
using Timer = Tech.Flow.Timer;

namespace Client.UIs.DebugMenu;

/// <summary>Writes log messages, engine errors and simulated input to a file, and stops ten seconds after the first error. Not used at present.</summary>
/// <remarks>It works only inside an editor on Windows. Entries may arrive from any thread.</remarks>
public sealed class LogWriter : ScriptComponent
{
    private const string FileExtension = "txt";
    private const int ShutDownDelayMs = 10_000;

    private static readonly string HeaderRule = new('-', 28);
    private static readonly string ErrorRule = new('-', 30);
    private static readonly string ClosingRule = new('-', 13);

    /// <summary>
    /// Held for each use of _writer, so that an entry from another thread can't meet a writer that
    /// is just being closed.
    /// </summary>
    private readonly Lock _writerLock = new();
    private StreamWriter? _writer;
    /// <summary>
    /// Null until the first error; BeginCountdown uses it as the mark that the countdown has
    /// started.
    /// </summary>
    private Timer? _myTimer;

    public static string logsDirectory =>
        Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData) + @"\Velmont\Logs";

    /// <summary>The name of the log file, or null until it has been created.</summary>
    public string? MyFileName { get; private set; }

    public bool IsWindows { get; } = Application.Platform.Contains("Windows");

    public string myFilePath => $"{logsDirectory}/{MyFileName}";

    /// <summary>
    /// False before a name is set, because the path then ends in a slash and names no file.
    /// </summary>
    public bool FileExists => File.Exists(myFilePath);

    public BuildProduct product => (BuildProduct)DevicePrefs.GetInt("DefaultProduct");

    public string productSuffix => product switch
    {
        BuildProduct.WrenfoldTeacherPlatform => "TP",
        BuildProduct.WrenfoldWorld => "GW",
        _ => "",
    };

    private bool IsSupported => Application.IsEditor && IsWindows;

    /// <summary>Writes one entry if the file is open.</summary>
    public void WriteToFile(string text)
    {
        lock (_writerLock)
            _writer?.WriteLine(string.Create(CultureInfo.InvariantCulture, $"[{Clock.Now:hh:mm:ss}]: {text}"));
    }

    public void LogConsoleOutput(string text) => WriteToFile(text);

    public void LogConsoleError(string condition, string stackTrace, LogKind type)
    {
        // Warnings and plain information are left out; the other kinds count as errors and start
        // the countdown.
        if (type is LogKind.Warning or LogKind.Info)
            return;
        // Comes before the write, so that the banner for the first error stands above its entry.
        BeginCountdown();
        WriteToFile(type + stackTrace + condition);
    }

    /// <summary>Creates the file with its header, unless this writer already has one.</summary>
    public void CreateMyLogFile()
    {
        // A writer that is switched on again finds its earlier file here and goes on with it.
        // Otherwise the folder must exist before a file can be created in it.
        if (FileExists || !MyFolderExists())
            return;
        // The invariant culture keeps the calendar and digits the same on all machines. For a
        // product without a suffix, the name ends in "_.txt".
        MyFileName = string.Create(CultureInfo.InvariantCulture, $"{Clock.Now:yyyy-MM-dd_HH-mm-ss}_{productSuffix}.{FileExtension}");
        try
        {
            // This call closes the file again, which lets SwitchedOn open it for appending. The
            // login details end in a line break, so the second rule gets its own line.
            File.WriteAllText(myFilePath, $"Begin logging\n{HeaderRule}\n{GetLoginDetailsString()}{HeaderRule}\n\n");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error("Unable to create log file " + myFilePath);
            // SwitchedOn goes on after this method returns, so it checks FileExists itself before
            // it opens the writer.
            Enabled = false;
        }
    }

    /// <summary>Creates the log folder if it is missing.</summary>
    /// <returns>Whether the folder exists afterwards.</returns>
    public bool MyFolderExists()
    {
        if (!IsWindows)
        {
            EngineLog.Error("Logs only tested on Windows");
            return false;
        }

        if (Directory.Exists(logsDirectory))
            return true;
        EngineLog.Error("CREATING LOG FOLDER: " + logsDirectory);
        try
        {
            // Creates missing parent folders too. A failure is reported as false, which makes
            // CreateMyLogFile give up without setting a name.
            Directory.CreateDirectory(logsDirectory);
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Console.WriteLine($"The process failed: {exception}");
            return false;
        }
    }

    public string GetLoginDetailsString()
    {
        // Without a service or client, the user name and player ID are left blank and the rest of
        // the header is still written.
        var client = Pellora.BaseService?.HttpClient;
        return $"Login details:\n{client?.GetUserName()}\n\n"
            + $"PRODUCT: {product}\n"
            + $"SERVER: {(Server)DevicePrefs.GetInt("editor_server")}\n"
            + $"CONFIG: {(BuildConfiguration)DevicePrefs.GetInt("DefaultConfiguration", (int)BuildConfiguration.Debug)}\n"
            + $"LANGUAGE: {(Language)DevicePrefs.GetInt(LocalisationManager.EditorLanguageDevicePrefsKey)} (I think this might be buggy tho)\n"
            + $"PLAYER ID: {client?.GetUserId()}\n";
    }

    /// <summary>Marks the first error in the file and starts the countdown to <see cref="ShutDown"/>. Later calls do nothing.</summary>
    public void BeginCountdown()
    {
        if (_myTimer != null)
            return;
        _myTimer = new Timer(ShutDownDelayMs);
        _myTimer.Elapsed += ShutDown;
        WriteToFile($"\n{ErrorRule}\nCRITICAL ERROR ENCOUNTERED:\n{ErrorRule}\n\n");
    }

    public void ShutDown()
    {
        // Must be written before the component is disabled, since SwitchedOff closes the writer.
        WriteToFile("Shutting down 10s after exception");
        Enabled = false;
    }

    /// <summary>Not used at present.</summary>
    public void OpenDirectoryWindow()
    {
        if (IsWindows && Directory.Exists(logsDirectory))
            Application.ShowInExplorer(logsDirectory);
    }

    protected override void SwitchedOn()
    {
        if (!IsSupported)
            return;
        CreateMyLogFile();
        if (!FileExists)
            return;
        // AutoFlush passes each entry on at once, so that little is lost if the editor crashes.
        // Appending keeps the header, and the line ending matches the one used there.
        lock (_writerLock)
            _writer = new StreamWriter(myFilePath, append: true) { AutoFlush = true, NewLine = "\n" };
        Log.OnAnyMessage += LogConsoleOutput;
        EngineLog.Message += LogConsoleError;
    }

    protected override void SwitchedOff()
    {
        // Removing a handler that was never added does nothing, so this also works when SwitchedOn
        // returned early.
        Log.OnAnyMessage -= LogConsoleOutput;
        EngineLog.Message -= LogConsoleError;
        lock (_writerLock)
        {
            _writer?.WriteLine($"\n\n{ClosingRule}\n\n");
            _writer?.Dispose();
            // Entries that arrive after this find null and are dropped instead of reaching a
            // disposed writer.
            _writer = null;
        }
    }
}
