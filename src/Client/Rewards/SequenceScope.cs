using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences;

/// <summary>The base class of most reward sequences. They start when they have loaded, and delete themselves when they end.</summary>
/// <typeparam name="TSelf">The derived class. Each has its own static state.</typeparam>
public abstract class SequenceScope<TSelf> : Scope where TSelf : SequenceScope<TSelf>
{
    private static SequenceScope<TSelf>? _latest;

    private Coroutine? _routine;

    protected SequenceScope(bool keepScreenActive) : base(keepScreenActive)
    {
        _latest = this;
        Deleted += static ended =>
        {
            if (_latest == ended)
                _latest = null;
        };
        // Without its routine, nothing else would end it, and whoever waits for it would wait forever.
        Loading.Deleted += _ =>
        {
            if (_routine == null)
                Delete();
        };
    }

    /// <summary>Whether a sequence of this type exists, even if it is still loading.</summary>
    public static bool IsRunning => _latest is { IsDeleted: false };

    /// <summary>The routine of the latest sequence; null if there is none or it is still loading.</summary>
    public static Transient? Instance => _latest?._routine;

    /// <summary>Starts the routine. It is called automatically when the sequence has loaded.</summary>
    public void Start()
    {
        _routine = NewCoroutine(Run);
        _routine.Deleted += _ => End();
    }

    /// <summary>The routine that plays the sequence.</summary>
    protected abstract IEnumerator Run();

    protected sealed override void PostLoad() => Start();

    /// <summary>Called when the routine has finished or has been deleted.</summary>
    protected virtual void End() => Delete();
}
