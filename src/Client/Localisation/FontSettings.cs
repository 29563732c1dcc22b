using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using GameEngine;

/// <summary>The settings with which the authoring tools generate a font asset. Not used at present.</summary>
public sealed class FontSettings : AuthoredAsset
{
    public FontType FontType;
    public CharacterSourceOptions CharacterSource;

    /// <summary>The settings of the font generator, by name.</summary>
    public Dictionary<string, string> Settings = [];

    public List<char> MissingCharacters = [];

    /// <summary>The sources from which the characters of a font asset are taken.</summary>
    public enum CharacterSourceOptions
    {
        FromFontSettings = 0,
        UnicodeBlock = 1,
        Localisations = 2,
        Curriculum = 3,
        LocalisationsAndCurriculum = 4,
    }
}
