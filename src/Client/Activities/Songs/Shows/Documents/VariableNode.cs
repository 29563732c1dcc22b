using System;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json.Linq;
using Tech.General;

namespace Client.Activities.Songs.Shows.Documents;

/// <summary>A variable of a song document, which scripts change and texts refer to as ${name}.</summary>
public sealed class VariableNode(string name, VariableNodeSupportType type, string defaultValue = "", bool locked = false)
{
    public const string ParamNameKey = "name";
    public const string ParamTypeKey = "type";
    public const string ParamDefaultValueKey = "default_value";
    public const string ParamLockedKey = "locked";

    /// <summary>The maximum number of substitutions in a text. A text that needs more has a variable that refers to itself.</summary>
    private const int MaxSubstitutions = 64;

    /// <summary>The maximum length of a text, because a variable that refers to itself twice doubles the text in each substitution.</summary>
    private const int MaxSubstitutedLength = 1 << 16;

    public string Name = name;
    public VariableNodeSupportType Type = type;
    public string DefaultValue = defaultValue;

    /// <summary>Marks the built-in variables. The mark is only stored with the document: scripts may change these variables all the same.</summary>
    public bool Locked = locked;

    /// <summary>The value with which a show starts.</summary>
    internal object InitialValue => Type switch
    {
        VariableNodeSupportType.BOOL => DefaultValue != "" && bool.Parse(DefaultValue),
        VariableNodeSupportType.FLOAT => DefaultValue == "" ? 0f : DocumentJson.ParseNumber(DefaultValue),
        _ => DefaultValue,
    };

    public static VariableNode Create(JObject map) => new(
        map.RequiredText(ParamNameKey),
        DocumentJson.ParseName<VariableNodeSupportType>(map.RequiredText(ParamTypeKey)) ?? VariableNodeSupportType.STRING,
        map.RequiredText(ParamDefaultValueKey),
        bool.Parse(map.RequiredText(ParamLockedKey)));

    public static bool ContainsEnclosedVariables([NotNullWhen(true)] string? text) => text != null && text.Contains('$');

    /// <summary>The name of the variable that a reference stands for.</summary>
    public static string DiscloseVariableName(string text) => text.Replace("$", "").Replace("{", "").Replace("}", "");

    /// <summary>The first complete reference in a text, the innermost if they are nested; null if there is none.</summary>
    public static string? FindEnclosedVariable(string text)
    {
        var start = -1;
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '$')
                start = i;
            else if (text[i] == '}' && start >= 0)
                return text[start..(i + 1)];
        }

        return null;
    }

    /// <summary>Replaces all references in a text by the values of their variables, also those that the values bring in.</summary>
    /// <param name="captialize">Whether each value begins with a capital letter.</param>
    public static void InjectVariableValue(ref string text, IReadOnlyDictionary<string, object?> variables, bool captialize)
    {
        for (var pass = 0; ContainsEnclosedVariables(text); pass++)
        {
            if (pass == MaxSubstitutions || text.Length > MaxSubstitutedLength || FindEnclosedVariable(text) is not { } reference)
                throw new InvalidOperationException($"For some reason, it failed to disclose a variable name from \"{text}\"");
            var name = DiscloseVariableName(reference);
            if (!variables.TryGetValue(name, out var value))
                throw new InvalidOperationException($"Variable {name} does not exist!");
            var replacement = JsonMembers.TextOf(value);
            text = text.Replace(reference, captialize ? StringUtility.Capitalize(replacement) : replacement);
        }
    }

    public JObject ToObject() => new()
    {
        [ParamNameKey] = Name,
        [ParamTypeKey] = Type.ToString(),
        [ParamDefaultValueKey] = DefaultValue,
        [ParamLockedKey] = Locked.ToString(),
    };
}
