using System;

namespace Tech.Flow;

/// <summary>A future that may end with an error instead of a value. Not used at present.</summary>
public sealed class FailableFuture<TVal, TError> : Future<TVal>, IFailable
{
    private readonly Action<TError> _handler;
    private TError _error = default!;

    public FailableFuture(Action<TError> handler, string name = "") : base(name) => _handler =
        handler ?? throw new InvalidOperationException("Failable Future Requires a not-null handler");

    public bool Failed { get; private set; }

    public TError Error =>
        Failed ? _error : throw new InvalidOperationException("Cannot access error if there has been no failure");

    /// <summary>Ends the future, resuming its waiters, and then passes the error to the handler.</summary>
    public void Fail(TError error)
    {
        Failed = true;
        _error = error;
        Delete();
        _handler(error);
    }
}
