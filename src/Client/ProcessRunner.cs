using System.Collections;
using System.Collections.Generic;

namespace Client;

/// <summary>Performs the steps of a sequence one after another. Not used at present.</summary>
public sealed class ProcessRunner(List<Process> processes)
{
    public List<Process> Processes { get; } = processes;

    public IEnumerator Run()
    {
        foreach (var process in Processes)
            yield return process.Run();
    }
}
