using System;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Threading;
using System.Threading.Tasks;

namespace WrenfoldTools.Content;

/// <summary>Runs a program that the content build relies on: with an argument list, never through a shell, for a minute at most.</summary>
public static class ExternalProgram
{
    private static readonly TimeSpan Longest = TimeSpan.FromSeconds(60);

    /// <summary>Returns what the program wrote to its standard output.</summary>
    /// <param name="package">The Debian package to name when the program is missing.</param>
    public static byte[] Run(string program, string package, params string[] arguments) => RunWith([], program, package, arguments);

    /// <summary>Runs a program with data on its standard input, and returns its standard output.</summary>
    public static byte[] RunWith(byte[] input, string program, string package, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            RedirectStandardInput = true,
        };
        Process process;
        try
        {
            process = Process.Start(start)!;
        }
        catch (Win32Exception)
        {
            throw new ContentException($"the program \"{program}\" is missing: install the package {package}");
        }

        using (process)
        {
            // On threads of their own: many programs run at once, and their callers wait on the pool's threads.
            var feeding = new Thread(() => Feed(process, input));
            feeding.Start();
            var output = OnOwnThread(() => ReadAll(process.StandardOutput.BaseStream));
            var complaints = OnOwnThread(process.StandardError.ReadToEnd);
            var hasEnded = process.WaitForExit(Longest);
            if (!hasEnded)
                process.Kill(entireProcessTree: true);
            feeding.Join();
            if (!hasEnded)
                throw new ContentException($"{program} did not end within {Longest.TotalSeconds:0} s");
            if (process.ExitCode != 0)
                throw new ContentException($"{program} failed: {complaints.Result.Trim()}");
            return output.Result;
        }
    }

    private static Task<T> OnOwnThread<T>(Func<T> work) =>
        Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    private static byte[] ReadAll(Stream stream)
    {
        using var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        return bytes.ToArray();
    }

    private static void Feed(Process process, byte[] input)
    {
        try
        {
            process.StandardInput.BaseStream.Write(input);
            process.StandardInput.Close();
        }
        catch (IOException)
        {
            // The program ended before it had read everything; its exit code tells why.
        }
    }
}
