namespace GameEngine;

/// <summary>Takes what a server sends, piece by piece. All calls come on the main thread.</summary>
/// <remarks>It receives only successful responses; the transfer keeps error pages itself.</remarks>
public abstract class WebReceiver
{
    /// <summary>The share that has arrived, as far as the server says how much there is.</summary>
    internal float Share { get; set; }

    /// <summary>Before the first data, if the server says how many bytes will come.</summary>
    protected internal virtual void ReceiveContentLength(long contentLength)
    {
    }

    /// <summary>Receives the next bytes, at the start of an array that is valid only during this call.</summary>
    /// <returns>False to abort the transfer.</returns>
    protected internal abstract bool ReceiveData(byte[] data, int dataLength);

    /// <summary>After the last data.</summary>
    protected internal virtual void CompleteContent()
    {
    }

    /// <summary>Called instead of <see cref="CompleteContent"/> if the transfer fails or is aborted.</summary>
    protected internal virtual void Abort()
    {
    }

    /// <summary>0 to 1.</summary>
    protected internal virtual float GetProgress() => Share;

    /// <summary>Returns the data for the transfer's bytes.</summary>
    protected internal virtual byte[]? GetData() => null;

    /// <summary>Returns the data for the transfer's text.</summary>
    protected internal virtual string GetText() => "";
}
