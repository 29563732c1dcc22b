using System.Linq;
using Tech.General;

namespace Client.Account;

/// <summary>The rules for the name of an avatar, which has only the letters a to z.</summary>
public static class AvatarName
{
    public const int MaxLength = 12;

    /// <summary>Writes a name in the letters a to z, drops everything that has no such spelling, and shortens it to <see cref="MaxLength"/>.</summary>
    public static string MakeValid(string name) => string.Concat(LatinSpelling.Convert(name).Where(StringUtility.IsLetter).Take(MaxLength));

    /// <summary>Returns a valid name for somebody with several names: all of them, or only the first if they are too long together.</summary>
    public static string ShortenFullName(string fullName)
    {
        var names = fullName.Split(' ').Select(MakeValid).Where(static name => name.Length > 0).ToList();
        return names.Sum(static name => name.Length) <= MaxLength ? string.Concat(names) : names[0];
    }
}
