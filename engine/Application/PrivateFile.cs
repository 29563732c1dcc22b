using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;
using System.Threading;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A text file that other users of this machine cannot read. It is written in the background, so that frequent changes never delay a frame.</summary>
/// <remarks>Each running program has its own file, so that two of them never overwrite each other's text. Use it on the main thread.</remarks>
public sealed class PrivateFile
{
    private const UnixFileMode UserOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    private readonly string _folder;

    /// <summary>The first part of the file names of all programs; the second one is the program's session.</summary>
    private readonly string _prefix;

    private readonly string _file;

    /// <summary>The files that this program has taken over from ended ones. They are deleted once their texts are in its own file.</summary>
    private readonly List<string> _takenFiles = [];

    /// <summary>Makes the text that has still to be written; null if there is none.</summary>
    private Func<string>? _unwritten;

    private bool _hasFailed;

    private PrivateFile(string folder, string prefix)
    {
        _folder = folder;
        _prefix = prefix;
        _file = FileOf(ApplicationModule.Current.Session);
    }

    /// <summary>Returns the file with a name, which is always the same object, because its text may not be on the disk yet.</summary>
    /// <param name="folder">A folder below the persistent folder.</param>
    /// <param name="name">The name of the text. No other name in the folder may begin with it and a hyphen.</param>
    public static PrivateFile Open(string folder, string name)
    {
        var files = ApplicationModule.Current.PrivateFiles;
        var path = Path.Combine(Application.PersistentFolder, folder);
        var known = files.Find(file => file._folder == path && file._prefix == name + "-");
        if (known == null)
            files.Add(known = new PrivateFile(path, name + "-"));
        return known;
    }

    /// <summary>Returns the texts that ended programs have left behind, oldest first, and then this program's own one.</summary>
    /// <remarks>This program takes them over: no other one can read them from now on.</remarks>
    public List<string> Read()
    {
        Flush();
        // A text that can't be written is newer than the file.
        var ownText = Volatile.Read(ref _unwritten)?.Invoke() ?? (File.Exists(_file) ? ReadText(_file) : null);
        var texts = new List<string>();
        foreach (var file in FindEndedFiles())
        {
            if (ReadText(file) is { } text && TryTakeOver(file))
                texts.Add(text);
        }

        if (ownText != null)
            texts.Add(ownText);
        return texts;
    }

    /// <summary>Writes a text in the background, in place of all texts that <see cref="Read"/> has returned. An empty text deletes the file.</summary>
    /// <remarks>If the file can't be changed, the next call of any method tries again.</remarks>
    /// <param name="text">Makes the text on another thread, unless a later call has replaced it by then.</param>
    public void Write(Func<string> text)
    {
        Volatile.Write(ref _unwritten, text);
        WriteSoon();
    }

    /// <summary>Waits until the last text is on the disk, or could not be written.</summary>
    public void Flush()
    {
        WriteSoon();
        ApplicationModule.Current.BackgroundWrites.Wait();
    }

    /// <summary>Reads a file; null if it can't be read, for example because it belongs to another user.</summary>
    private static string? ReadText(string file)
    {
        try
        {
            return File.ReadAllText(file);
        }
        catch (FileNotFoundException)
        {
            // Another program that started at the same time has taken it over or deleted it.
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{file} can't be read: {exception.Message}");
            return null;
        }
    }

    private string FileOf(string session) => Path.Combine(_folder, $"{_prefix}{session}.json");

    private string[] FindEndedFiles()
    {
        if (!Directory.Exists(_folder))
            return [];
        try
        {
            var files = Directory.GetFiles(_folder, _prefix + "*.json");
            return [.. files.Where(file => file != _file && !IsInUse(file)).OrderBy(File.GetLastWriteTimeUtc)];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{_folder} can't be read: {exception.Message}");
            return [];
        }
    }

    private bool IsInUse(string file)
    {
        var session = Path.GetFileNameWithoutExtension(file)[_prefix.Length..].Split('.')[0];
        return SessionLog.IsRunning(Application.PersistentFolder, session);
    }

    /// <summary>Makes the file of an ended program one of this program's. Of several programs that start at the same time, only one succeeds.</summary>
    private bool TryTakeOver(string file)
    {
        var isOwnFree = !File.Exists(_file);
        var taken = isOwnFree ? _file : FileOf($"{ApplicationModule.Current.Session}.{Guid.NewGuid():N}");
        try
        {
            File.Move(file, taken);
        }
        catch (FileNotFoundException)
        {
            return false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{file} can't be taken over: {exception.Message}");
            return false;
        }

        if (!isOwnFree)
            _takenFiles.Add(taken);
        return true;
    }

    private void WriteSoon()
    {
        var application = ApplicationModule.Current;
        application.BackgroundWrites = application.BackgroundWrites.ContinueWith(_ => WriteNewest(), TaskScheduler.Default);
    }

    private void WriteNewest()
    {
        if (Interlocked.Exchange(ref _unwritten, null) is not { } text)
            return;
        try
        {
            Replace(text());
            _takenFiles.ForEach(File.Delete);
            _takenFiles.Clear();
            _hasFailed = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A newer text may have arrived in the meantime.
            Interlocked.CompareExchange(ref _unwritten, text, null);
            if (!_hasFailed)
                EngineLog.Warning($"{_file} can't be written: {exception.Message}");
            _hasFailed = true;
        }
        catch (Exception exception)
        {
            // The text could not be made, so trying again would not help. The task must not fail, because others wait for it.
            EngineLog.Exception(exception);
        }
    }

    private void Replace(string text)
    {
        if (text == "")
        {
            if (File.Exists(_file))
                File.Delete(_file);
            return;
        }

        var bytes = Encoding.UTF8.GetBytes(text);
        try
        {
            SafeFile.Write(_file, bytes, UserOnly);
        }
        catch (IOException) when (File.Exists(_file))
        {
            // A full disk has no space for a second file, and an outdated text is worse than none.
            File.Delete(_file);
            SafeFile.Write(_file, bytes, UserOnly);
        }
    }
}
