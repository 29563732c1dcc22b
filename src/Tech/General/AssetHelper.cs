using System.Text;

namespace Tech.General;

/// <summary>Converts text, such as file names, into the identifiers that generated code uses.</summary>
public static class AssetHelper
{
    /// <summary>Removes everything but ASCII letters and digits, and capitalises letters at the beginning and after a space, '-', '.' or '_'.</summary>
    /// <remarks>A name that would begin with a digit gets an "N" before it.</remarks>
    public static string SanitizeMemberName(string? inputString)
    {
        if (string.IsNullOrEmpty(inputString))
            return "";
        var name = new StringBuilder(inputString.Length + 1);
        var startsWord = false;
        foreach (var letter in inputString)
        {
            if (IsLetterOrDigit(letter))
                name.Append(startsWord ? char.ToUpperInvariant(letter) : letter);
            startsWord = letter is ' ' or '-' or '.' or '_';
        }

        if (name.Length == 0)
            return "";
        if (char.IsAsciiDigit(name[0]))
            name.Insert(0, 'N');
        name[0] = char.ToUpperInvariant(name[0]);
        return name.ToString();
    }

    public static bool IsLetterOrDigit(char letter) => char.IsAsciiLetterOrDigit(letter);
}
