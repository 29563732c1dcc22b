using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using GameEngine;

/// <summary>How a font asset is produced, for the editor tools.</summary>
public sealed class FontSettings : AuthoredAsset
{
    public FontType FontType;
    public CharacterSourceOptions CharacterSource;

    /// <summary>The tool's own settings, by name.</summary>
    public Dictionary<string, string> Settings = [];

    public List<char> MissingCharacters = [];

    /// <summary>Where the characters of a font asset come from.</summary>
    public enum CharacterSourceOptions
    {
        FromFontSettings = 0,
        UnicodeBlock = 1,
        Localisations = 2,
        Curriculum = 3,
        LocalisationsAndCurriculum = 4,
    }
}
