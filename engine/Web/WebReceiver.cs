namespace GameEngine;

/// <summary>Takes what a server sends, piece by piece. All calls come on the main thread.</summary>
/// <remarks>It hears only of answers that report success; error pages stay with the transfer.</remarks>
public abstract class WebReceiver
{
    /// <summary>The share that has arrived, as far as the server says how much there is.</summary>
    internal float Share { get; set; }

    /// <summary>Before the first data, if the server says how many bytes will come.</summary>
    protected internal virtual void ReceiveContentLength(long contentLength)
    {
    }

    /// <summary>The next bytes, at the start of an array that is good for this call only.</summary>
    /// <returns>False to give up the transfer.</returns>
    protected internal abstract bool ReceiveData(byte[] data, int dataLength);

    /// <summary>After the last data.</summary>
    protected internal virtual void CompleteContent()
    {
    }

    /// <summary>Instead of <see cref="CompleteContent"/>, when the transfer failed or was given up.</summary>
    protected internal virtual void Abort()
    {
    }

    /// <summary>0 to 1.</summary>
    protected internal virtual float GetProgress() => Share;

    /// <summary>What the transfer shall give as its bytes.</summary>
    protected internal virtual byte[]? GetData() => null;

    /// <summary>What the transfer shall give as its text.</summary>
    protected internal virtual string GetText() => "";
}
