/*
 * Streams the data into a ".part" file beside the target, opened on first use, and moves it over
 * the target on completion. Aborting deletes the partial file and leaves an existing target as it
 * was.
 */
using System.IO;

namespace GameEngine;

/// <summary>Writes a download to a file, which appears only after the download is complete.</summary>
public sealed class FileReceiver : WebReceiver
{
    private readonly string _file;
    private readonly string _temporaryFile;
    private FileStream? _stream;

    public FileReceiver(string file)
    {
        _file = file;
        _temporaryFile = file + ".part";
    }

    protected internal override bool ReceiveData(byte[] data, int dataLength)
    {
        Open().Write(data, 0, dataLength);
        return true;
    }

    protected internal override void CompleteContent()
    {
        // If no data has arrived, this creates the file, so an empty download gives an empty file.
        // It must be closed before the move.
        Open().Dispose();
        File.Move(_temporaryFile, _file, overwrite: true);
    }

    protected internal override void Abort()
    {
        // Without a stream, this receiver has created nothing to delete.
        if (_stream == null)
            return;
        try
        {
            _stream.Dispose();
        }
        finally
        {
            // On a full disk, closing the file fails too.
            File.Delete(_temporaryFile);
        }
    }

    private FileStream Open()
    {
        if (_stream == null)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(_file))!);
            _stream = File.Create(_temporaryFile);
        }

        return _stream;
    }
}
