using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace GameEngine;

/// <summary>Writes a run's log to a file that is deleted on a clean exit, and otherwise remains as a crash report.</summary>
internal sealed class SessionLog : IDisposable
{
    private const int MaxMessages = 200;

    private const int MaxMessageLength = 4000;

    private const int MaxReportBytes = 1_000_000;

    /// <summary>Marks the start of each message in the file, because a message can span several lines.</summary>
    private const char Mark = '\u001e';

    private readonly Queue<string> _lastMessages = [];
    private readonly string _file;
    private readonly FileStream _stream;
    private int _messagesInFile;

    public SessionLog(string persistentFolder)
    {
        _file = FileOf(persistentFolder, Name);
        // The file is locked while this process lives, which lets a later run tell a crashed session from a running one.
        // It has no buffer, because Dispose would fail if it tried to write buffered messages to a full disk.
        _stream = new FileStream(_file, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);
    }

    /// <summary>The unique name of this run.</summary>
    public string Name { get; } = Guid.NewGuid().ToString("N");

    public static string FolderIn(string persistentFolder) =>
        Directory.CreateDirectory(Path.Combine(persistentFolder, "sessions")).FullName;

    /// <summary>Whether the run with a name is still going on.</summary>
    public static bool IsRunning(string persistentFolder, string name)
    {
        var file = FileOf(persistentFolder, name);
        return File.Exists(file) && ReadFinished(file) == null;
    }

    /// <summary>Returns the last messages of a finished run, or null if it is still running.</summary>
    public static string? ReadFinished(string file)
    {
        try
        {
            using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None));
            var messages = reader.ReadToEnd().Split(Mark, StringSplitOptions.RemoveEmptyEntries);
            var text = string.Concat(messages.TakeLast(MaxMessages));
            // Drop the oldest eighth until the rest fits.
            while (Encoding.UTF8.GetByteCount(text) > MaxReportBytes)
                text = text[(text.Length / 8)..];
            return text;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>Appends a message. The file is rewritten from time to time, so that it contains only the latest ones.</summary>
    public void Add(string message)
    {
        if (message.Length > MaxMessageLength)
            message = message[..MaxMessageLength] + "…";
        message = $"{Mark}{Clock.UtcNow:HH:mm:ss} {message}\n";
        _lastMessages.Enqueue(message);
        if (_lastMessages.Count > MaxMessages)
            _lastMessages.Dequeue();
        if (++_messagesInFile > 2 * MaxMessages)
        {
            _stream.SetLength(0);
            _messagesInFile = _lastMessages.Count;
            message = string.Concat(_lastMessages);
        }

        _stream.Write(Encoding.UTF8.GetBytes(message));
    }

    /// <summary>Ends the session cleanly and deletes its file.</summary>
    public void Dispose()
    {
        _stream.Dispose();
        File.Delete(_file);
    }

    private static string FileOf(string persistentFolder, string name) => Path.Combine(FolderIn(persistentFolder), name + ".log");
}
