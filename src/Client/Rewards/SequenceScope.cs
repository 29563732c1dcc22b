using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Sequences;

/// <summary>A little show that starts when it has loaded and deletes itself when it is over.</summary>
/// <typeparam name="TSelf">The kind of show: each has a state of its own.</typeparam>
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
    }

    /// <summary>Holds from construction on.</summary>
    public static bool IsRunning => _latest is { IsDeleted: false };

    /// <summary>The routine of the show, once it has loaded.</summary>
    public static Transient? Instance => _latest?._routine;

    protected abstract IEnumerator Run();

    protected sealed override void PostLoad() => Start();

    /// <summary>Runs when the routine has ended, in whatever way.</summary>
    protected virtual void End() => Delete();

    /// <summary>Begins the show; called once, when the scope has loaded.</summary>
    public void Start()
    {
        _routine = NewCoroutine(Run);
        _routine.Deleted += _ => End();
    }
}
