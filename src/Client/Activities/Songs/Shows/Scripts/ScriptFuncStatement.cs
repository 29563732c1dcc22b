using System;
using System.Collections.Generic;

namespace Client.Activities.Songs.Shows.Scripts;

/// <summary>A call in a script. The only function is "return", which the enclosing statement list handles itself.</summary>
public sealed class ScriptFuncStatement : ScriptStatement
{
    public string FunctionName { get; private set; } = "";

    public override string? Parse(Queue<string> words)
    {
        FunctionName = words.Dequeue().Replace(";", "").Replace("()", "");
        return null;
    }

    public override object? Resolve(Dictionary<string, object?> variables, out string? error) =>
        throw new NotImplementedException($"Scripts have no function \"{FunctionName}\".");
}
