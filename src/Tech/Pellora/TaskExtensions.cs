using System;
using System.Threading;
using System.Threading.Tasks;
using GameEngine;
using Tech.Flow;
using Velmont.Wrenfold.API.Models.Shared;

namespace Tech.Pellora;

/// <summary>Lets the frame loop wait for tasks. Call it on the main thread, where the results arrive too.</summary>
public static class TaskExtensions
{
    private static int _pendingCount;

    /// <summary>Whether a task that the frame loop waits for is still running.</summary>
    public static bool IsAnyPending => Volatile.Read(ref _pendingCount) > 0;

    /// <summary>Ends with the task's result. After a failure that is an envelope with the error "Transmission", or a default value.</summary>
    public static Future<T> AsFuture<T>(this Task<T> task)
    {
        var future = new Future<T>();
        Deliver(task, future);
        return future;
    }

    /// <summary>Returns a transient that ends when the task completes or fails.</summary>
    public static Transient AsTransient(this Task task)
    {
        var transient = new Transient();
        Deliver(task, transient);
        return transient;
    }

    private static async void Deliver<T>(Task<T> task, Future<T> future)
    {
        T result;
        Interlocked.Increment(ref _pendingCount);
        try
        {
            result = await task;
        }
        catch (Exception exception)
        {
            Report(exception);
            result = Failure<T>();
        }

        Interlocked.Decrement(ref _pendingCount);
        future.SetValue(result);
    }

    private static async void Deliver(Task task, Transient transient)
    {
        Interlocked.Increment(ref _pendingCount);
        try
        {
            await task;
        }
        catch (Exception exception)
        {
            Report(exception);
        }

        Interlocked.Decrement(ref _pendingCount);
        transient.Delete();
    }

    // Log a warning, not an error, because errors are themselves sent to the backend through this code.
    private static void Report(Exception exception) => EngineLog.Warning(exception.Message);

    private static T Failure<T>()
    {
        if (!typeof(T).IsGenericType || typeof(T).GetGenericTypeDefinition() != typeof(APIResultModel<>))
            return default!;
        var envelope = Activator.CreateInstance<T>();
        typeof(T).GetProperty(nameof(APIResultModel<object>.Error))!.SetValue(envelope, "Transmission");
        return envelope;
    }
}
