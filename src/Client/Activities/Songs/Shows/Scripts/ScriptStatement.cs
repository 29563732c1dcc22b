using System;
using System.Collections.Generic;

namespace Client.Activities.Songs.Shows.Scripts;

/// <summary>One statement of a <see cref="MiniScript"/>.</summary>
public abstract class ScriptStatement
{
    private protected const string IncompleteError = "Incompleted script";
    private protected const string BodyStart = "{";
    private protected const string BodyEnd = "}";

    private const string ConditionKeyword = "if";
    private const string ReturnFunction = "return";

    public enum ScriptOperator
    {
        ASSIGN = 0,
        EQUALS = 1,
        NOT_EQUALS = 2,
        GREATER_THAN = 3,
        GREATER_THAN_OR_EQUALS = 4,
        LESS_THAN = 5,
        LESS_THAN_OR_EQUALS = 6,
        ADDTION = 7,
        SUBTRACT = 8,
    }

    public enum ScriptLogicalOperator
    {
        AND = 0,
        OR = 1,
    }

    /// <summary>Takes the words of this statement from the front of the script.</summary>
    /// <returns>The error, or null.</returns>
    public abstract string? Parse(Queue<string> words);

    /// <returns>Null, a boolean, a float or a text.</returns>
    public abstract object? Resolve(Dictionary<string, object?> variables, out string? error);

    /// <summary>Parses statements up to the end of the script or a closing brace, which is left where it is.</summary>
    /// <returns>The error, or null.</returns>
    internal static string? ParseList(Queue<string> words, List<ScriptStatement> statements)
    {
        while (words.TryPeek(out var word) && word != BodyEnd)
        {
            var statement = BeginStatement(words);
            if (statement.Parse(words) is { } error)
                return error;
            statements.Add(statement);
        }

        return null;
    }

    /// <returns>False as soon as a statement gives false or returns.</returns>
    internal static bool EvaluateList(List<ScriptStatement> statements, Dictionary<string, object?> variables)
    {
        foreach (var statement in statements)
        {
            if (statement is ScriptFuncStatement { FunctionName: ReturnFunction })
                return false;
            var result = statement.Resolve(variables, out var error);
            if (error != null)
                throw new InvalidOperationException(error);
            if (result is false)
                return false;
        }

        return true;
    }

    private static ScriptStatement BeginStatement(Queue<string> words)
    {
        if (words.Peek() != ConditionKeyword)
            return words.Peek().Contains(';') ? new ScriptFuncStatement() : new ScriptGenericStatement();
        words.Dequeue();
        return new ScriptCondition();
    }
}
