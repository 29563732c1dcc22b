using System;
using System.Diagnostics;
using System.IO;

namespace WrenfoldTools.Bench;

/// <summary>A local backend that runs in a process of its own, and keeps its accounts in a given folder.</summary>
internal sealed class BackendProcess : IDisposable
{
    private static readonly string Program = Path.GetFullPath("build/bin/Backend/release/Wrenfold.Backend");

    private readonly Process _process;

    /// <summary>Starts the backend, and returns when it is ready.</summary>
    /// <param name="folder">The folder in which the backend saves its accounts.</param>
    public BackendProcess(string folder)
    {
        _process = Process.Start(new ProcessStartInfo(Program) { WorkingDirectory = folder, RedirectStandardOutput = true })!;
        if (_process.StandardOutput.ReadLine()?.StartsWith("The backend runs", StringComparison.Ordinal) != true)
        {
            Dispose();
            throw new InvalidOperationException("The backend did not start.");
        }

        // The backend would block once the pipe of its log is full.
        _ = _process.StandardOutput.BaseStream.CopyToAsync(Stream.Null);
    }

    /// <summary>Makes this process and those that it starts sign in to an account without a browser.</summary>
    public static void SignInAs(string account)
    {
        Environment.SetEnvironmentVariable("BROWSER", Program);
        Environment.SetEnvironmentVariable("WRENFOLD_AS", account);
    }

    public void Dispose()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }
}
