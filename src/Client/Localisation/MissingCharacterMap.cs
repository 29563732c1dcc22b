using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using GameEngine;

/// <summary>Lists the characters that each font lacks, as determined by the authoring tools. Not used at present.</summary>
public sealed class MissingCharacterMap : AuthoredAsset
{
    /// <summary>The fonts, in the order of <see cref="MissingCharacters"/>.</summary>
    public List<FontType> FontTypes = [];

    /// <summary>The missing characters of each font, joined into one text.</summary>
    public List<string> MissingCharacters = [];

    public List<char> GetMissingCharacters(FontType fontType)
    {
        var index = FontTypes.IndexOf(fontType);
        return index < 0 ? [] : [.. MissingCharacters[index]];
    }

    public void SetMissingCharacters(FontType fontType, List<char> characters)
    {
        var text = string.Concat(characters);
        var index = FontTypes.IndexOf(fontType);
        if (index >= 0)
        {
            MissingCharacters[index] = text;
            return;
        }

        FontTypes.Add(fontType);
        MissingCharacters.Add(text);
    }
}
