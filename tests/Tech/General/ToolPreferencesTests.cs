using System.IO;
using Tests.Support;
using Xunit;
using Preferences = Tools.CommonUniversal.Preferences;

namespace Tests.General;

public sealed class ToolPreferencesTests : FlowTestBase
{
    [Fact]
    public void ToolPreferencesAreSavedAndLoaded()
    {
        const string Name = "tool-settings";
        var file = Path.Combine(Own(new ApplicationDataFolder()).Path, Name);
        Preferences.Load(Name);
        Preferences.SetBool("open", true);
        Preferences.SetInt("count", -3);
        Assert.Equal(["open|True", "count|-3"], File.ReadAllLines(file));

        File.WriteAllLines(file, ["open|False", "open|True", "count|a|b", "folder|/tmp"]);
        Preferences.Load(Name);
        Assert.True(Preferences.GetBool("open"));
        Assert.Equal(-3, Preferences.GetInt("count"));
        Assert.Equal("/tmp", Preferences.GetString("folder"));
        Assert.Equal("none", Preferences.GetString("x", "none"));
    }
}
