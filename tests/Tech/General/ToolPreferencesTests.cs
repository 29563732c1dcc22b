/*
 * Checks the tools' preference file from both sides: what the setters write, and what Load makes
 * of lines written by hand. Preferences is static, so each test first calls Load with the name to
 * choose its file.
 */
using System.IO;
using Tests.Support;
using Xunit;
using Preferences = Tools.CommonUniversal.Preferences;

namespace Tests.General;

public sealed class ToolPreferencesTests : FlowTestBase
{
    private const string Name = "tool-settings";

    private readonly string _file;

    public ToolPreferencesTests() => _file = Path.Combine(Own(new ApplicationDataFolder()).Path, Name);

    [Fact]
    public void ToolPreferencesAreSavedWhenTheyAreSet()
    {
        Preferences.Load(Name);
        Preferences.SetBool("open", true);
        Preferences.SetInt("count", -3);
        // The file is read right after the setters, with no call to save in between, so each
        // setter must write by itself.
        var lines = File.ReadAllLines(_file);
        Assert.Contains("open|True", lines);
        Assert.Contains("count|-3", lines);
    }

    [Fact]
    public void ToolPreferencesAreLoadedFromTheLastValidLineOfEachKey()
    {
        // A valid line has exactly two parts. The later visible line replaces the earlier one,
        // while size|8|9 has three parts and is skipped, leaving 7.
        File.WriteAllLines(_file, ["visible|False", "visible|True", "size|7", "size|8|9", "invalid|a|b"]);
        Preferences.Load(Name);
        Assert.True(Preferences.GetBool("visible"));
        Assert.Equal(7, Preferences.GetInt("size"));
        Assert.Equal("none", Preferences.GetString("invalid", "none"));
    }
}
