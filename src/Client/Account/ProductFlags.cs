using System.Collections.Generic;

namespace Client.Account;

/// <summary>The feature switches of an account. A flag is on if it is present and its value is not "false".</summary>
public sealed class ProductFlags(Dictionary<string, string?> flags)
{
    public bool HasFlag(string flagKey) => flags.TryGetValue(flagKey, out var value) && value != "false";

    public string? GetValue(string flagKey) => flags.GetValueOrDefault(flagKey);

    public void SetFlag(string flagKey, string? value) => flags[flagKey] = value;
}
