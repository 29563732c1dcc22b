using System;
using System.Collections.Concurrent;
using System.Threading;

namespace GameEngine;

/// <summary>Runs work from other threads on the main thread, at the start of a frame.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Work = new();
    private static int _id;

    /// <summary>Is cancelled when the host ends, so that no thread waits for work that will never run.</summary>
    private static CancellationTokenSource _end = new();

    public static bool IsCurrent => Environment.CurrentManagedThreadId == _id;

    /// <summary>Runs the action at the start of the next frame. May be called on any thread.</summary>
    public static void Post(Action action) => Work.Enqueue(action);

    internal static void Install()
    {
        _id = Environment.CurrentManagedThreadId;
        // Work that was posted after the previous host ended does not concern this one.
        Work.Clear();
        _end = new CancellationTokenSource();
        SynchronizationContext.SetSynchronizationContext(new Context());
    }

    internal static void Uninstall()
    {
        Work.Clear();
        _end.Cancel();
        SynchronizationContext.SetSynchronizationContext(null);
    }

    /// <summary>Runs the actions that were posted before this call. Any that they post themselves wait for the next frame.</summary>
    internal static void RunPosted()
    {
        for (var left = Work.Count; left > 0 && Work.TryDequeue(out var action); left--)
        {
            try
            {
                action();
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
        }
    }

    private sealed class Context : SynchronizationContext
    {
        public override void Post(SendOrPostCallback callback, object? state) => MainThread.Post(() => callback(state));

        public override void Send(SendOrPostCallback callback, object? state)
        {
            if (IsCurrent)
            {
                callback(state);
                return;
            }

            var end = _end.Token;
            using var done = new ManualResetEventSlim();
            MainThread.Post(() =>
            {
                try
                {
                    callback(state);
                }
                finally
                {
                    done.Set();
                }
            });
            done.Wait(end);
        }

        public override SynchronizationContext CreateCopy() => this;
    }
}
