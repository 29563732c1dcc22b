using System;
using System.Diagnostics;
using System.IO;

namespace WrenfoldTools.Bench;

/// <summary>The stand-in backend in a process of its own, with accounts in a folder of its own.</summary>
internal sealed class BackendProcess : IDisposable
{
    private static readonly string Program = Path.GetFullPath("build/bin/Backend/release/Wrenfold.Backend");

    private readonly Process _process;

    /// <summary>Returns when the backend is ready.</summary>
    public BackendProcess(string folder)
    {
        _process = Process.Start(new ProcessStartInfo(Program) { WorkingDirectory = folder, RedirectStandardOutput = true })!;
        if (_process.StandardOutput.ReadLine()?.StartsWith("The backend runs", StringComparison.Ordinal) != true)
        {
            Dispose();
            throw new InvalidOperationException("The backend did not start.");
        }

        // A log that nobody reads would stop it once the pipe is full.
        _ = _process.StandardOutput.BaseStream.CopyToAsync(Stream.Null);
    }

    /// <summary>Lets all programs that this one starts sign in as an account, without a person.</summary>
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
