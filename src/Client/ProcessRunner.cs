using System.Collections;
using System.Collections.Generic;

namespace Client;

/// <summary>Performs steps one after the other.</summary>
public sealed class ProcessRunner(List<Process> processes)
{
    public List<Process> Processes { get; } = processes;

    public IEnumerator Run()
    {
        foreach (var process in Processes)
            yield return process.Run();
    }
}
