using System.Linq;
using Tech.General;

namespace Client.Account;

/// <summary>The rules for the name of an avatar, which has only the letters a to z.</summary>
public static class AvatarName
{
    public const int MaxLength = 12;

    /// <summary>Writes a name in the letters a to z, drops everything that has no such spelling, and shortens it to <see cref="MaxLength"/>.</summary>
    public static string MakeValid(string name) => string.Concat(LatinSpelling.Convert(name).Where(StringUtility.IsLetter).Take(MaxLength));
}
