using System.Collections.Generic;
using System.Text;

namespace WrenfoldTools.Sound;

/// <summary>Takes names apart: at capitals, digits and everything that is no letter.</summary>
public static class NameWords
{
    /// <summary>The words in lower case. "WindmillFast2" has "windmill" and "fast", and no "wind".</summary>
    public static List<string> Of(string name)
    {
        var words = new List<string>();
        var word = new StringBuilder();
        for (var i = 0; i < name.Length; i++)
        {
            var begins = char.IsUpper(name[i]) && i > 0 && (!char.IsUpper(name[i - 1]) || (i + 1 < name.Length && char.IsLower(name[i + 1])));
            if (word.Length > 0 && (!char.IsLetter(name[i]) || begins))
            {
                words.Add(word.ToString());
                word.Clear();
            }

            if (char.IsLetter(name[i]))
                word.Append(char.ToLowerInvariant(name[i]));
        }

        if (word.Length > 0)
            words.Add(word.ToString());
        return words;
    }
}
