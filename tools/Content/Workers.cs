using System;
using System.Collections.Generic;
using System.Linq;
using System.Runtime.ExceptionServices;
using System.Threading;

namespace WrenfoldTools.Content;

/// <summary>Runs work items of very different lengths in parallel.</summary>
/// <remarks>
/// <c>Parallel.For</c> lets a thread claim several items at once, so a long item holds up those behind it, and it depends on the thread pool, which
/// starves while items wait for external programs. Here dedicated threads take the items one by one, in the order of the list.
/// </remarks>
internal static class Workers
{
    /// <summary>Runs the work for all items, and returns the results in the order of the items.</summary>
    /// <remarks>After an exception no further items are started. The first exception is rethrown when the running items have ended.</remarks>
    /// <param name="threads">The number of items that run at the same time; by default one for each core.</param>
    /// <param name="fillers">Further work for threads that find no more items. No more of it is started after the last item has ended.</param>
    public static TResult[] Map<TItem, TResult>(
        IReadOnlyList<TItem> items, Func<TItem, TResult> work, int? threads = null, IReadOnlyList<Action>? fillers = null)
    {
        fillers ??= [];
        var results = new TResult[items.Count];
        var lastItem = -1;
        var lastFiller = -1;
        var endedCount = 0;
        ExceptionDispatchInfo? failure = null;
        var threadCount = Math.Min(items.Count + fillers.Count, threads ?? Environment.ProcessorCount);
        var workers = Enumerable.Range(0, threadCount).Select(_ => new Thread(Work)).ToList();
        workers.ForEach(static worker => worker.Start());
        workers.ForEach(static worker => worker.Join());
        failure?.Throw();
        return results;

        void Work()
        {
            try
            {
                while (TryTake(ref lastItem, items.Count, out var index))
                {
                    results[index] = work(items[index]);
                    Interlocked.Increment(ref endedCount);
                }

                while (endedCount < items.Count && TryTake(ref lastFiller, fillers.Count, out var index))
                    fillers[index]();
            }
            catch (Exception exception)
            {
                Interlocked.CompareExchange(ref failure, ExceptionDispatchInfo.Capture(exception), null);
            }
        }

        bool TryTake(ref int lastTaken, int count, out int index)
        {
            index = Interlocked.Increment(ref lastTaken);
            return failure == null && index < count;
        }
    }
}
