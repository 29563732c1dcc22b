using System;
using System.ComponentModel;
using System.Diagnostics;
using System.Threading.Tasks;

namespace WrenfoldTools.Content;

/// <summary>Runs a program that the content build relies on: with an argument list, never through a shell, for a minute at most.</summary>
public static class ExternalProgram
{
    private static readonly TimeSpan Longest = TimeSpan.FromSeconds(60);

    /// <summary>Returns what the program wrote to its standard output.</summary>
    /// <param name="package">The Debian package to name when the program is missing.</param>
    public static byte[] Run(string program, string package, params string[] arguments) => RunWith([], program, package, arguments);

    /// <summary>The same for a program that reads from its standard input.</summary>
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
            var writing = Feed(process, input);
            var complaints = process.StandardError.ReadToEndAsync();
            using var output = new System.IO.MemoryStream();
            var copy = process.StandardOutput.BaseStream.CopyToAsync(output);
            if (!Task.WhenAll(writing, copy, complaints, process.WaitForExitAsync()).Wait(Longest))
            {
                process.Kill(entireProcessTree: true);
                throw new ContentException($"{program} did not end within {Longest.TotalSeconds:0} s");
            }

            if (process.ExitCode != 0)
                throw new ContentException($"{program} failed: {complaints.Result.Trim()}");
            return output.ToArray();
        }
    }

    private static async Task Feed(Process process, byte[] input)
    {
        try
        {
            await process.StandardInput.BaseStream.WriteAsync(input);
            process.StandardInput.Close();
        }
        catch (System.IO.IOException)
        {
            // The program ended before it had read everything; its exit code tells why.
        }
    }
}
