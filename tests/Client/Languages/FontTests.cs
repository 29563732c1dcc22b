/*
 * Checks that the fonts chosen for each language can draw its texts, and that a font material is
 * swapped for the one of the language. The first test gathers the letters from the content files
 * and asks every font for them. The second puts its own mapping into the content pack, so its
 * cases don't depend on another one.
 */
using System;
using System.IO;
using System.Linq;
using Client.Fonts;
using Client.Localisation.FontMaterialLanguageMapping;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Newtonsoft.Json.Linq;
using Tech.Localisation;
using Tests.Support;
using Xunit;

namespace Tests.Languages;

/// <summary>Tests of the fonts and font materials of each language.</summary>
public sealed class FontTests : HostTestBase
{
    /// <summary>The character that separates words in Thai texts. It is never drawn.</summary>
    private const int ZeroWidthSpace = 0x200B;

    [Theory]
    [InlineData(Language.Chinese)]
    [InlineData(Language.English)]
    [InlineData(Language.Japanese)]
    [InlineData(Language.Vietnamese)]
    [InlineData(Language.Russian)]
    [InlineData(Language.Spanish)]
    [InlineData(Language.Ukrainian)]
    [InlineData(Language.Korean)]
    [InlineData(Language.EnglishUs)]
    [InlineData(Language.Thai)]
    public void EveryFontCanShowTheLettersOfTheLanguage(Language language)
    {
        ProjectFonts.Load();
        var file = ProjectFolder.PathOf($"content/texts/{language}.json");
        // English has no file of its own: its texts are in the table of keys.
        var texts = File.Exists(file)
            ? JObject.Parse(File.ReadAllText(file)).Properties().Select(static text => (string)text.Value!)
            : JObject.Parse(File.ReadAllText(ProjectFolder.PathOf("content/tables/texts.json")))["texts"]!.Select(static text => (string)text["en"]!);
        // The result of GetCultureName has to be drawable too. Runes keep a character made of two
        // surrogates whole, and control characters such as line breaks need no glyph.
        var letters = string.Concat(texts.Append(language.GetCultureName())).EnumerateRunes()
            .Where(static letter => !System.Text.Rune.IsControl(letter) && letter.Value != ZeroWidthSpace).Distinct().ToArray();
        // HeiTi has no asset. The games use Fredoka, which belongs to no text style.
        var paths = Enum.GetValues<FontType>().Where(static type => type != FontType.HeiTi)
            .Select(type => FontGenerationPathHelper.GetFontAssetPath(FontLanguageMapping.LocaliseFont(type, language)))
            .Select(static path => path["Assets/Resources/".Length..^".asset".Length])
            .Append("FontData/Fredoka/Fredoka SDF");
        // Several font types may share an asset, so each path is checked once. The paths have lost
        // their folder prefix and .asset ending, the form in which ContentPack.Load gets them.
        foreach (var path in paths.Distinct())
        {
            var font = ContentPack.Load<Font>(path);
            Assert.True(font != null, $"There is no font {path}");
            var lacking = letters.Where(letter => font.FaceFor(letter.Value, bold: false) == null);
            Assert.False(lacking.Any(), $"{path} lacks {string.Concat(lacking)}");
        }
    }

    /// <summary>
    /// A name matches exactly or with "(Instance)" after a space; without the space nothing is
    /// found. Korean has no entry in the mapping, and no entry is named Shadow.
    /// </summary>
    [Theory]
    [InlineData("Outline JP", Language.Thai, "Fonts/OutlineThai")]
    [InlineData("Outline JP (Instance)", Language.Thai, "Fonts/OutlineThai")]
    [InlineData("Outline JP(Instance)", Language.Thai, null)]
    [InlineData("Outline JP", Language.Korean, null)]
    [InlineData("Shadow", Language.Thai, null)]
    public void FontMaterialChangesWithTheLanguage(string name, Language language, string? expected)
    {
        ContentPack.Put<AuthoredAsset>(FontLanguageMaterialMapping.RuntimeAssetLocation, """
            { "type": "FontLanguageMaterialMapping", "AllMaterialMappings": [ { "MaterialMappings": [
              { "Language": "Japanese", "ToMaterialName": "Outline JP", "ToMaterialPath": "Fonts/OutlineJapanese" },
              { "Language": "Thai", "ToMaterialName": "Outline TH", "ToMaterialPath": "Fonts/OutlineThai" } ] } ] }
            """);
        var shader = Shader.Find("Unlit")!;
        if (expected != null)
            ContentPack.Put(expected, new Material(shader, "Outline TH"));
        // The old material's name finds its group, here through the Japanese entry, and the
        // language picks the entry whose path is loaded.
        var loading = FontLanguageMaterialMapping.GetMaterial(language, new Material(shader, name));
        Frames(2);
        // Where no change is expected, GetMaterial gives null and both sides of the comparison are
        // null.
        Assert.Equal(expected == null ? null : "Outline TH", loading?.Value.Name);
    }
}
