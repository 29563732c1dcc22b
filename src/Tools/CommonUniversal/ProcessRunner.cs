using System;
using System.Diagnostics;
using System.IO;
using System.Threading;
using Tech.Flow;
using Tech.General;

namespace Tools.CommonUniversal;

/// <summary>Runs another program and ends with it; deleted earlier, it kills the program.</summary>
/// <remarks>
/// The lines of the program reach their listeners on worker threads, one at a time. The runner ends where it was
/// created if that thread takes work from others, so that it never ends in the middle of a frame.
/// </remarks>
public sealed class ProcessRunner : Transient
{
    private readonly Lock _lock = new();
    private readonly SynchronizationContext? _home = SynchronizationContext.Current;
    private bool _hasStarted;
    private bool _hasExited;
    private bool _outputDataCompleted;
    private bool _errorDataCompleted;
    private bool _canceled;

    private ProcessRunner(ProcessStartInfo startInfo, string name, bool startAutomatically) : base(name)
    {
        Tag = Path.GetFileName(startInfo.FileName);
        Process = new Process { StartInfo = startInfo, EnableRaisingEvents = true };
        Process.OutputDataReceived += (_, line) => Locked(() => TakeOutput(line.Data));
        Process.ErrorDataReceived += (_, line) => Locked(() => TakeError(line.Data));
        Process.Exited += (_, _) => Locked(() =>
        {
            _hasExited = true;
            EndIfDone();
        });
        Deleted += _ => Locked(KillIfRunning);
        if (startAutomatically)
            Start();
    }

    /// <summary>Gets the lines of the output, and the warnings among the errors.</summary>
    public event Action<string>? OnLog;

    /// <summary>Gets the lines of errors.</summary>
    public event Action<string>? OnError;

    public Process Process { get; }

    /// <summary>Stands before the errors in the log.</summary>
    public string Tag { get; set; }

    /// <summary>Whether errors go to the log too.</summary>
    public bool PrintLogs { get; set; } = true;

    /// <summary>The program's answer, or -1 if it was killed.</summary>
    public int ExitCode
    {
        get
        {
            if (_canceled)
                return -1;
            return Process.HasExited ? Process.ExitCode : throw new InvalidOperationException();
        }
    }

    public static ProcessRunner Run(
        string executable, string additionalArgs, bool startAutomatically = true, string workingDirectory = "")
    {
        var startInfo = new ProcessStartInfo(executable, additionalArgs)
        {
            CreateNoWindow = true,
            UseShellExecute = false,
            WorkingDirectory = workingDirectory,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        };
        return new ProcessRunner(startInfo, "process: " + executable, startAutomatically);
    }

    /// <summary>Takes a description that redirects output and errors.</summary>
    public static ProcessRunner Run(ProcessStartInfo startInfo, bool startAutomatically = true) =>
        new(startInfo, "transient", startAutomatically);

    public void Start()
    {
        try
        {
            Process.Start();
        }
        catch (Exception exception)
        {
            // Not its arguments, which may hold a password.
            Log.Error("Error running process: " + Process.StartInfo.FileName);
            Log.Error(exception);
            if (exception.InnerException != null)
                Log.Error(exception.InnerException);
            throw;
        }

        _hasStarted = true;
        Process.BeginOutputReadLine();
        Process.BeginErrorReadLine();
    }

    public void OutputDataCompleted()
    {
        _outputDataCompleted = true;
        EndIfDone();
    }

    public void ErrorDataCompleted()
    {
        _errorDataCompleted = true;
        EndIfDone();
    }

    private void TakeOutput(string? line)
    {
        if (line == null)
            OutputDataCompleted();
        else
            OnLog?.Invoke(line);
    }

    private void TakeError(string? line)
    {
        if (line == null)
        {
            ErrorDataCompleted();
            return;
        }

        if (line.Contains("warning", StringComparison.OrdinalIgnoreCase))
        {
            OnLog?.Invoke(line);
            return;
        }

        if (line != "" && PrintLogs)
            Log.Error($"{Tag}: {line}");
        OnError?.Invoke(line);
    }

    /// <summary>The end of the streams and that of the program come in any order.</summary>
    private void EndIfDone()
    {
        if (!_hasExited || !_outputDataCompleted || !_errorDataCompleted)
            return;
        if (_home == null)
            Delete();
        else
            _home.Post(_ => Delete(), null);
    }

    private void KillIfRunning()
    {
        if (!_hasStarted || Process.HasExited)
            return;
        _canceled = true;
        Process.Kill();
    }

    private void Locked(Action action)
    {
        lock (_lock)
            action();
    }
}
