using System;
using System.Collections.Generic;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Runtime.InteropServices;
using System.Threading.Tasks;
using SDL;
using static SDL.SDL3;

namespace GameEngine;

/// <summary>Connects the program with the operating system: its folders and clipboard, system notifications and signals, and other programs.</summary>
internal sealed class ApplicationModule : FrameModule
{
    private EngineHost _host = null!;
    private SessionLog? _sessionLog;
    private KeyValueFile? _preferences;
    private KeyValueFile? _secrets;
    private string? _temporaryFolder;
    private string _clipboard = "";
    private bool _keepsScreenOn;
    private int _lastCollectionCount;
    private bool _isMemoryLow;
    private PosixSignalRegistration[] _signals = [];
    private bool _isPaused;

    public static ApplicationModule Current { get; private set; } = null!;

    public string PersistentFolder { get; private set; } = "";

    public bool IsFocused { get; private set; } = true;

    public string TemporaryFolder => _temporaryFolder ??= Directory.CreateTempSubdirectory("program-").FullName;

    public KeyValueFile Preferences => _preferences ??= new KeyValueFile(Path.Combine(PersistentFolder, "preferences.json"));

    public KeyValueFile Secrets => _secrets ??= new KeyValueFile(Path.Combine(PersistentFolder, "secrets.json"));

    /// <summary>The name of this run, which no other one shares. Runs without a lasting data folder need none.</summary>
    public string Session => _sessionLog?.Name ?? "temporary";

    /// <summary>Ends when every <see cref="PrivateFile"/> is written, or could not be.</summary>
    public Task BackgroundWrites { get; set; } = Task.CompletedTask;

    /// <summary>All files that this run has opened.</summary>
    public List<PrivateFile> PrivateFiles { get; } = [];

    public bool KeepsScreenOn
    {
        get => _keepsScreenOn;
        set
        {
            _keepsScreenOn = value;
            if (!_host.Options.HasWindow)
                return;
            if (value)
                SDL_DisableScreenSaver();
            else
                SDL_EnableScreenSaver();
        }
    }

    public string Clipboard
    {
        get => _host.Options.HasWindow ? SDL_GetClipboardText() ?? "" : _clipboard;
        set
        {
            _clipboard = value;
            if (_host.Options.HasWindow)
                SDL_SetClipboardText(value);
        }
    }

    /// <summary>Whether this is a screenshot run, whose result must not depend on what other windows do.</summary>
    private bool IsUnattended => _host.Options.IsForScreenshots;

    public override void Start(EngineHost host)
    {
        Current = this;
        _host = host;
        Application.Reset();
        PersistentFolder = DataFolder.Create(host.Options.DataFolder ?? Path.Combine(TemporaryFolder, "data"));
        if (host.Options.DataFolder != null)
            BeginSession();
        DeviceFacts.Collect(PersistentFolder, host.Options.HasWindow ? GraphicsFacts.Read() : GraphicsFacts.None);
        if (!host.Options.HasWindow)
            return;
        // An open window keeps the screen awake unless told otherwise.
        KeepsScreenOn = false;
        WindowModule.Current.EventReceived += HandleEvent;
    }

    public override void ReadInput()
    {
        var mustPause = !Application.RunInBackground && !IsUnattended && (!IsFocused || WindowModule.Current.IsMinimised);
        if (mustPause != _isPaused)
        {
            _isPaused = mustPause;
            _host.Scripts.CallPaused(mustPause);
        }

        if (_host.RunsInRealTime)
            MemoryCompactor.CollectWhenQuiet();
        WatchMemory();
    }

    public override void Stop()
    {
        AppDomain.CurrentDomain.UnhandledException -= LogCrash;
        foreach (var signal in _signals)
            signal.Dispose();
        // There may be space again on a disk that was full.
        PrivateFiles.ForEach(static file => file.Flush());
        EngineLog.RecordTo(null);
        _sessionLog?.Dispose();
        if (_temporaryFolder != null)
            Directory.Delete(_temporaryFolder, recursive: true);
    }

    /// <summary>Opens an address with the program that the environment variable BROWSER names, or else with the system's default program.</summary>
    /// <remarks>A headless host has no default program. <see cref="EngineOptions.AddressOpener"/> replaces both.</remarks>
    /// <returns>False if no program could be started.</returns>
    public bool Open(string address)
    {
        if (_host.Options.AddressOpener is { } opener)
            return opener(address);
        if (Environment.GetEnvironmentVariable("BROWSER") is not { Length: > 0 } browser)
            return _host.Options.HasWindow && SDL_OpenURL(address);
        try
        {
            _ = WatchBrowser(Process.Start(browser, [address]), address);
            return true;
        }
        catch (Win32Exception exception)
        {
            EngineLog.Warning($"\"{browser}\" can't open addresses: {exception.Message}");
            return false;
        }
    }

    private static async Task WatchBrowser(Process browser, string address)
    {
        using (browser)
        {
            await browser.WaitForExitAsync().ConfigureAwait(false);
            if (browser.ExitCode != 0)
                MainThread.Post(() => Application.RaiseUrlFailed(address));
        }
    }

    private void BeginSession()
    {
        try
        {
            _sessionLog = new SessionLog(PersistentFolder);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new UserException($"The session's log can't be written: {exception.Message}", exception);
        }

        EngineLog.RecordTo(_sessionLog);
        AppDomain.CurrentDomain.UnhandledException += LogCrash;
        PosixSignal[] ends = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
        _signals = Array.ConvertAll(ends, end => PosixSignalRegistration.Create(end, HandleSignal));
    }

    // A shutdown, Ctrl+C or a closed terminal quits cleanly. A second signal ends a hung program immediately.
    private void HandleSignal(PosixSignalContext signal)
    {
        signal.Cancel = !_host.IsQuitting;
        _host.Quit();
    }

    // The session log is not deleted when the process dies, and becomes the crash report.
    private static void LogCrash(object sender, UnhandledExceptionEventArgs crash)
    {
        if (crash.ExceptionObject is Exception exception)
            EngineLog.Exception(exception);
    }

    private void HandleEvent(SDL_Event received)
    {
        switch (received.Type)
        {
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST when !IsUnattended:
                IsFocused = received.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED;
                _host.Scripts.CallFocused(IsFocused);
                break;
            case SDL_EventType.SDL_EVENT_LOW_MEMORY:
                Application.RaiseLowMemory();
                break;
        }
    }

    /// <summary>Checks the free memory after each full collection, because desktop systems send no low-memory warning.</summary>
    private void WatchMemory()
    {
        var collections = GC.CollectionCount(2);
        if (collections == _lastCollectionCount)
            return;
        _lastCollectionCount = collections;
        var memory = GC.GetGCMemoryInfo();
        var wasLow = _isMemoryLow;
        _isMemoryLow = memory.MemoryLoadBytes > memory.HighMemoryLoadThresholdBytes;
        // The program responds with another full collection. Reporting memory that stays low would therefore never end.
        if (_isMemoryLow && !wasLow)
            Application.RaiseLowMemory();
    }
}
