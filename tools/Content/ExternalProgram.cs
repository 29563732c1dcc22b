using System;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Threading;
using System.Threading.Tasks;

namespace WrenfoldTools.Content;

/// <summary>Runs external programs without a shell.</summary>
public static class ExternalProgram
{
    /// <summary>The time after which a program that is still running is ended.</summary>
    internal static readonly TimeSpan TimeLimit = TimeSpan.FromSeconds(60);

    /// <summary>Runs a program, and returns its standard output.</summary>
    /// <param name="program">The name of the program.</param>
    /// <param name="package">The Debian package that contains the program, for the message if it is missing.</param>
    /// <param name="arguments">The command line.</param>
    /// <exception cref="ContentException">The program is missing, failed, or did not end in time.</exception>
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
        using var process = Start(start, package);

        // Dedicated threads, because each program blocks three of them, and many run at once: the thread pool grows too slowly for that.
        var writer = new Thread(() => WriteInput(process, input));
        writer.Start();
        var output = RunOnOwnThread(() => ReadAll(process.StandardOutput.BaseStream));
        var errors = RunOnOwnThread(process.StandardError.ReadToEnd);
        var hasEnded = process.WaitForExit(TimeLimit);
        if (!hasEnded)
            process.Kill(entireProcessTree: true);
        writer.Join();
        if (!hasEnded)
            throw new ContentException($"{program} did not end within {TimeLimit.TotalSeconds:0} s");
        if (process.ExitCode != 0)
            throw new ContentException($"{program} failed: {errors.Result.Trim()}");
        return output.Result;
    }

    /// <summary>Starts a program whose input and output the caller handles itself.</summary>
    /// <exception cref="ContentException">The program is missing.</exception>
    public static Process Start(ProcessStartInfo start, string package)
    {
        try
        {
            return Process.Start(start)!;
        }
        catch (Win32Exception)
        {
            throw new ContentException($"the program \"{start.FileName}\" is missing: install the package {package}");
        }
    }

    private static Task<T> RunOnOwnThread<T>(Func<T> work) =>
        Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    private static byte[] ReadAll(Stream stream)
    {
        using var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        return bytes.ToArray();
    }

    private static void WriteInput(Process process, byte[] input)
    {
        try
        {
            process.StandardInput.BaseStream.Write(input);
            process.StandardInput.Close();
        }
        catch (IOException)
        {
            // The program ended before it had read everything. Its exit code shows whether it failed.
        }
    }
}
