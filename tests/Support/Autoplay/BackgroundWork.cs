using System.Threading;

namespace Tests.Support;

/// <summary>Holds the program between two frames until its web requests and worker threads are done.</summary>
/// <remarks>Their results then arrive in the same frame however busy the machine is, so a seed always plays the same run.</remarks>
internal sealed class BackgroundWork
{
    private readonly int _permanentlyBusyThreads;

    /// <summary>Counts the threads of the test runner. Create this object before the program starts to use the thread pool.</summary>
    public BackgroundWork() => _permanentlyBusyThreads = BusyThreads;

    private static int BusyThreads
    {
        get
        {
            ThreadPool.GetMaxThreads(out var limit, out _);
            ThreadPool.GetAvailableThreads(out var available, out _);
            return limit - available;
        }
    }

    public void WaitUntilDone() => RealTimeWait.Until(IsDone, what: "the web requests and worker threads to finish");

    /// <summary>Whether no request is open and no worker thread is busy.</summary>
    /// <remarks>Work that ended during the check may have started more, so the answer is then false.</remarks>
    private bool IsDone()
    {
        var completedBefore = ThreadPool.CompletedWorkItemCount;
        return OpenRequests.AreNone && BusyThreads <= _permanentlyBusyThreads && ThreadPool.CompletedWorkItemCount == completedBefore;
    }
}
