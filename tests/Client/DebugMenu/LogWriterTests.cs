/*
 * Runs the debug menu's LogWriter against real files in LogWriter.logsDirectory and checks when it
 * writes, when it stops and what the file then holds. Each test gets its writer from CreateWriter,
 * which sets the editor and Windows flags before it activates the writer's object. The tests then
 * log through EngineLog or call WriteToFile directly, and afterwards read the file at myFilePath
 * or list the directory.
 */
using System;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Threading.Tasks;
using Client.Account;
using Client.UIs.DebugMenu;
using GameEngine;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.DebugMenu;

public sealed class LogWriterTests : HostTestBase
{
    /// <summary>The backing field of <see cref="LogWriter.IsWindows"/>. The tests set it, because the writer works only on Windows.</summary>
    private static readonly FieldInfo IsWindowsField =
        typeof(LogWriter).GetField($"<{nameof(LogWriter.IsWindows)}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic)!;

    public LogWriterTests() => Own(new ApplicationDataFolder());

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void LogWriterDoesNothingOutsideTheEditorOnWindows(bool isEditor, bool isWindows)
    {
        CreateWriter(isEditor, isWindows).WriteToFile("lost");
        Assert.Empty(Directory.GetFiles(LogWriter.logsDirectory));
    }

    [Fact]
    public void LogWriterStopsTenSecondsAfterTheFirstError()
    {
        DevicePrefs.SetInt("DefaultProduct", (int)Product.WrenfoldWorld);
        var writer = CreateWriter(isEditor: true, isWindows: true);
        EngineLog.Warning("ignored");
        EngineLog.Error("first");
        // Ninety frames of 0.1 seconds put the second error 9 seconds after the first, when the
        // writer still accepts it. Fifteen more reach 10.5 seconds, which is past the limit only
        // if it is counted from the first error.
        Frames(90, 0.1f);
        EngineLog.Error("second");
        Frames(15, 0.1f);
        writer.WriteToFile("too late");

        Assert.Equal(["first", "second"], TakeErrors());
        Assert.Matches(@"^\d{4}-\d\d-\d\d_\d\d-\d\d-\d\d_GW\.txt$", writer.MyFileName);
        var log = File.ReadAllText(writer.myFilePath);
        Assert.StartsWith("Begin logging\n----------------------------\nLogin details:\n\n\nPRODUCT: WrenfoldWorld\nSERVER: Test\nCONFIG: Debug\n", log);
        // Two pieces mean that the heading occurs once, so the second error adds its text without
        // another heading.
        Assert.Equal(2, log.Split("CRITICAL ERROR ENCOUNTERED:").Length);
        Assert.Contains("second\n", log);
        Assert.DoesNotContain("ignored", log);
        Assert.EndsWith("]: Shutting down 10s after exception\n\n\n-------------\n\n\n", log);
    }

    [Fact]
    public void LogWriterKeepsEntriesFromManyThreadsWhole()
    {
        var writer = CreateWriter(isEditor: true, isWindows: true);
        Parallel.For(0, 2000, _ => writer.WriteToFile("entry"));
        writer.Enabled = false;
        Assert.Equal(2000, File.ReadLines(writer.myFilePath).Count(static line => line.Length == "[hh:mm:ss]: entry".Length && line.EndsWith("]: entry")));
    }

    private static LogWriter CreateWriter(bool isEditor, bool isWindows)
    {
        Application.IsEditor = isEditor;
        // The directory must exist even if the writer stays idle, because Directory.GetFiles
        // throws when it is missing.
        Directory.CreateDirectory(LogWriter.logsDirectory);

        // The writer checks IsWindows when it is switched on, so its object stays inactive until the test has set the value.
        var writer = new SceneObject { Active = false }.Add<LogWriter>();
        IsWindowsField.SetValue(writer, isWindows);
        writer.SceneObject.Active = true;
        return writer;
    }
}
