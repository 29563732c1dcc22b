/*
 * Checks the tutor's script lines, both the JSON files that the game loads and the rules that a
 * single row must meet. ValidateAndCreate turns a raw Buffer row into a MonkeyScriptData, giving
 * an error for a bad field and adding warnings for lesser matters, while Load reads lines from
 * JSON. Tests start from the valid row Good and replace some fields using "with", so that an error
 * can be traced to those.
 */
using System;
using System.Collections.Generic;
using System.IO;
using Client.Activities.Common.UITutorial;
using Tests.Support;
using Xunit;

namespace Tests.Tutor;

public sealed class MonkeyScriptDataTests : FlowTestBase
{
    /// <summary>
    /// Valid, but untidy on purpose: the audio name has spaces that validation turns into
    /// MindfulBreathing_end, Height is a parameter that the event lacks, and a blank line separates
    /// the languages.
    /// </summary>
    private static readonly MonkeyScriptData.Buffer Good =
        new(1, "Words", "Introduction", " MindfulBreathing end", "English:Gender=PlayerGender,Height=PlayerGender\n\nThai:Gender=ActivityNPCGender",
            "Overlay_Left_Yay",
            Exclude: "Ukrainian");

    [Fact]
    public void EveryTutorLineIsValidAndHasAVoiceEventInEveryLanguage()
    {
        var files = Directory.GetFiles(ProjectFolder.PathOf($"content/assets/{MonkeyScriptData.LocalPath}"), "*MonkeyScript.json");
        Assert.NotEmpty(files);
        foreach (var file in files)
        {
            var lines = new List<MonkeyScriptData>();
            MonkeyScriptData.Load(File.ReadAllText(file), lines);
            Assert.NotEmpty(lines);
            // Audio isn't copied into the row here, because it is looked up below in the voice
            // events of each language.
            Assert.All(lines, static line => Assert.Null(ErrorOf(Good with
            {
                ID = line.ID,
                LearningCategory = line.LearningCategory,
                TutorialCategory = line.TutorialCategory,
                Animation = line.Animation,
            })));
            foreach (var voices in MonkeyScriptData.CreateVoiceOverAssetTypes().Values)
                Assert.All(lines, line => Assert.True(Enum.TryParse(voices, line.Audio, ignoreCase: true, out _), $"{voices} lacks {line.Audio}"));
        }
    }

    [Fact]
    public void MonkeyScriptDataIsReadBackAsWrittenWithoutUnknownParameters()
    {
        var warnings = new List<string>();
        var line = MonkeyScriptData.ValidateAndCreate(Good, "Robot", out _, warnings)!;
        // An unknown parameter costs a warning but not the line, and its warning is the last one
        // added.
        Assert.Equal(2, warnings.Count);
        Assert.Equal("Parameter 'Height' doesn't exist for FMODEvent 'MindfulBreathing_end'.", warnings[^1]);
        var read = new List<MonkeyScriptData>();
        MonkeyScriptData.Load(MonkeyScriptData.ParseDataListToObjectList([line]).ToString(), read);
        var copy = Assert.Single(read);
        Assert.Equal(
            (line.ID, line.LearningCategory, line.TutorialCategory, line.Audio, line.Animation),
            (copy.ID, copy.LearningCategory, copy.TutorialCategory, copy.Audio, copy.Animation));
        // Height is gone, and so is the blank line: each language takes one line that ends in a
        // line break.
        var written = MonkeyScriptData.ParseFMODEventParametersToString(copy.AudioParameter);
        Assert.Equal("English:Gender=PlayerGender\nThai:Gender=ActivityNPCGender\n", written);
    }

    /// <summary>
    /// An object with nothing but an ID must make Load throw, rather than yield a line with empty
    /// fields.
    /// </summary>
    [Fact]
    public void MonkeyScriptDataRefusesALineWithoutAllItsFields() =>
        Assert.Throws<FormatException>(static () => MonkeyScriptData.Load("""[{ "ID": 1 }]""", []));

    /// <summary>
    /// Each case spoils one field. "OverlayLeftYay" fails although Good has "Overlay_Left_Yay", so
    /// the underscores of an animation count. Only the start of the message is compared.
    /// </summary>
    [Theory]
    [InlineData(0, "Robot_1LRS_MI", "Idle", "Invalid ID (0)")]
    [InlineData(1, "Robot_99", "Idle", "Invalid Audio (Robot_99) FMODEvent doesn't exist")]
    [InlineData(1, "Robot_1LRS_MI", "OverlayLeftYay", "Invalid Animation (OverlayLeftYay)")]
    public void MonkeyScriptDataRejectsLinesThatCannotBePlayed(int id, string audio, string animation, string error) =>
        Assert.StartsWith(error, ErrorOf(Good with { ID = id, Audio = audio, Animation = animation }));

    /// <summary>
    /// Returns null for an accepted row. The warnings go into a list that is dropped, so a row that
    /// only causes warnings counts as valid.
    /// </summary>
    private static string? ErrorOf(MonkeyScriptData.Buffer row)
    {
        MonkeyScriptData.ValidateAndCreate(row, "Robot", out var error, []);
        return error;
    }
}
