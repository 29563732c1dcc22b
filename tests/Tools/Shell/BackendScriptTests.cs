/*
 * Runs the shell functions that start, await and leave the backend on a data folder with a damaged
 * account, and reads what they print as errors.
 */
using System;
using System.Diagnostics;
using System.IO;
using Tests.Support;
using Xunit;

namespace Tests.Shell;

public sealed class BackendScriptTests
{
    [Fact]
    public void DamagedAccountIsReportedWithTheFilesThatWereKept()
    {
        using var data = new TemporaryFolder();
        var accounts = Directory.CreateDirectory(Path.Combine(data.Path, "backend/accounts")).FullName;
        // An empty file is not valid JSON. The previous copy is damaged too, so both must be set
        // aside under a name ending in ".bad".
        File.WriteAllText(Path.Combine(accounts, "child.json"), "");
        File.WriteAllText(Path.Combine(accounts, "child.json.previous"), "");

        var program = Path.Combine(AppContext.BaseDirectory, "Wrenfold.Backend");
        // The semicolon lets leave_backend run even if the start or the wait fails.
        var script = $". '{ProjectFolder.PathOf("tools/Shell/backend.sh")}'; backend_program='{program}'; "
            + $"start_backend '{data.Path}' world && await_backend; leave_backend";
        using var shell = Process.Start(new ProcessStartInfo("bash", ["-c", script]) { RedirectStandardError = true })!;
        // Reading to the end must come before waiting: a full pipe would block the shell for good.
        var messages = shell.StandardError.ReadToEnd();
        shell.WaitForExit();
        Assert.Contains("child.json.bad", messages);
        Assert.Contains("child.json.previous.bad", messages);
    }
}
