using System;
using System.IO;
using System.IO.Compression;
using System.Text;
using System.Threading.Tasks;
using GameEngine;
using Tech.General;

namespace Tech.Engine.AssetBundles;

/// <summary>Streams a bundle to a file, resuming a partial download, and unpacks it when complete.</summary>
/// <remarks>Each handler serves one attempt. The address is stored next to the file, so that parts of different versions are never joined.</remarks>
public sealed class AssetBundleDownloadHandler : WebReceiver
{
    /// <summary>The number of bytes of rejected data that are logged.</summary>
    private const int ShownBytes = 200;

    private readonly string _url;
    private readonly string _assetBundleName;
    private readonly string _path;
    private readonly string _tempPath;

    private FileStream? _fileStream;
    private bool _didResume;

    public AssetBundleDownloadHandler(string url, string assetBundleName)
    {
        _url = url;
        _assetBundleName = assetBundleName;
        _path = AssetBundleManager.GetAssetBundlePath(assetBundleName);
        _tempPath = _path + ".temp";
    }

    public event Action<byte[], int>? ReceivedData;

    /// <summary>The total download size in bytes.</summary>
    public long Length { get; private set; }

    /// <summary>The bytes received so far, including earlier attempts.</summary>
    public long ReceivedLength { get; private set; }

    public long StartOffset { get; private set; }

    public float DownloadProgress => Length == 0 ? 0 : (float)ReceivedLength / Length;

    /// <summary>Whether the received data is unusable, so that the next attempt must start over.</summary>
    public bool Failed { get; private set; }

    /// <summary>The background task that unpacks the bundle and returns its checksum, or "" on failure.</summary>
    internal Task<string> Unpacking { get; private set; } = Task.FromResult("");

    /// <summary>Opens the file for this attempt.</summary>
    /// <returns>The number of bytes already downloaded.</returns>
    public long Prepare(bool allowResume)
    {
        File.Delete(_path);
        Length = AssetBundleManager.GetBundleSize(_assetBundleName);
        var versionFile = _tempPath + ".version";
        _didResume = allowResume && File.Exists(_tempPath) && File.Exists(versionFile) && File.ReadAllText(versionFile) == _url;
        if (!_didResume)
        {
            File.Delete(_tempPath);
            File.WriteAllText(versionFile, _url);
        }

        // Unbuffered, so that received data reaches the file even if the program is killed.
        _fileStream = new FileStream(_tempPath, FileMode.Append, FileAccess.Write, FileShare.Read, bufferSize: 0);
        StartOffset = _fileStream.Position;
        ReceivedLength = StartOffset;
        return StartOffset;
    }

    public void Close()
    {
        _fileStream?.Dispose();
        _fileStream = null;
    }

    /// <summary>Treats the current file as the complete download.</summary>
    internal void Complete()
    {
        AssetBundleManager.StatusText = $"Download completed: {_path}";
        Close();
        if (ReceivedLength == Length)
            Unpacking = Task.Run(Decompress);
        else
            RejectData();
    }

    protected override void ReceiveContentLength(long contentLength)
    {
        if (contentLength != Length - StartOffset)
        {
            Log.Error(
                $"why don't we agree on size for: '{_assetBundleName}' our length: {Length} their length: {contentLength} "
                + $"url: {_url} _didResume: {_didResume} StartOffset: {StartOffset}");
        }
    }

    protected override bool ReceiveData(byte[] data, int dataLength)
    {
        _fileStream!.Write(data, 0, dataLength);
        ReceivedLength += dataLength;
        ReceivedData?.Invoke(data, dataLength);
        AssetBundleManager.RegisterChunkReceived(dataLength);
        AssetBundleManager.StatusText = $"Downloading {DownloadProgress:P0} of {_assetBundleName}";
        if (ReceivedLength <= Length)
            return true;
        RejectData();
        return false;
    }

    protected override void CompleteContent() => Complete();

    protected override float GetProgress() => DownloadProgress;

    private void RejectData()
    {
        Failed = true;
        Close();
        using var file = File.OpenRead(_tempPath);
        var head = new byte[ShownBytes];
        var count = file.ReadAtLeast(head, ShownBytes, throwOnEndOfStream: false);
        Log.Error(
            $"Data received doesn't match expected value on : {_assetBundleName} received: {ReceivedLength} expected: {Length} "
            + $"data: {Encoding.Default.GetString(head, 0, count)}");
    }

    private string Decompress()
    {
        try
        {
            using (var packed = new GZipStream(File.OpenRead(_tempPath), CompressionMode.Decompress))
            using (var bundle = File.Create(_path))
                packed.CopyTo(bundle);
            var digest = AssetBundleManager.DigestOf(_path);
            File.Delete(_tempPath);
            return digest;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error(
                $"Error decompressing bundle: {_tempPath} from url: {_url} exception: {exception.Message} "
                + $"_didResume: {_didResume} start offset: {StartOffset}");
            // A full disk does not mean that the download is corrupt.
            Failed = exception is InvalidDataException;
            return "";
        }
    }
}
