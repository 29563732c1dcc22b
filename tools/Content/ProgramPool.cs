using System;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Threading;

namespace WrenfoldTools.Content;

/// <summary>Reuses the processes of an external program that takes longer to start than to answer. They run until the tool ends or a question fails.</summary>
/// <param name="start">Starts a process that answers what it reads from its standard input.</param>
/// <param name="maxProcesses">The number of processes that may run at the same time.</param>
internal sealed class ProgramPool(Func<Process> start, int maxProcesses)
{
    private readonly SemaphoreSlim _free = new(maxProcesses);
    private readonly ConcurrentBag<Process> _idle = [];

    /// <summary>Lends a process to a function that sends a question and reads the answer. If that fails or takes too long, the process is ended.</summary>
    public T Ask<T>(Func<Process, T> ask)
    {
        _free.Wait();
        try
        {
            if (!_idle.TryTake(out var process))
                process = start();
            var answer = AskOrKill(process, ask);
            _idle.Add(process);
            return answer;
        }
        finally
        {
            _free.Release();
        }
    }

    private static T AskOrKill<T>(Process process, Func<Process, T> ask)
    {
        using var limit = new Timer(_ => process.Kill(), null, ExternalProgram.TimeLimit, Timeout.InfiniteTimeSpan);
        try
        {
            return ask(process);
        }
        catch
        {
            process.Kill();
            throw;
        }
    }
}
