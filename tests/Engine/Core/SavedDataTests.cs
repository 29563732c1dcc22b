/*
 * Checks what one run of the engine finds on disk after another. Restart ends the current run and
 * starts one on a named folder below _folder, so values read afterwards come from files and not
 * from memory. Restarting on the same folder stands for an orderly end, while CopyAsIfKilled
 * copies the folder of a run that is still going, which the next run must take for a killed one.
 * Some tests damage or block files between these steps to see how the engine recovers.
 */
using System;
using System.Diagnostics;
using System.IO;
using System.Linq;
using System.Text;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Core;

/// <summary>Tests the preferences, secrets and crash reports that a run leaves on disk, however it ends.</summary>
public sealed class SavedDataTests : EngineTest
{
    private readonly TemporaryFolder _folder = new();

    /// <summary>
    /// The field initialiser has already made _folder when this runs. The restart moves the engine
    /// from its first options to the folder of this test.
    /// </summary>
    public SavedDataTests() => Restart("data");

    public override void Dispose()
    {
        try
        {
            // The engine must end first, because its run still uses files in the folder. The
            // folder is deleted even if ending the engine throws.
            base.Dispose();
        }
        finally
        {
            _folder.Dispose();
        }
    }

    [Fact]
    public void KilledRunLeavesItsPreferencesItsSecretsAndACrashReport()
    {
        Preferences.SetInt("count", -3);
        Preferences.SetString("day", "2026-09-01T10:00:00Z");
        Preferences.SetInt("gone", 1);
        Preferences.Delete("gone");
        SecretStore.Set("token", "abc-字");
        SecretStore.Set("empty", "");
        EngineLog.Info("the last words");
        var device = DeviceFacts.Current.UniqueId;
        // The log of the present run must not count as a crash report.
        Assert.Empty(CrashFiles.ReadAll());

        TakeLog();
        // The argument is evaluated first, so the copy is made before Restart ends the run and
        // lacks every trace of an orderly end.
        Restart(CopyAsIfKilled("data"));

        Assert.Equal(-3, Preferences.GetInt("count"));
        Assert.Equal("2026-09-01T10:00:00Z", Preferences.GetString("day"));
        // The 7 is the default passed in, which shows that the deletion reached the disk too.
        Assert.Equal(7, Preferences.GetInt("gone", 7));
        Assert.False(Preferences.Has("gone"));
        Assert.Equal("abc-字", SecretStore.Get("token"));
        Assert.Equal("", SecretStore.Get("empty"));
        Assert.Null(SecretStore.Get("absent"));
        Assert.Equal(device, DeviceFacts.Current.UniqueId);

        var report = Assert.Single(CrashFiles.ReadAll());
        Assert.Contains("the last words", report.Text);
        CrashFiles.Delete(report);
        Assert.Empty(CrashFiles.ReadAll());

        // The first run on this folder was ended by the Restart above and not killed, so it leaves
        // no report.
        Restart("data");
        Assert.Empty(CrashFiles.ReadAll());
    }

    /// <summary>
    /// Compares the whole mode, 700 in octal, so any right for the group or for others makes the
    /// test fail.
    /// </summary>
    [Fact]
    public void DataFolderIsPrivateToItsOwner() =>
        Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, new DirectoryInfo(Application.PersistentFolder).UnixFileMode);

    [Fact]
    public void PreferencesAreEmptyAfterDeleteAll()
    {
        Preferences.SetInt("count", 1);
        Preferences.DeleteAll();
        Assert.False(Preferences.Has("count"));
        Restart("data");
        Assert.False(Preferences.Has("count"));
    }

    [Fact]
    public void TerminationSignalEndsTheRunWithoutACrashReport()
    {
        // Sends the signal to the test process itself, which would die if the engine didn't handle
        // it. Run then has to return because of the signal, since nothing else here asks the
        // engine to quit.
        using (var killing = Process.Start("kill", ["-TERM", $"{Environment.ProcessId}"]))
            killing.WaitForExit();

        Host.Run();

        Restart("data");
        Assert.Empty(CrashFiles.ReadAll());
    }

    [Fact]
    public void CrashReportHoldsTheLastMessagesInAtMostAMegabyte()
    {
        using var session = new SessionLog(Path.Combine(_folder.Path, "long"));
        // The report keeps the last 200 messages, so of 0 to 449 the first one left is 450 - 200 =
        // 250.
        for (var i = 0; i < 450; i++)
            session.Add($"message {i}\nsecond line");
        var report = ReadReport("long");
        Assert.DoesNotContain("message 249\n", report);
        Assert.Contains("message 250\n", report);
        Assert.Contains("message 449\nsecond line", report);

        // The character takes 3 bytes in UTF-8, so each message has 15,000 bytes and all of them
        // 3,000,000. The size limit, not the number of messages, must now shorten the report, and
        // it must drop the oldest text.
        for (var i = 0; i < 200; i++)
            session.Add(new string('字', 5000));
        session.Add("the end");
        report = ReadReport("long");
        Assert.InRange(Encoding.UTF8.GetByteCount(report), 500_000, 1_000_000);
        Assert.EndsWith("the end\n", report);
    }

    [Fact]
    public void UnreadablePreferencesFileIsSetAside()
    {
        var file = Path.Combine(_folder.Path, "data", "preferences.json");
        // The run has already started, but the file isn't read before the first access to a
        // preference, so GetInt meets the broken text.
        File.WriteAllText(file, "{ \"count\": 5, ");
        Assert.Equal(0, Preferences.GetInt("count"));
        Assert.Contains("preferences.json.bad", Assert.Single(TakeLog()));
        // Saving must go on in a new file, while the broken text stays unchanged under the name
        // ending in .bad.
        Preferences.SetInt("count", 1);
        Assert.Equal("{ \"count\": 5, ", File.ReadAllText(file + ".bad"));
        Restart("data");
        Assert.Equal(1, Preferences.GetInt("count"));
    }

    [Fact]
    public void PreferencesReturnTheDefaultForANumberThatIsTooLarge()
    {
        // The first number exceeds even 64 bits. The second fits into 64 bits but not into an int,
        // whose largest value is 2,147,483,647. Neither may throw or wrap round.
        File.WriteAllText(Path.Combine(_folder.Path, "data", "preferences.json"), """{ "huge": 100000000000000000000, "large": 3000000000 }""");
        Restart("data");
        Assert.Equal(7, Preferences.GetInt("huge", 7));
        Assert.Equal(7, Preferences.GetInt("large", 7));
    }

    [Fact]
    public void PreferencesKeepAnUnsavedValueInMemoryAndSaveItLater()
    {
        // A folder that bears the file's name makes saving fail.
        var obstacle = Directory.CreateDirectory(Path.Combine(_folder.Path, "data", "preferences.json"));
        Preferences.SetInt("count", 1);
        Assert.Equal(1, Preferences.GetInt("count"));
        Assert.Contains("can't be saved", Assert.Single(TakeLog()));
        obstacle.Delete();
        // The same value again must be written, because the first time failed.
        Preferences.SetInt("count", 1);
        Restart("data");
        Assert.Equal(1, Preferences.GetInt("count"));
    }

    [Fact]
    public void PrivateFileLogsATextThatCannotBeMadeAndWritesTheNextOne()
    {
        var file = PrivateFile.Open("unsent", "notes");
        // The function that makes the text may throw, but the exception reaches neither this call
        // nor Flush. It ends up in the log, and the text that follows is written as usual.
        file.Write(static () => throw new InvalidOperationException("no text"));
        file.Flush();
        file.Write(static () => "hello");
        Assert.Equal(["hello"], file.Read());
        Step();
        Assert.Contains("no text", Assert.Single(TakeLog()));
    }

    [Fact]
    public void PrivateFileThatCannotBeWrittenIsWrittenWhenTheProgramEnds()
    {
        var folder = Path.Combine(_folder.Path, "data", "unsent");
        // A file in the place of the folder keeps the folder from being created.
        File.WriteAllText(folder, "in the way");
        PrivateFile.Open("unsent", "notes").Write(static () => "hello");
        // The text isn't on disk yet, so a second Open of the same file must find the one waiting
        // in memory.
        Assert.Equal(["hello"], PrivateFile.Open("unsent", "notes").Read());
        Step();
        Assert.Contains("can't be written", Assert.Single(TakeLog()));
        File.Delete(folder);
        // With the obstacle gone, the end of the old run is the last chance to write the text, and
        // the new run must find it.
        Restart("data");
        Assert.Equal(["hello"], PrivateFile.Open("unsent", "notes").Read());
    }

    [Fact]
    public void SecretStoreReadsASecretOnlyUnderItsNameAndWithItsUsersKey()
    {
        SecretStore.Set("a", "sesame");
        var file = Path.Combine(_folder.Path, "data", "secrets.json");
        var source = File.ReadAllText(file);
        Assert.DoesNotContain("sesame", source);
        Assert.DoesNotContain(Convert.ToBase64String("sesame"u8), source);

        // Renames the entry and leaves its protected value as it is. The value is bound to its
        // name, so it can't be read under another one.
        File.WriteAllText(file, source.Replace("\"a\"", "\"b\""));
        Restart("data");
        Assert.Null(SecretStore.Get("b"));
        Assert.Contains("\"b\" can't be read", Assert.Single(TakeLog()));

        SecretStore.Set("a", "sesame");
        Assert.Equal("sesame", SecretStore.Get("a"));
        // The key goes missing during the run, and the next Get must already fail, with null and
        // one message instead of an exception.
        File.Delete(Path.Combine(_folder.Path, "data", "user.key"));
        Assert.Null(SecretStore.Get("a"));
        Assert.Single(TakeLog());
    }

    [Fact]
    public void SecretStoreDeletesASecretThatIsSetToNull()
    {
        SecretStore.Set("a", "sesame");
        // Null removes the entry, unlike an empty string, which is kept as a secret.
        SecretStore.Set("a", null);
        Assert.Null(SecretStore.Get("a"));
    }

    private void Restart(string name) => Restart(new EngineOptions { DataFolder = Path.Combine(_folder.Path, name) });

    /// <summary>Copies a data folder in its present state, which is what a process that is killed now would leave, and returns the copy's name.</summary>
    private string CopyAsIfKilled(string name)
    {
        // .NET cannot read the log, which is locked while its run lives; cp ignores the lock.
        using var copying = Process.Start("cp", ["-r", Path.Combine(_folder.Path, name), Path.Combine(_folder.Path, name + "-killed")]);
        // The copy is complete only when cp has ended.
        copying.WaitForExit();
        return name + "-killed";
    }

    private string ReadReport(string name)
    {
        var copy = Path.Combine(_folder.Path, CopyAsIfKilled(name));
        var report = SessionLog.ReadFinished(Directory.GetFiles(copy, "*.log", SearchOption.AllDirectories).Single());
        // With the old copy still there, the next cp would place its folder inside it, and Single
        // would find two logs.
        Directory.Delete(copy, recursive: true);
        return report!;
    }
}
