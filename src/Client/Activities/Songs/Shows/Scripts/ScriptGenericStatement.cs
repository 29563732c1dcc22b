/*
 * Parses and runs statements such as verse += 1 or item0 == "Cow", either on their own or as the
 * conditions of an "if". Parse takes the words from the queue and settles the operator and the
 * kind of value once, so that Resolve can run repeatedly against a dictionary of variables, which
 * it reads and, for assignments, changes. The type of the variable's current value picks one of
 * three resolvers, which fetches an operand of that type and applies the operator. A failure comes
 * back as a null result with a text in error, which EvaluateList throws as an exception.
 */
using System.Collections.Generic;
using Client.Activities.Songs.Shows.Documents;

namespace Client.Activities.Songs.Shows.Scripts;

/// <summary>A statement of one variable, one operator and one value. What the operator does depends on the type of the variable's current value.</summary>
public sealed class ScriptGenericStatement : ScriptStatement
{
    /// <summary>The operator that joins the statement to the others of a condition.</summary>
    public ScriptLogicalOperator Logical { get; set; }

    public string Variable { get; private set; } = "";

    public ScriptOperator Operator { get; private set; }

    /// <summary>A float, a boolean or a text; a text with "$" refers to another variable.</summary>
    public object Value { get; private set; } = "";

    private string ValueText => JsonMembers.TextOf(Value);

    /// <summary>The variable that the value refers to; null for a literal.</summary>
    private string? ReferencedName => VariableNode.ContainsEnclosedVariables(Value as string) ? VariableNode.DiscloseVariableName(ValueText) : null;

    public override string? Parse(Queue<string> words)
    {
        if (!words.TryPeek(out var first))
            return IncompleteError;
        // A first word that is no logical word gives OR and stays in the queue as the variable's
        // name. That is the case for the first condition of an "if", whose value ScriptCondition
        // then replaces with that of the second.
        Logical = first is "&&" or "and" ? ScriptLogicalOperator.AND : ScriptLogicalOperator.OR;
        if (first is "&&" or "and" or "||" or "or")
            words.Dequeue();
        if (!words.TryDequeue(out var variable) || !words.TryDequeue(out var sign))
            return IncompleteError;
        if (ParseOperator(sign) is not { } operation)
            return "No operation is given!";
        if (!words.TryDequeue(out var value))
            return IncompleteError;
        Variable = variable;
        Operator = operation;
        // A semicolon may stick to the value, as in "1;", because only spaces and line feeds
        // separate words. Semicolons inside a quoted text are lost too.
        Value = ParseValue(value.Replace(";", ""));
        return null;
    }

    /// <returns>The outcome of a comparison, or the value that was stored.</returns>
    public override object? Resolve(Dictionary<string, object?> variables, out string? error)
    {
        error = null;
        if (!variables.TryGetValue(Variable, out var current))
            return Fail(Variable + " is undefined!", out error);
        // The types have to match exactly: an int or a double, like a null, reaches the last arm
        // and gives null without an error. EvaluateList carries on after null, while a condition
        // counts it as false.
        return current switch
        {
            string text => ResolveText(text, variables, out error),
            bool flag => ResolveBoolean(flag, variables, out error),
            float number => ResolveNumber(number, variables, out error),
            _ => null,
        };
    }

    /// <summary>
    /// Null makes Parse report an error. The sign has to be a word of its own: verse&gt;=4 without
    /// spaces would be taken whole as the variable's name.
    /// </summary>
    private static ScriptOperator? ParseOperator(string word) => word switch
    {
        "=" => ScriptOperator.ASSIGN,
        "==" or "equals" => ScriptOperator.EQUALS,
        "!=" or "notEquals" => ScriptOperator.NOT_EQUALS,
        ">" => ScriptOperator.GREATER_THAN,
        ">=" => ScriptOperator.GREATER_THAN_OR_EQUALS,
        "<" => ScriptOperator.LESS_THAN,
        "<=" => ScriptOperator.LESS_THAN_OR_EQUALS,
        "+=" => ScriptOperator.ADDTION,
        "-=" => ScriptOperator.SUBTRACT,
        _ => null,
    };

    /// <summary>
    /// Numbers and booleans are tried first, since a bare word that is neither becomes a reference:
    /// 4 gives a float, true a boolean, "Cow" in quotes the text Cow, and both item0 and $item0
    /// give $item0.
    /// </summary>
    private static object ParseValue(string word)
    {
        if (DocumentJson.TryParseNumber(word, out var number))
            return number;
        if (bool.TryParse(word, out var flag))
            return flag;
        return word.Contains('"') ? word.Replace("\"", "") : "$" + word.Replace("$", "");
    }

    /// <summary>
    /// Returns null so that a switch arm can set the error and yield its result in one expression.
    /// </summary>
    private static object? Fail(string reason, out string? error)
    {
        error = reason;
        return null;
    }

    /// <summary>The value of the referenced variable, or else the literal.</summary>
    private object? FindOperand(object? literal, Dictionary<string, object?> variables) =>
        ReferencedName is { } name ? variables.GetValueOrDefault(name) : literal;

    /// <summary>
    /// The stored value is also the statement's result: with verse at 3, verse += 1 stores 4 and
    /// gives 4, which a condition counts as true.
    /// </summary>
    private object? Store(object? value, Dictionary<string, object?> variables)
    {
        variables[Variable] = value;
        return value;
    }

    private object? ResolveText(string current, Dictionary<string, object?> variables, out string? error)
    {
        var operand = FindOperand(Value, variables) as string;
        // A literal number or boolean also turns into null above but raises no error, so == gives
        // false and != gives true. Only a reference to a variable that is missing or holds no text
        // fails.
        if (operand == null && ReferencedName != null)
            return FailForOperand("string", out error);
        error = null;
        return Operator switch
        {
            ScriptOperator.ASSIGN => Store(operand, variables),
            ScriptOperator.EQUALS => current == operand,
            ScriptOperator.NOT_EQUALS => current != operand,
            ScriptOperator.ADDTION => Store(current + operand, variables),
            _ => FailForOperator(out error),
        };
    }

    private object? ResolveBoolean(bool current, Dictionary<string, object?> variables, out string? error)
    {
        // A reference does not parse as a boolean and leaves this null, but FindOperand then reads
        // the variable instead. A literal that is no boolean stays null and fails the type test
        // below.
        object? literal = bool.TryParse(ValueText, out var flag) ? flag : null;
        if (FindOperand(literal, variables) is not bool operand)
            return FailForOperand("bool", out error);
        error = null;
        return Operator switch
        {
            ScriptOperator.ASSIGN => Store(operand, variables),
            ScriptOperator.EQUALS => current == operand,
            ScriptOperator.NOT_EQUALS => current != operand,
            _ => FailForOperator(out error),
        };
    }

    private object? ResolveNumber(float current, Dictionary<string, object?> variables, out string? error)
    {
        object? literal = DocumentJson.TryParseNumber(ValueText, out var number) ? number : null;
        if (FindOperand(literal, variables) is not float operand)
            return FailForOperand("float", out error);
        // Set before the switch because only its last arm assigns error; the others leave it as it
        // is.
        error = null;
        return Operator switch
        {
            ScriptOperator.ASSIGN => Store(operand, variables),
            ScriptOperator.EQUALS => current == operand,
            ScriptOperator.NOT_EQUALS => current != operand,
            ScriptOperator.GREATER_THAN => current > operand,
            ScriptOperator.GREATER_THAN_OR_EQUALS => current >= operand,
            ScriptOperator.LESS_THAN => current < operand,
            ScriptOperator.LESS_THAN_OR_EQUALS => current <= operand,
            ScriptOperator.ADDTION => Store(current + operand, variables),
            ScriptOperator.SUBTRACT => Store(current - operand, variables),
            _ => FailForOperator(out error),
        };
    }

    /// <summary>
    /// A missing variable and one of the wrong type both fail the same type test, so the message
    /// for a reference has to name both causes.
    /// </summary>
    private object? FailForOperand(string type, out string? error) =>
        Fail(ReferencedName is { } name ? $"Variable {name} is undefined, or it is not a {type} type!" : $"{ValueText} is not a {type} type!", out error);

    private object? FailForOperator(out string? error) => Fail("Invalid operator for " + Variable, out error);
}
