using System.Collections.Generic;
using System.Linq;

namespace WrenfoldTools.Content;

/// <summary>Reads the tab-separated tables in content/rules.</summary>
internal static class TableLines
{
    /// <summary>The cells of each line with its number. Empty lines and comments, which begin with "#", are left out.</summary>
    public static IEnumerable<(int Number, string[] Cells)> Read(ContentContext context, string file)
    {
        foreach (var (index, line) in context.ReadText(file).Split('\n').Index())
        {
            var text = line.TrimEnd('\r');
            if (text.Length > 0 && text[0] != '#')
                yield return (index + 1, text.Split('\t'));
        }
    }
}
