using System;
using System.Collections.Generic;

namespace Client.Activities.Songs.Shows.Scripts;

/// <summary>A compiled script of a song document, which compares and changes variables and decides whether its group's actions run.</summary>
/// <example><c>if verse == 4 || item0 == "Cow" { return; } verse += 1</c></example>
public sealed class MiniScript
{
    public readonly List<ScriptStatement> statements = [];

    /// <summary>Compiles a script. Only spaces and line feeds separate its words.</summary>
    /// <returns>Null if there is an error.</returns>
    public static MiniScript? Create(string script, out string? error)
    {
        var words = new Queue<string>(script.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries));
        var compiled = new MiniScript();
        error = ScriptStatement.ParseList(words, compiled.statements);
        return error == null ? compiled : null;
    }

    /// <returns>False if a statement gave false or the script returned.</returns>
    /// <exception cref="InvalidOperationException">A statement does not fit its variables; earlier changes stay.</exception>
    public bool Run(Dictionary<string, object?> variables) => ScriptStatement.EvaluateList(statements, variables);
}
