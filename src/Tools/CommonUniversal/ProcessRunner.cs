using System;
using System.Diagnostics;
using System.IO;
using System.Threading;
using Tech.Flow;
using Tech.General;

namespace Tools.CommonUniversal;

/// <summary>A transient that runs another program and ends with it. Deleting it early kills the program. Not used at present.</summary>
/// <remarks>
/// The program's output is reported on worker threads, one line at a time. The runner ends on the thread that created it
/// if that thread has a synchronisation context, so that it never ends in the middle of a frame.
/// </remarks>
public sealed class ProcessRunner : Transient
{
    private readonly Lock _lock = new();
    private readonly SynchronizationContext? _context = SynchronizationContext.Current;
    private bool _hasStarted;
    private bool _hasExited;
    private bool _outputDataCompleted;
    private bool _errorDataCompleted;
    private bool _canceled;

    private ProcessRunner(ProcessStartInfo startInfo, string name, bool startAutomatically) : base(name)
    {
        Tag = Path.GetFileName(startInfo.FileName);
        Process = new Process { StartInfo = startInfo, EnableRaisingEvents = true };
        Process.OutputDataReceived += (_, line) => RunLocked(() => HandleOutput(line.Data));
        Process.ErrorDataReceived += (_, line) => RunLocked(() => HandleError(line.Data));
        Process.Exited += (_, _) => RunLocked(() =>
        {
            _hasExited = true;
            EndIfDone();
        });
        Deleted += _ => RunLocked(KillIfRunning);
        if (startAutomatically)
            Start();
    }

    /// <summary>Raised with each line of the output, and with warnings from the error output.</summary>
    public event Action<string>? OnLog;

    /// <summary>Raised with each line of the error output that is not a warning.</summary>
    public event Action<string>? OnError;

    public Process Process { get; }

    /// <summary>The prefix of the program's errors in the log.</summary>
    public string Tag { get; set; }

    /// <summary>Whether the program's errors are also logged.</summary>
    public bool PrintLogs { get; set; } = true;

    /// <summary>The program's exit code, or -1 if it was killed.</summary>
    public int ExitCode
    {
        get
        {
            // Process.HasExited becomes true shortly before the exit code is stored. Without the lock, a second thread could read 0 in between.
            lock (_lock)
            {
                if (_canceled)
                    return -1;
                return Process.HasExited ? Process.ExitCode : throw new InvalidOperationException();
            }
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

    /// <summary>Runs a program whose start information redirects the output and errors.</summary>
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
            // Do not log the arguments, which may contain a password.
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

    private void HandleOutput(string? line)
    {
        if (line == null)
            OutputDataCompleted();
        else
            OnLog?.Invoke(line);
    }

    private void HandleError(string? line)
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

    /// <summary>Ends the runner when the program has exited and both outputs are complete, which happens in any order.</summary>
    private void EndIfDone()
    {
        if (!_hasExited || !_outputDataCompleted || !_errorDataCompleted)
            return;
        if (_context == null)
            Delete();
        else
            _context.Post(_ => Delete(), null);
    }

    private void KillIfRunning()
    {
        if (!_hasStarted || Process.HasExited)
            return;
        _canceled = true;
        Process.Kill();
    }

    private void RunLocked(Action action)
    {
        lock (_lock)
            action();
    }
}
