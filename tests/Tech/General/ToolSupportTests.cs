/*
 * Tests the helpers behind the tools against real files, folders and child processes: wave files,
 * process runners, the Git branch, folder copies and deletions, and saved settings. Each test
 * works below its own temporary folder, and some change the current directory, which Dispose puts
 * back. The Run helper starts a program and waits for its runner to be deleted, collecting what it
 * logs. The programs used, such as sh and sleep, tie these tests to a Unix-like system.
 */
using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;
using GameEngine;
using Tech.Flow;
using Tech.General;
using Tests.Support;
using Tools.CommonUniversal;
using Xunit;
using Preferences = Tools.CommonUniversal.Preferences;

namespace Tests.General;

public sealed class ToolSupportTests : FlowTestBase
{
    private readonly string _folder = Directory.CreateTempSubdirectory("tools").FullName;
    private readonly string _before = Directory.GetCurrentDirectory();

    public override void Dispose()
    {
        // The current directory belongs to the whole process, so it must leave the folder before
        // that is deleted; otherwise later code would run in a directory that is gone.
        Directory.SetCurrentDirectory(_before);
        Directory.Delete(_folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void ARecordingBecomesAWaveFile()
    {
        using var host = new EngineHost(new EngineOptions { DataFolder = Path.Combine(_folder, "data") });
        var samples = new float[8000];
        samples[0] = 1;
        samples[1] = -1;
        samples[2] = 0.5f;
        // This lies outside the range of -1 to 1 and must be clamped to 32767 instead of wrapping
        // around in 16 bits.
        samples[3] = 7;
        var clip = AudioClip.Create("voice", samples, channels: 1, frequency: 16000);
        using var file = WavHelper.CreateEmpty("sample.wav");
        // The samples are written before the header, yet are expected from byte 44 on, so the room
        // for the header must already be there.
        WavHelper.ConvertAndWrite(file, clip);
        WavHelper.WriteHeader(file, clip);
        var position = file.Position;
        var bytes = WavHelper.ReadToEnd(file);
        Assert.Equal(position, file.Position);
        // The duration is read below through the file's name, which sees only what has left this
        // stream's buffer.
        file.Flush();

        // 44 header bytes plus 8000 samples of 2 bytes. At 16000 samples a second they last 0.5
        // seconds, hence the 500 milliseconds below. The sample 0.5 becomes 16383 because 16383.5
        // is cut off, not rounded.
        Assert.Equal(16044, bytes.Length);
        Assert.Equal([32767, -32767, 16383, 32767], Enumerable.Range(0, 4).Select(i => BitConverter.ToInt16(bytes, 44 + 2 * i)));
        Assert.Equal(500, AudioHelper.GetDuration_Win32(file.Name));
        Assert.Equal(0.5f, AudioClip.Decode(bytes).Length);
    }

    /// <summary>
    /// The contents are an empty file, a lone tag, a data chunk with neither a format nor a
    /// readable size, and plain text. Each must give 0 instead of an exception, as must a missing
    /// file.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("RIFF")]
    [InlineData("RIFF....WAVEdata....")]
    [InlineData("no sound at all")]
    public void ABrokenWaveFileHasNoLength(string content)
    {
        var file = Path.Combine(_folder, "broken.wav");
        File.WriteAllText(file, content);
        Assert.Equal(0, AudioHelper.GetDurationForAudioClip(file).Value);
        Assert.Equal(0, AudioHelper.GetDuration_Win32(file + ".missing"));
    }

    [Fact]
    public void NoLastLineAndNoExitCodeIsLost()
    {
        // The end of a process and its last output arrive independently, so a lost line would show
        // only now and then; repeating the run makes it likely to be caught.
        for (var i = 0; i < 100; i++)
        {
            var (lines, exitCode) = Run("sh", "-c \"echo last; exit 3\"");
            Assert.Equal(["last"], lines);
            Assert.Equal(3, exitCode);
        }
    }

    [Fact]
    public void ErrorsAreToldFromWarnings()
    {
        var errors = new ConcurrentQueue<string>();
        // Both lines go to the error stream. The one marked WARNING must arrive as a normal log
        // line, and the other must raise OnError and also be logged under the program's name.
        var (lines, _) = Run("sh", "-c \"echo WARNING: old >&2; echo broken >&2\"", runner => runner.OnError += errors.Enqueue);
        Assert.Equal(["WARNING: old"], lines);
        Assert.Equal(["broken"], errors);
        Assert.Equal(["sh: broken"], TakeErrors());
    }

    [Fact]
    public void ADeletedRunnerKillsItsProgram()
    {
        var runner = ProcessRunner.Run("sleep", "60");
        // A running program has no exit code yet, so reading it throws. After Delete the code is
        // -1, whatever the system reports for the killed process.
        Assert.Throws<InvalidOperationException>(() => runner.ExitCode.ToString());
        runner.Delete();
        Assert.Equal(-1, runner.ExitCode);
        // The sleep would last 60 seconds, so an exit within 5 shows that the process itself was
        // ended, not just its runner.
        Assert.True(runner.Process.WaitForExit(5000));
    }

    [Fact]
    public void AProgramThatIsMissingIsNamedWithoutItsArguments()
    {
        Assert.ThrowsAny<Exception>(static () => ProcessRunner.Run("no-such-program", "--password secret"));
        var errors = TakeErrors();
        Assert.Equal("Error running process: no-such-program", errors[0]);
        // Arguments may carry passwords, so they must not appear in any logged error.
        Assert.DoesNotContain(errors, static error => error.Contains("secret"));
    }

    [Fact]
    public void ARunnerEndsWhereItWasCreated()
    {
        var before = SynchronizationContext.Current;
        var home = new Home();
        // The context must be in place before Run, as the runner is expected to finish on the
        // context it was created in.
        SynchronizationContext.SetSynchronizationContext(home);
        try
        {
            var runner = ProcessRunner.Run("true", "");
            // Home only queues posted work. The runner therefore stays undeleted until this thread
            // runs the work, which proves that the deletion does not happen on a background
            // thread.
            Assert.True(home.Works.TryTake(out var work, 10000));
            Assert.False(runner.IsDeleted);
            work();
            Assert.True(runner.IsDeleted);
        }
        finally
        {
            // The context stays with the thread, so leaving Home in place would strand later work
            // in a queue that nobody empties.
            SynchronizationContext.SetSynchronizationContext(before);
        }
    }

    [Fact]
    public void ProcessStepsRunOneAfterTheOther()
    {
        var trace = new List<string>();
        var blocker = new Transient();
        // The steps cover each kind of work: a finishes at once, b needs an extra frame, and c
        // lasts until its blocker is deleted. That is why d is missing after ten steps and runs
        // only after the deletion.
        var runner = new Client.ProcessRunner(
            [new Task("a", () => trace.Add("a")), new Task("b", () => Wait()), new Task("c", () => blocker), new Task("d", () => trace.Add("d"))]);
        _ = new Coroutine(runner.Run);
        Step(10);
        Assert.Equal(["a", "b"], trace);
        blocker.Delete();
        Step(3);
        Assert.Equal(["a", "b", "d"], trace);

        IEnumerator Wait()
        {
            yield return null;
            trace.Add("b");
        }
    }

    /// <summary>
    /// Only the part after the last slash is returned, so feature/songs gives songs. A HEAD that
    /// holds a bare commit hash names no branch and gives null.
    /// </summary>
    [Theory]
    [InlineData("ref: refs/heads/feature/songs\n", "songs")]
    [InlineData("0123456789abcdef\n", null)]
    public void FindsTheBranch(string head, string? branch)
    {
        var repository = Directory.CreateDirectory(Path.Combine(_folder, "main", ".git")).FullName;
        File.WriteAllText(Path.Combine(repository, "HEAD"), head);
        // The search starts two folders below the repository, so it has to climb to find .git.
        Directory.SetCurrentDirectory(Directory.CreateDirectory(Path.Combine(_folder, "main", "a", "b")).FullName);
        Assert.Equal(branch, GitHelpers.GetBranchName());

        // The file of a linked work tree names its folder relative to itself.
        Directory.SetCurrentDirectory(Directory.CreateDirectory(Path.Combine(_folder, "linked", "c")).FullName);
        // Here .git is a file, not a folder. Its path must be resolved from linked, not from the
        // current directory linked/c, and the unusual capitals of GitDir must not matter.
        File.WriteAllText(Path.Combine(_folder, "linked", ".git"), "GitDir: ../main/.git\n");
        Assert.Equal(branch, GitHelpers.GetBranchName());
    }

    [Fact]
    public void DeletesNothingBehindALink()
    {
        var kept = Directory.CreateDirectory(Path.Combine(_folder, "kept")).FullName;
        File.WriteAllText(Path.Combine(kept, "file"), "");
        var gone = Directory.CreateDirectory(Path.Combine(_folder, "gone", "deep")).Parent!.FullName;
        // Covers a link inside a deleted folder and, below, a link that is itself the target.
        // Either way only the link may go; following it would empty the kept folder.
        Directory.CreateSymbolicLink(Path.Combine(gone, "link"), kept);
        Directory.CreateSymbolicLink(Path.Combine(_folder, "link"), kept);
        FileHelper.DirectoryDelete(gone);
        FileHelper.DirectoryDelete(Path.Combine(_folder, "link"));
        Assert.Equal([kept], Directory.GetFileSystemEntries(_folder));
        Assert.Single(Directory.GetFiles(kept));
    }

    [Fact]
    public void CopiesAllFoldersButOnlyMatchingFiles()
    {
        var source = Directory.CreateDirectory(Path.Combine(_folder, "source", "empty")).Parent!.FullName;
        File.WriteAllText(Path.Combine(source, "a.txt"), "a");
        File.SetAttributes(Path.Combine(source, "a.txt"), FileAttributes.ReadOnly);
        File.WriteAllText(Path.Combine(source, "b.png"), "b");
        // The target lies inside the source, so the copy must not descend into itself; the
        // expected entries contain no nested copy folder.
        var copy = Path.Combine(source, "copy");
        FileHelper.DirectoryCopy(source, copy, copySubDirs: true, "*.txt", removeReadOnly: true);
        // The pattern filters files only: b.png is left out, but the empty folder is still
        // created.
        Assert.Equal(["a.txt", "empty"], Directory.GetFileSystemEntries(copy).Select(Path.GetFileName).Order());
        Assert.False(File.GetAttributes(Path.Combine(copy, "a.txt")).HasFlag(FileAttributes.ReadOnly));
    }

    [Fact]
    public void SettingsLast()
    {
        // This test writes to the user's real application data folder, so the name must be unique
        // and the file is deleted even when an assertion fails.
        var name = $"wrenfold-test-{Guid.NewGuid()}";
        Preferences.Load(name);
        Preferences.SetBool("open", true);
        Preferences.SetInt("count", -3);
        var file = FindSettings(name);
        try
        {
            Assert.Equal(["open|True", "count|-3"], File.ReadAllLines(file));
            File.WriteAllLines(file, ["open|False", "open|True", "count|a|b", "folder|/tmp"]);
            Preferences.Load(name);
            Assert.True(Preferences.GetBool("open"));
            // The file's count line has three parts and is skipped. The value set earlier
            // survives, so Load adds to the values in memory and does not clear them first.
            Assert.Equal(-3, Preferences.GetInt("count"));
            Assert.Equal("/tmp", Preferences.GetString("folder"));
            Assert.Equal("none", Preferences.GetString("x", "none"));
        }
        finally
        {
            File.Delete(file);
        }

        static string FindSettings(string name) =>
            Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), name);
    }

    private static (IReadOnlyList<string> Lines, int ExitCode) Run(string program, string arguments, Action<ProcessRunner>? prepare = null)
    {
        var lines = new ConcurrentQueue<string>();
        using var ended = new ManualResetEventSlim();
        // The start is held back until all handlers are attached; a short program could otherwise
        // end before anyone listens.
        var runner = ProcessRunner.Run(program, arguments, startAutomatically: false);
        runner.OnLog += lines.Enqueue;
        runner.Deleted += _ => ended.Set();
        prepare?.Invoke(runner);
        runner.Start();
        // Deletion marks the end of the run, so the lines and the exit code are read only
        // afterwards. The limit of 10 seconds turns a hanging program into a failure.
        Assert.True(ended.Wait(10000));
        return (lines.ToArray(), runner.ExitCode);
    }

    /// <summary>
    /// Stands in for a main thread: Post stores the work, and the test decides when to run it.
    /// </summary>
    private sealed class Home : SynchronizationContext
    {
        public BlockingCollection<Action> Works { get; } = [];

        public override void Post(SendOrPostCallback d, object? state) => Works.Add(() => d(state));
    }

    /// <summary>
    /// Offers a constructor for each way a step can work: an action that ends at once, a routine
    /// that runs over several frames, or a function whose Transient keeps the step open until it is
    /// deleted.
    /// </summary>
    private sealed class Task : Client.Process
    {
        public Task(string name, Action action) : base(name, action)
        {
        }

        public Task(string name, Func<IEnumerator> routine) : base(name, routine)
        {
        }

        public Task(string name, Func<Transient> start) : base(name, start)
        {
        }
    }
}
