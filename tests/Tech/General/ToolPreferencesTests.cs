using System;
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
        var name = $"wrenfold-test-{Guid.NewGuid()}";
        Preferences.Load(name);
        Preferences.SetBool("open", true);
        Preferences.SetInt("count", -3);
        var file = FindSettings(name);
        try
        {
            Assert.Equal(["open|True", "count|-3"], File.ReadAllLines(file));
            File.WriteAllLines(file, ["open|False", "open|True", "count|a|b", "folder|/tmp"]);
            Preferences.Load(name);
            Assert.True(Preferences.GetBool("open"));
            Assert.Equal(-3, Preferences.GetInt("count"));
            Assert.Equal("/tmp", Preferences.GetString("folder"));
            Assert.Equal("none", Preferences.GetString("x", "none"));
        }
        finally
        {
            File.Delete(file);
        }

        static string FindSettings(string name) =>
            Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), name);
    }
}
