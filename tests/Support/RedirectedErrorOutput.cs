using System;
using System.IO;

namespace Tests.Support;

/// <summary>Sends the error output of the process to a writer until it is disposed of.</summary>
internal sealed class RedirectedErrorOutput : IDisposable
{
    private readonly TextWriter _original = Console.Error;

    public RedirectedErrorOutput(TextWriter target) => Console.SetError(target);

    public void Dispose() => Console.SetError(_original);
}
