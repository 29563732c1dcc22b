namespace GameEngine;

/// <summary>Receives the content of a <see cref="WebTransfer"/> in blocks, on the main thread.</summary>
/// <remarks>A transfer's receiver gets only the content of successful responses. For error pages, see <see cref="WebTransfer.Bytes"/>.</remarks>
public abstract class WebReceiver
{
    /// <summary>The fraction of the content that has arrived; 0 while its length is unknown.</summary>
    internal float ReceivedFraction { get; set; }

    /// <summary>Called before the first data, if the server has sent the length of the content.</summary>
    protected internal virtual void ReceiveContentLength(long contentLength)
    {
    }

    /// <summary>Receives the next bytes, at the start of an array that is valid only during this call.</summary>
    /// <returns>False to abort the transfer.</returns>
    protected internal abstract bool ReceiveData(byte[] data, int dataLength);

    /// <summary>Called after the last data.</summary>
    protected internal virtual void CompleteContent()
    {
    }

    /// <summary>Called if the transfer fails or is aborted, also if <see cref="CompleteContent"/> throws.</summary>
    protected internal virtual void Abort()
    {
    }

    /// <summary>Returns the progress of the download, from 0 to 1.</summary>
    protected internal virtual float GetProgress() => ReceivedFraction;

    /// <summary>Returns the received bytes, for <see cref="WebTransfer.Bytes"/>.</summary>
    protected internal virtual byte[]? GetData() => null;
}
