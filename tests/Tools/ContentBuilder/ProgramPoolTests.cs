/*
 * Checks that a pool does not leave its process running when a question throws.
 */
using System;
using System.Diagnostics;
using WrenfoldTools.Content;
using Xunit;

namespace Tests.ContentBuilder;

public sealed class ProgramPoolTests
{
    [Fact]
    public void ProgramPoolEndsAProcessAfterAFailedQuestion()
    {
        Process process = null!;
        // With its input redirected, cat waits until that closes, so it exits in time only if the
        // pool ends it.
        var pool = new ProgramPool(() => process = Process.Start(new ProcessStartInfo("cat") { RedirectStandardInput = true })!, maxProcesses: 1);
        Assert.Throws<FormatException>(() => pool.Ask<string>(static _ => throw new FormatException()));
        Assert.True(process.WaitForExit(TimeSpan.FromSeconds(10)));
    }
}
