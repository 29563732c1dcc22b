using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Client.Account;
using Client.UIs.DebugMenu;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.DebugMenu;

public sealed class LogWriterTests : HostTestBase
{
    [Theory]
    [InlineData(false, "Windows")]
    [InlineData(true, "Linux")]
    public void LogWriterDoesNothingOutsideTheEditorOnWindows(bool isEditor, string system)
    {
        CreateWriter(isEditor, system).WriteToFile("lost");
        Assert.Empty(Directory.GetFiles(LogWriter.logsDirectory));
    }

    [Fact]
    public void LogWriterStopsTenSecondsAfterTheFirstError()
    {
        DevicePrefs.SetInt("DefaultProduct", 1);
        var writer = CreateWriter(isEditor: true, "Windows");
        EngineLog.Warning("ignored");
        EngineLog.Error("first");
        Frames(90, 0.1f);
        EngineLog.Error("second");
        Frames(15, 0.1f);
        writer.WriteToFile("too late");

        Assert.Equal(["first", "second"], TakeErrors());
        Assert.Matches(@"^\d{4}-\d\d-\d\d_\d\d-\d\d-\d\d_GW\.txt$", writer.MyFileName);
        var log = File.ReadAllText(writer.myFilePath);
        Assert.StartsWith("Begin logging\n----------------------------\nLogin details:\n\n\nPRODUCT: WrenfoldWorld\nSERVER: Test\nCONFIG: Debug\n", log);
        Assert.Equal(2, log.Split("CRITICAL ERROR ENCOUNTERED:").Length);
        Assert.Contains("second\n", log);
        Assert.DoesNotContain("ignored", log);
        Assert.EndsWith("]: Shutting down 10s after exception\n\n\n-------------\n\n\n", log);
    }

    [Fact]
    public void LogWriterKeepsEntriesFromManyThreadsWhole()
    {
        var writer = CreateWriter(isEditor: true, "Windows");
        Parallel.For(0, 2000, _ => writer.WriteToFile("entry"));
        writer.Enabled = false;
        Assert.Equal(2000, File.ReadLines(writer.myFilePath).Count(static line => line.Length == "[hh:mm:ss]: entry".Length && line.EndsWith("]: entry")));
    }

    private static LogWriter CreateWriter(bool isEditor, string system)
    {
        Application.IsEditor = isEditor;
        LogWriter.OperatingSystemOverride = system;
        LogWriter.ApplicationDataOverride = Path.Combine(Application.TemporaryFolder, "AppData");
        Directory.CreateDirectory(LogWriter.logsDirectory);
        return new SceneObject().Add<LogWriter>();
    }
}
