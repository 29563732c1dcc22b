using System.Collections.Generic;

namespace Client.Activities.Songs.Shows.Scripts;

/// <summary>An "if" of a script, whose conditions are tested from left to right until one of them decides.</summary>
/// <remarks>
/// A false one after "and" makes it fail, and a true one after "or" makes it hold. The first condition is treated as if it came after the same
/// word as the second.
/// </remarks>
public sealed class ScriptCondition : ScriptStatement
{
    public List<ScriptGenericStatement> ConditionStatements { get; } = [];

    /// <summary>The statements that run when the conditions hold.</summary>
    public List<ScriptStatement> SubStatements { get; } = [];

    public override string? Parse(Queue<string> words)
    {
        var inBody = false;
        var closedBeforeBody = false;
        while (words.Count > 0)
        {
            if (TryTake(words, BodyStart))
                inBody = true;
            if (words.Count == 0)
                return IncompleteError;
            if (TryTake(words, BodyEnd))
            {
                if (inBody)
                    return null;
                closedBeforeBody = true;
            }
            else if (closedBeforeBody && inBody)
            {
                // The body of a condition that was closed too early stays empty.
                return null;
            }

            var error = inBody ? ParseList(words, SubStatements) : ParseConditionStatement(words);
            if (error != null)
                return error;
        }

        return null;
    }

    /// <returns>The result of the body, or null if it did not run.</returns>
    public override object? Resolve(Dictionary<string, object?> variables, out string? error) =>
        Holds(variables, out error) ? EvaluateList(SubStatements, variables) : null;

    private static bool TryTake(Queue<string> words, string word)
    {
        if (words.Peek() != word)
            return false;
        words.Dequeue();
        return true;
    }

    private string? ParseConditionStatement(Queue<string> words)
    {
        var statement = new ScriptGenericStatement();
        if (statement.Parse(words) is { } error)
            return error;
        // The first condition has no logical word of its own.
        if (ConditionStatements is [var first])
            first.Logical = statement.Logical;
        ConditionStatements.Add(statement);
        return null;
    }

    private bool Holds(Dictionary<string, object?> variables, out string? error)
    {
        error = null;
        var failedAlternatives = 0;
        foreach (var statement in ConditionStatements)
        {
            var isTrue = statement.Resolve(variables, out error) is not (null or false);
            if (statement.Logical == ScriptLogicalOperator.AND)
            {
                if (!isTrue)
                    return false;
                continue;
            }

            if (isTrue)
                return true;
            failedAlternatives++;
        }

        // None has decided: those after "and" are true, and those after "or" are false. One "and" is then enough.
        return failedAlternatives < ConditionStatements.Count;
    }
}
